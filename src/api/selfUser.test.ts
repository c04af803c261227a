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

test.each([null, 'page', {}, { id: 5 }])('%j is no member', (answer) => {
  expect(() => readSelfUser(answer)).toThrow('holds no member');
});
