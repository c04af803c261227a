export const preLogin = {
  helpLoginButton: {
    text1: 'Can’t log in?',
    text2: 'Get help',
  },
  troubleLoginButton: {
    text1: 'Need anything else?',
    text2: 'Contact us',
  },
} as const;
