import { captureException } from '@/utils/analytics';

type Forget = () => unknown;
const keepers: Forget[] = [];

/**
 * Whoever keeps something of the member on the phone says here how to forget it. What lives in memory is registered
 * beside its store; what is saved by a feature that loads later, in `src/connectRooms.ts`.
 */
export function onSessionEnd(forget: Forget): void {
  keepers.push(forget);
}

async function attempt(forget: Forget): Promise<void> {
  try {
    await forget();
  } catch (error) {
    captureException(error, 'forget-personal-data');
  }
}

/** Every end of a session comes through here, also that of a sign-in which failed half way. */
export async function forgetPersonalData(): Promise<void> {
  await Promise.all(keepers.map(attempt));
}
