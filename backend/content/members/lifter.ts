import type { SeededAccount } from '../types';

/** Has records in some exercises of "From Squat to Sigh", such as squats and the plank, but not in the reverse crunch. */
export const lifter: SeededAccount = {
  email: 'records@veza.test',
  about: 'A member with records in some exercises of “From Squat to Sigh” and none in others',
  firstName: 'Ronja', lastName: 'Vale', birthDate: '1994-07-09', locale: 'en-US', methods: ['EMAIL'], portrait: 'member-5', createdDaysAgo: 40, activeProgram: 'dumbbell-diary',
  onboardingAnswers: { programGoal: 'buildMuscle', programLevel: 'INTERMEDIATE', programWorkoutDuration: 'MEDIUM', programEquipment: 'HOME' },
  favourites: { workouts: ['squat-to-sigh', 'one-two-three-four', 'short-and-complete'], articles: ['choosing-weights'], recipes: ['hot-pot-for-many', 'sesame-dressing'] },
  workouts: [
    { daysAgo: 30, time: '18:30', workout: 'home-legs', minutes: 30, survey: { exertion: -1, rating: 4 } },
    { daysAgo: 23, time: '18:40', workout: 'grocery-run', minutes: 22 },
    { daysAgo: 16, time: '18:35', workout: 'home-legs', minutes: 28, survey: { exertion: 0, rating: 4 } },
    { daysAgo: 9, time: '10:10', workout: 'gym-full', minutes: 31 },
    { daysAgo: 3, time: '18:45', workout: 'squat-sandwich', minutes: 11, survey: { exertion: 0, rating: 5 } },
  ],
  weights: { 'goblet-squat': { from: 6, to: 10 }, 'romanian-deadlift': { from: 8, to: 14 }, 'bent-over-row': { from: 5, to: 8 } },
};
