export const welcomePage = {
  startYourJourneyNow: 'Start Your Journey Now!',
  bannerEmphasis: 'Click this banner',
  bannerText: 'to see what your coach want to tell you before your journey!',
  contactYourCoach: 'Contact your Coach',
  step1Title: 'Ready to meet a better version of yourself?',
  step1Text:
    'Hi {{studentName}}, I’m {{coachName}}, your coach.\nLet’s begin this exciting chapter together.',
  step2Title: 'You’ve already taken the first step.',
  step2Text:
    'Every day from now on will bring you closer to the version of yourself you’ve been hoping for.',
  step3Title: 'We’ll guide you with care and science.',
  step3Text: 'Training, nutrition, lifestyle — we’ve got it all planned to help you stay on track.',
  step4Title: 'You’re not alone in this.',
  step4Text: 'Leave the rest to Veza — I’ll be here every step of the way. \n— {{coachName}}',
  left: 'Left',
} as const;
