import { captureException } from '@/utils/analytics';

type Forget = () => unknown;
const ofSession: Forget[] = [];
const ofMember: Forget[] = [];

/**
 * Whoever keeps something of the member on the phone says here how to forget it. What lives in memory is registered
 * beside its store; what is saved by a feature that loads later, in `src/connectRooms.ts`.
 */
export function onSessionEnd(forget: Forget): void {
  ofSession.push(forget);
}

/**
 * For what only this phone knows of her: it waits for her return, and goes when somebody else signs in. Until then it
 * neither rings nor shows.
 */
export function onOtherMember(forget: Forget): void {
  ofMember.push(forget);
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
  await Promise.all(ofSession.map(attempt));
}

/** Whose it was won't come back, or somebody else has come. */
export async function forgetLastMember(): Promise<void> {
  await Promise.all(ofMember.map(attempt));
}
