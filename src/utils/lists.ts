export interface Placeholder {
  isPlaceholder: true;
}

/** Fills the last row of a grid, so that its items keep their width. */
export function fillGaps<T>(list: T[], groupSize: number): (T | Placeholder)[] {
  const rest = list.length % groupSize;
  if (rest === 0) return list;
  return [...list, ...Array.from({ length: groupSize - rest }, (): Placeholder => ({ isPlaceholder: true }))];
}

export function getRandomElement<T>(list: readonly T[]): T | undefined {
  return list[Math.floor(Math.random() * list.length)];
}

/** Reorders the list itself, so that no item keeps its place. */
export function shuffleArray<T>(list: T[]): T[] {
  for (let index = list.length - 1; index > 0; index--) {
    const other = Math.floor(Math.random() * index);
    [list[index], list[other]] = [list[other], list[index]];
  }
  return list;
}
