export interface Placeholder {
  isPlaceholder: true;
}

/** Fills the last row of a grid, so that its items keep their width. */
export function fillGaps<T>(list: T[], groupSize: number): (T | Placeholder)[] {
  const rest = list.length % groupSize;
  if (rest === 0) return list;
  return [...list, ...Array.from({ length: groupSize - rest }, (): Placeholder => ({ isPlaceholder: true }))];
}

/** The list without the value when it has it, else with it at its end. */
export const toggled = <T>(list: readonly T[], value: T): T[] =>
  list.includes(value) ? list.filter((other) => other !== value) : [...list, value];

/** The same for the choices of a filter: an emptied list is no filter. */
export function toggledFilter<T>(list: readonly T[] | undefined, value: T): T[] | undefined {
  const changed = toggled(list ?? [], value);
  return changed.length > 0 ? changed : undefined;
}

/** The first item of each key. */
export function onceBy<T>(list: readonly T[], getKey: (item: T) => unknown): T[] {
  const known = new Set<unknown>();
  return list.filter((item) => !known.has(getKey(item)) && known.add(getKey(item)));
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
