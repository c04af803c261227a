import { captureException } from '@/utils/analytics';
import { wait } from '@/utils/wait';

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

const PAUSE = 200;

/** A phone that refuses mostly does so for a moment only. */
async function attempt(forget: Forget, triesLeft = 3): Promise<void> {
  try {
    await forget();
  } catch (error) {
    if (triesLeft === 0) return captureException(error, 'forget-personal-data');
    await wait(PAUSE);
    await attempt(forget, triesLeft - 1);
  }
}

/** Every end of a session comes through here, also that of a sign-in which failed half way. */
export async function forgetPersonalData(): Promise<void> {
  await Promise.all(ofSession.map((forget) => attempt(forget)));
}

/** Whose it was won't come back, or somebody else has come. */
export async function forgetLastMember(): Promise<void> {
  await Promise.all(ofMember.map((forget) => attempt(forget)));
}
