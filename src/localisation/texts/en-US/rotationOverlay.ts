export const rotationOverlay = {
  portrait: {
    title: 'Time to Set Up Your Device!',
    description: 'This training experience requires your phone to be in landscape mode',
  },
  landscape: {
    title: 'Great, You’re all set!',
    confirmation: 'Don’t show the setup screen again',
  },
} as const;
