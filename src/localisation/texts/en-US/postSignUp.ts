export const postSignUp = {
  notifications: {
    title: 'Do you want help staying on track?',
    list: [
      'Workout reminders',
      'Community challenges',
      'Encouragements, advices & training tips',
      'Direct messages from our coaching and support teams',
      'And more!',
    ],
    button: 'yes, enable notifications',
    skip: 'Maybe later',
  },
} as const;
