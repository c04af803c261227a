export const workoutOverview = {
  reset: 'Reset',
  socialProof: 'members have already completed this workout!',
  withTrainer: 'With {{trainer}}',
  instructions: 'Instructions',
  ratedExertion: 'Rated Exertion',
  descriptionPlaceholder: {
    text1: 'Hey {{firstName}}, I recorded a video presentation of the workout for you. To dive in, simply tap',
    text2: ' the Play button',
    text3: ' above 👆',
  },
} as const;
