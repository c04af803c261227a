import type { ResolverOptions } from 'react-hook-form';

import { I18n } from '@/localisation/I18n';
import {
  type Credentials,
  getValidationSchemaForLoginWithEmail,
  getValidationSchemaForRegistrationWithEmail,
  getValidationSchemaForValidationPassword,
} from './credentialRules';

beforeAll(() => {
  I18n.locale = 'en-US';
});

const REQUIRED = 'Please fill in this field';
const EMAIL = 'Please use a valid email';
const LENGTH = 'At least 8 characters are required';
const DIGIT = 'At least 1 digits are required';

async function messagesOf(resolver: ReturnType<typeof getValidationSchemaForLoginWithEmail>, values: Credentials) {
  const { errors } = await resolver(values, undefined, {} as ResolverOptions<Credentials>);
  return [errors.email?.message, errors.password?.message];
}

test.each([
  ['', '', REQUIRED, REQUIRED],
  ['ann', 'abc1', EMAIL, LENGTH],
  ['ann@veza', 'abcdefgh', EMAIL, DIGIT],
  ['ann@veza.test ', '1234567', EMAIL, LENGTH],
  ['ann.lee+gym@mail.veza.test', 'abcdefg1', undefined, undefined],
])('registering with %j and %j', async (email, password, emailMessage, passwordMessage) => {
  const values = { email, password };
  expect(await messagesOf(getValidationSchemaForRegistrationWithEmail(), values)).toEqual([emailMessage, passwordMessage]);
  expect(await messagesOf(getValidationSchemaForLoginWithEmail(), values)).toEqual([emailMessage, undefined]);
});

test('a repeated password must be the same to the letter', async () => {
  const repeat = getValidationSchemaForValidationPassword('Training-1');
  const typeOf = async (password: string) => (await repeat({ password }, undefined, {} as never)).errors.password?.type;
  expect([await typeOf('Training-1'), await typeOf('training-1')]).toEqual([undefined, 'matches']);
});
