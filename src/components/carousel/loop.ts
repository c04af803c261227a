/** How far a card is from the middle of a loop: 0 in the middle, 1 the next on the right, -1 the one before. */
export function getOffset(index: number, position: number, numberOfCards: number): number {
  'worklet';
  const half = numberOfCards / 2;
  const distance = (index - position + half) % numberOfCards;
  return (distance < 0 ? distance + numberOfCards : distance) - half;
}

/** Where the loop comes to rest: with the swing of the finger, but never beyond the neighbour. */
export function getRestingPlace(start: number, position: number, cardsPerSecond: number): number {
  'worklet';
  const swing = Math.round(position + 0.2 * cardsPerSecond);
  return Math.min(start + 1, Math.max(start - 1, swing));
}
