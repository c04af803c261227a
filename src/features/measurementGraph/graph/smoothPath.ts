interface Place {
  x: number;
  y: number;
}

const SMOOTHING = 0.1;

/** A curve through every point that stays close to the straight lines between them. */
export function smoothPath(points: readonly Place[]): string {
  const at = (index: number) => points[Math.min(points.length - 1, Math.max(0, index))];
  return points
    .map(({ x, y }, index) => {
      if (index === 0) return `M${x} ${y}`;
      const [beforeLast, last, next] = [at(index - 2), at(index - 1), at(index + 1)];
      const leaving = `${last.x + (x - beforeLast.x) * SMOOTHING} ${last.y + (y - beforeLast.y) * SMOOTHING}`;
      const arriving = `${x - (next.x - last.x) * SMOOTHING} ${y - (next.y - last.y) * SMOOTHING}`;
      return `C${leaving} ${arriving} ${x} ${y}`;
    })
    .join('');
}
