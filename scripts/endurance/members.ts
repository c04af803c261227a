import { readFileSync } from 'node:fs';

import type { Account, Data } from '../../backend/records';
import { RegisterWithEmailDocument } from '../../src/definitions/graphql/generated';
import { ask } from './wire';

export const password = 'long-enough-1';

/** Everything that a member writes bears her mark, so that it is known again wherever it turns up. */
export interface Member {
  mark: string;
  email: string;
  /** Her PINs begin with it. */
  digit: string;
  hearts: string[];
  /** The hearts that she was last told are on or off. */
  knownHearts: Map<string, boolean>;
  /** The durations of the workouts that she handed to the app; each is given once. */
  workouts: number[];
  /** What she was told is saved; undefined while an answer is missing, for then either may hold. */
  firstName?: string;
  pinCode?: string;
  isChanging: boolean;
}

const hearts = [
  ['home-legs', 'home-full'],
  ['glute-lab', 'ten-minute-core'],
  ['morning-flow', 'evening-unwind'],
];

export const members: Member[] = ['amy', 'bea', 'cleo'].map((mark, index) => ({
  mark,
  email: `${mark}@endurance.test`,
  digit: String(index + 1),
  hearts: hearts[index],
  knownHearts: new Map(),
  workouts: [],
  isChanging: false,
}));

export async function registerMembers(): Promise<void> {
  for (const { email, mark } of members) {
    await ask(RegisterWithEmailDocument, {
      email,
      firstName: mark,
      credentials: { password },
      onboardingMatchingAnswers: JSON.stringify({ programGoal: mark }),
      platform: 'ANDROID',
    });
  }
}

/** The backend saves before it answers. */
export const readBackend = (): Data => JSON.parse(readFileSync(process.env.VEZA_BACKEND_DATA ?? '', 'utf8'));

export function accountOf({ accounts }: Data, { email }: Member): Account {
  const account = accounts.find((candidate) => candidate.email === email);
  if (!account) throw new Error(`The backend has lost ${email}.`);
  return account;
}
