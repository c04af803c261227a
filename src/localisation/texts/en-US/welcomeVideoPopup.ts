export const welcomeVideoPopup = {
  title: '{{firstName}}, I Have Something To Tell You!',
  paragraph: 'Liora, our lead trainer, recorded a quick message to help you',
  paragraphEmphasis: '{{programGoal}} as quickly as possible.',
  watchNow: 'watch now',
} as const;
