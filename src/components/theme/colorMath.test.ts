import { contrastRatio, withAlpha } from './colorMath';

test.each([
  ['#fff', 'rgba(255, 255, 255, 0.5)'],
  ['#3D4156', 'rgba(61, 65, 86, 0.5)'],
  ['#3D4156CC', 'rgba(61, 65, 86, 0.5)'],
  ['white', 'rgba(255, 255, 255, 0.5)'],
  ['salmon, or so', 'rgba(0, 0, 0, 0.5)'],
  ['', 'rgba(0, 0, 0, 0.5)'],
])('an editor may write the colour %p', (color, expected) => {
  expect(withAlpha(color, 0.5)).toBe(expected);
  expect(contrastRatio(color, color)).toBe(1);
});
