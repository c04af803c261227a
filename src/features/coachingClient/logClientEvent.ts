import { useProfileStore } from '@/store/modules/userProfile';
import { logEvent } from '@/utils/analytics';

/** An event of a coaching client: it says what kind of client she is, and whose. */
export function logClientEvent(name: string, properties: object = {}): void {
  const { clientType, coachEmail } = useProfileStore.getState();
  void logEvent(name, { ...properties, clientType, coachEmail });
}
