import { moveItem } from './ReorderableRows';

test('a moved row is put in, and those between give way by one place', () => {
  expect(moveItem(['A', '-', '-', 'B'], 0, 2)).toEqual(['-', '-', 'A', 'B']);
  expect(moveItem(['A', '-', '-', 'B'], 3, 0)).toEqual(['B', 'A', '-', '-']);
  expect(moveItem(['A', 'B'], 1, 1)).toEqual(['A', 'B']);
});
