import { completeAddress } from './completeAddress';

test.each([
  ['youtu.be/abc', 'https://youtu.be/abc'],
  [' www.müsli.test ', 'https://www.müsli.test'],
  ['shop.veza.test?from=app', 'https://shop.veza.test?from=app'],
  ['veza://recipes', 'veza://recipes'],
  ['javascript:steal()', 'javascript:steal()'],
  ['coach@veza.test', 'coach@veza.test'],
  ['recipes/soup', 'recipes/soup'],
])('%j becomes %j', (typed, address) => expect(completeAddress(typed)).toBe(address));
