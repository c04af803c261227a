export const register = {
  title: 'Sign Up',
  subtitle: 'Create your Veza account',
  submitButton: 'Register',
  passwordPlaceholder: 'Password ({{minCharsCount}}+ characters, {{minDigitsCount}}+ digit)',
  accountAlreadyExists: 'This account already exists',
} as const;
