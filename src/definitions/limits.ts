/** What a member's own numbers can be. The backend refuses others, so the app doesn't send them. */
export const limits = {
  /** Kilograms: of her body as of what she lifts. */
  weight: [0, 1000],
  /** Centimetres. */
  waistline: [0, 500],
  /** Repetitions or seconds of one set. */
  scored: [0, 24 * 60 * 60],
  steps: [0, 500_000],
  /** Millilitres. */
  water: [0, 100_000],
} as const satisfies Record<string, readonly [least: number, most: number]>;

export function isPossible(name: keyof typeof limits, value: number | null | undefined): boolean {
  const [least, most] = limits[name];
  return value == null || (value >= least && value <= most);
}
