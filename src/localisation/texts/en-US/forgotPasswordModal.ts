export const forgotPasswordModal = {
  title: 'Confirm your email',
  subtitle: 'We will sent you an email with a link that will log you in.',
  button: 'Confirm email',
} as const;
