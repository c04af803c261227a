export const coachingOffer = {
  title: 'Looking for even better & faster results?',
  explanation:
    'The brand-new and exclusive Veza 1-on-1 coaching program is our guaranteed way to get you to',
  explanationEmphasis: 'your dream body as quickly as possible!',
  benefit1Title: 'Your Own Dedicated Coach',
  ownCoachAvailable: 'Available every single day',
  ownCoachQuestions: 'to answer all of your pressing questions',
  benefit2Title: 'Your Personal Training Plan',
  bodyLifeStyleGoals: 'Because your body, your lifestyle, and your goals are',
  unique: 'unique',
  benefit3Title: 'meal plan with set calories',
  benefit4Title: 'Exclusive 1-1 communication channel',
  benefit3Explanation:
    'You’ll receive meal plans created by a professional nutritionist. Stop worrying about what to eat!',
  benefit4Explanation:
    'You can message your coach directly through this channel. Get instant feedback and guidance!',
} as const;
