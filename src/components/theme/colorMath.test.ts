import { contrastRatio, readableOnWhite, withAlpha } from './colorMath';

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

test('a pale colour is darkened until it can be read on white; a dark one stays', () => {
  expect(contrastRatio(readableOnWhite('#B7B7FD'), 'white')).toBeGreaterThanOrEqual(4.5);
  expect(readableOnWhite('#4E30C5')).toBe('#4e30c5');
});
