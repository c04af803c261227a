export const facebookCommunityPopup = {
  title: 'Be one of us!',
  paragraph: 'Want to get daily support & inspiration and progress with like-minded friends?',
  paragraphEmphasis: 'Join our free, private, and exclusive Facebook community!',
  buttonLabel: 'Join the 32,000+ members',
  warning: {
    title: 'action step',
    text1: 'Please make sure to ',
    text2: 'copy your Veza account email below before clicking the “Join” button ',
    text3: 'as you’ll be asked to provide it',
    emailLabel: 'Your account email',
  },
} as const;
