import { readExploreArticles } from './exploreArticles';

test.each<[string | undefined, object[]]>([
  [undefined, []],
  ['', []],
  ['{}', []],
  ['[{"articleId": "one"', []],
  ['[null, {"articleId": "two", "workoutIds": ["a", 1], "backgroundColor": 5}]', [{}, { articleId: 'two', workoutIds: ['a'] }]],
])('what editors wrote by hand is read as far as it can be: %s', (json, expected) => {
  expect(readExploreArticles(json)).toEqual(expected);
});
