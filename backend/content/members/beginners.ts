import type { SeededAccount } from '../types';

/** Members in their first days and weeks. */
export const beginners: SeededAccount[] = [
  {
    email: 'yichen@veza.test',
    about: 'A new member who has a programme but no workout yet',
    firstName: '怡辰', locale: 'zh-TW', methods: ['EMAIL'], createdDaysAgo: 0, activeProgram: 'first-steps',
    onboardingAnswers: { programGoal: 'loseFat', programLevel: 'BEGINNER', programWorkoutDuration: 'SHORT', programEquipment: 'NONE' },
  },
  {
    email: 'first@veza.test',
    about: 'A member who has done exactly one workout',
    firstName: 'Odile', locale: 'en-US', methods: ['EMAIL'], portrait: 'member-2', createdDaysAgo: 2, activeProgram: 'first-steps',
    onboardingAnswers: { programGoal: 'improveHealth', programLevel: 'BEGINNER', programWorkoutDuration: 'SHORT', programEquipment: 'NONE' },
    workouts: [
      { daysAgo: 1, time: '18:20', workout: 'ground-floor', minutes: 15, programDay: { program: 'first-steps', week: 0, day: 0 }, survey: { exertion: -1, rating: 4 } },
    ],
  },
  {
    email: 'second@veza.test',
    about: 'A member who has done exactly two workouts',
    firstName: '佳穎', locale: 'zh-TW', methods: ['EMAIL'], portrait: 'member-3', createdDaysAgo: 4, activeProgram: 'first-steps',
    onboardingAnswers: { programGoal: 'getToned', programLevel: 'BEGINNER', programWorkoutDuration: 'SHORT', programEquipment: 'NONE' },
    workouts: [
      { daysAgo: 3, time: '20:10', workout: 'ground-floor', minutes: 14, programDay: { program: 'first-steps', week: 0, day: 0 }, survey: { exertion: 0, rating: 5 } },
      { daysAgo: 1, time: '20:25', workout: 'push-and-hold', minutes: 14, programDay: { program: 'first-steps', week: 0, day: 2 } },
    ],
  },
  {
    email: 'week@veza.test',
    about: 'A member who has done every workout of her third week of eight',
    firstName: 'Maren', locale: 'en-US', methods: ['EMAIL'], portrait: 'member-8', createdDaysAgo: 24, activeProgram: 'home-strong',
    profilePictureUsageAllowed: true,
    onboardingAnswers: { programGoal: 'getToned', programLevel: 'INTERMEDIATE', programWorkoutDuration: 'MEDIUM', programEquipment: 'HOME' },
    finishedWeeks: [{ program: 'home-strong', weeks: 3, endedDaysAgo: 0 }],
  },
];
