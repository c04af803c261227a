export const landing = {
  rewards: {
    ios: {
      reward1: 'App of the day',
      reward2: 'best trainer',
      reward3: 'apps we love',
    },
    android: {
      reward1: 'best app 2020',
      reward2: 'best personal growth app 2020',
      reward3: 'Top apps',
    },
  },
  welcomeMessage: 'Build your best\nbody ever!',
  logInButtonText: 'Already have an account?',
  logInButtonAction: 'Log in',
  signUp: 'Sign Up',
} as const;
