export const newFeature = {
  popup: {
    title: "You'll now be able to rate exertion and workouts!",
    subtitle1: 'Your answers will help Veza create better workouts and personalized suggestions for you in the future!',
    subtitle2: 'You can also see your previous exertion rating when you revisit the workout!',
  },
  liveOn: 'Live on {{date}}',
} as const;
