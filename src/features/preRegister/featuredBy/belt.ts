interface Belt {
  /** Of the visible line. */
  lineWidth: number;
  widestLogo: number;
}

interface Place {
  x: number;
  /** On the return line, which nobody sees. */
  isReturning: boolean;
}

/** The belt runs once along the line and back below it, each time beyond its ends by the widest logo. */
export const getTrackWidth = ({ lineWidth, widestLogo }: Belt) => 2 * (widestLogo + lineWidth);

/** Where a logo is when the belt has `track` left to run; `start` is its place at the beginning of a round. */
export function placeOnBelt(start: number, width: number, track: number, { lineWidth, widestLogo }: Belt): Place {
  'worklet';
  const turn = 2 * lineWidth + widestLogo;
  const run = start + track;
  const x = run > turn ? run - 2 * (widestLogo + lineWidth) : run;
  return x <= lineWidth ? { x, isReturning: false } : { x: turn - width - x, isReturning: true };
}
