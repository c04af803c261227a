import { isNewerVersion } from './semanticVersion';

test.each([
  ['3.4.5', '3.4.5', false],
  ['3.4.6', '3.4.5', true],
  ['3.10.0', '3.9.9', true],
  ['2.9.9', '3.0.0', false],
  ['3.4.5-beta', '3.4.5', false],
  ['3.4.5', '3.4.5-beta', true],
  ['3.4.5-beta.11', '3.4.5-beta.2', true],
  ['3.4.5-beta', '3.4.5-7', true],
  ['3.4.5+build.9', '3.4.5', false],
])('%s asks %s for an update: %s', (wanted, installed, isNewer) => {
  expect(isNewerVersion(wanted, installed)).toBe(isNewer);
});

test('what is no version is told apart', () => {
  expect(() => isNewerVersion('2.24', '1.0.0')).toThrow();
});
