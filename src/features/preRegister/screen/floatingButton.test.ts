import { getBottomFadeOpacity, getButtonOffset } from './floatingButton';

test.each([
  ['a long page, not scrolled', 1000, 0, -230, 1],
  ['a long page, half way', 1000, 115, -115, 0.5],
  ['a long page, the button at its place', 1000, 230, 0, 0],
  ['a long page, at its end', 1000, 600, 0, 0],
  ['pulled down beyond its start', 1000, -50, -280, 1],
  ['actions that begin just within the screen', 780, 0, -10, 0],
  ['a page that fits', 700, 0, 0, 0],
  ['before the page is measured', 0, 0, 0, 0],
])('%s', (_, actionsTop, scroll, offset, fade) => {
  const page = { scroll, actionsTop, viewportHeight: 840, room: 70 };
  expect([getButtonOffset(page), getBottomFadeOpacity(page)]).toEqual([offset, fade]);
});
