export const login = {
  forgotPassword: 'Forgot password?',
  emailPlaceholder: 'Email',
  passwordPlaceholder: 'Password',
  loginButton: 'Log in',
  loginTitle: 'Log In',
  loginSubtitle: 'Enter the email linked to\nyour Veza account',
  wrongMagicToken: 'Login token is invalid or expired',
  claimTitleFirstName: 'Welcome {{firstName}}',
  claimTitleGeneric: 'Welcome',
  claimSubtitle: 'Please set up your password',
  continue: 'Continue',
  claimingAccount: 'Setting up your Veza Account...',
  forgotPasswordConfirmation: {
    confirmationTitle: 'Please check your email',
    description: 'Log back into the app with the link attached in the email :)',
    support: 'Still facing issues?',
    supportEmphasis: 'Contact Support',
  },
  magicLinkPopup: {
    title: 'Having Trouble logging in?',
    subtitle: 'We sent you an email with a link that will log you in. The link will be valid for an hour.',
    submit: 'open email app',
    tryAnotherPassword: 'Try another password',
  },
  social: {
    text1: 'Hey {{name}}, it looks like your Veza account is linked to ',
    text2: ' Please use the “Sign in with {{network}}” button below.',
    needHelp: 'Need help? ',
    warning:
      'Hey {{name}} it looks like your Veza account is linked to {{network}} but it looks like you are using an android phone. \nPlease use an Iphone to connect via {{network}}.',
  },
} as const;
