import { readFileSync } from 'node:fs';

import type { FavoriteType } from '@/api/favorites';
import { RegisterWithEmailDocument } from '@/definitions/graphql/generated';
import { articles } from '../../backend/content/articles';
import { recipes } from '../../backend/content/recipes';
import { workouts } from '../../backend/content/workouts';
import type { Account, Data } from '../../backend/records';
import { ask } from './wire';

export const password = 'long-enough-1';

/** Something that she wrote into a form. */
export interface Entry {
  kind: string;
  /** Stands in the record, whatever she corrects. */
  mark: string;
  /** A day of its own: some records are one a day. */
  day: Date;
  /** Every text of it that she tried to save: without an answer any of them may be there, or none. */
  versions: number[];
  failedPresses: number;
  /** She was told that the latest is saved. */
  isSaved: boolean;
  /** She was told that it is deleted. */
  isGone: boolean;
}

/** Everything that a member writes bears her mark, so that it is known again wherever it turns up. */
export interface Member {
  mark: string;
  email: string;
  /** Her PINs begin with it. */
  digit: string;
  /** Only she touches these, by kind. */
  hearts: Record<FavoriteType, string[]>;
  /** The hearts that she was last told are on or off. */
  knownHearts: Map<string, boolean>;
  /** The durations of the workouts that she handed to the app; each is given once. */
  workouts: number[];
  entries: Entry[];
  /** What she was told is saved; undefined while an answer is missing, for then either may hold. */
  firstName?: string;
  pinCode?: string;
  isChanging: boolean;
}

const pairOf = (items: { slug: string }[], index: number) => items.slice(2 * index, 2 * index + 2).map(({ slug }) => slug);

const newMember = (mark: string, index: number): Member => ({
  mark,
  email: `${mark}@endurance.test`,
  digit: String(index + 1),
  hearts: { workout: pairOf(workouts, index), article: pairOf(articles, index), recipe: pairOf(recipes, index) },
  knownHearts: new Map(),
  workouts: [],
  entries: [],
  isChanging: false,
});

export let members: Member[] = [];

/** Three who have written nothing yet. */
export async function registerMembers(): Promise<void> {
  members = ['amy', 'bea', 'cleo'].map(newMember);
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
