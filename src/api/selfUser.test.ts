import { readSelfUser } from './selfUser';

test('a member keeps what fits of her answer', () => {
  const answer = {
    id: 'm',
    firstName: 7,
    lastName: 'Lind',
    role: 5,
    settings: { locale: 'zh-TW', unitSystem: 'FEET' },
    coaches: [{}],
  };
  expect(readSelfUser(answer)).toMatchObject({
    firstName: null,
    lastName: 'Lind',
    role: 'USER',
    credentials: { pinCode: null },
    settings: { locale: 'zh-TW', unitSystem: null },
    coaches: [],
  });
});

test.each([
  ['a record', { utm_program: 'home-strong' }],
  ['text', '{"utm_program":"home-strong"}'],
])('what a member has chosen on the web may come as %s', (_, webFunnelAnalytics) => {
  expect(readSelfUser({ id: 'm', webFunnelAnalytics }).webFunnelAnalytics).toBe('{"utm_program":"home-strong"}');
});

test.each([null, 'page', {}, { id: 5 }])('%j is no member', (answer) => {
  expect(() => readSelfUser(answer)).toThrow('holds no member');
});
