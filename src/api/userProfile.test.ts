import { getName } from './userProfile';

test.each([
  ['en-US', 'Anna', 'Lind', 'Anna Lind'],
  ['zh-TW', '安娜', '林', '林安娜'],
  ['zh-TW', 'Lina', '蔡', '蔡Lina'],
  ['zh-TW', 'Lina', 'Tsai', 'Tsai Lina'],
  ['zh-TW', 'Lina', null, 'Lina'],
])('in %s: %s %s', (locale, firstName, lastName, name) => {
  expect(getName({ firstName, lastName }, locale)).toBe(name);
});
