import { getDotOpacity } from './useCarouselDots';

test.each([
  [0, [1, 0, 0, 0, 0]],
  [148.5, [0.5, 0, 0, 0, 0]],
  [181.5, [0, 0.5, 0, 0, 0]],
  [200, [0, 1, 0, 0, 0]],
  [990, [0, 0, 0, 1, 0]],
  [2000, [0, 0, 0, 0, 1]],
  [-80, [1, 0, 0, 0, 0]],
])('at an offset of %d one dot is solid, or two cross-fade', (offset, opacities) => {
  opacities.forEach((opacity, dot) => expect(getDotOpacity(offset, dot)).toBeCloseTo(opacity));
});
