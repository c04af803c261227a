import type { Slot } from '../types';

const slot = (type: Slot['type'], exercise: string, counts: number[], restBetweenSets: number, restAfterLastSet: number): Slot => ({
  exercise,
  type,
  sets: counts.map((reps) => ({ reps })),
  restBetweenSets,
  restAfterLastSet,
  swappable: true,
});

/** A circuit is played in rounds: the first set of every exercise, then the second, and so on. */
export const reps = (exercise: string, counts: number[], restBetweenSets = 0, restAfterLastSet = restBetweenSets) =>
  slot('REPS', exercise, counts, restBetweenSets, restAfterLastSet);

export const time = (exercise: string, seconds: number[], restBetweenSets = 0, restAfterLastSet = restBetweenSets) =>
  slot('TIME', exercise, seconds, restBetweenSets, restAfterLastSet);

export const lastSetToFailure = (s: Slot): Slot => ({
  ...s,
  sets: s.sets.map((set, index) => (index === s.sets.length - 1 ? { ...set, toFailure: true } : set)),
});

/** As many as she can. */
export const toFailure = (s: Slot): Slot => ({ ...s, sets: s.sets.map((set) => ({ ...set, toFailure: true })) });

export const fixed = (s: Slot): Slot => ({ ...s, swappable: false });
