import { useProfileStore } from '../../../store/modules/userProfile';
import { logEvent } from '../../../utils/analytics';

export function useCheckInAnalytics() {
  const clientType = useProfileStore((profile) => profile.clientType);
  const coachEmail = useProfileStore((profile) => profile.coachEmail);
  return {
    logCheckInCreatedEvent: () => void logEvent('check-in-created', { clientType, coachEmail }),
    logCheckInUpdatedEvent: () => void logEvent('check-in-updated', { clientType, coachEmail }),
  };
}
