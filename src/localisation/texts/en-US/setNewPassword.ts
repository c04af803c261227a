export const setNewPassword = {
  modal: {
    title: 'Welcome Back',
    subtitle: 'Set a new password for your account to make login easier next time.',
    submit: 'Set a new password',
    cancel: 'Maybe later',
  },
  view: {
    title: 'Set new Password',
    confirmTitle: 'Please confirm your password',
    hint: 'In order to protect your account, please make sure that your password has:',
    passwordCharacters: '>{{count}} characters',
    passwordDigits: 'at least one digit',
  },
} as const;
