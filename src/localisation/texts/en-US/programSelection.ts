export const programSelection = {
  tags: {
    special: 'Coaching',
    all: 'All',
  },
  filter: {
    title: 'Filter programs',
    equipment: 'Equipment',
    levelTitle: 'Difficulty Level',
    goal: 'Goal',
    trainer: 'Trainer',
    noEquipment: 'None',
    durationTitle: 'Workout duration',
    level: {
      advanced: 'Advanced',
      beginner: 'Beginner',
      intermediate: 'Intermediate',
    },
    duration: {
      short: '5-20 min',
      medium: '20-40 min',
      long: '40+ min',
    },
    programCount: {
      multiple: ' programs',
      unique: ' program',
    },
  },
  order: {
    mostPopular: '😍 Most Popular',
    mostRecent: '✨ Most Recent',
    completionPercentage: '✅ Completion Percentage',
    difficultyLevelAsc: '😊 difficulty level - > +',
    difficultyLevelDesc: '😓 difficulty level + > -',
    workoutDurationAsc: '⌛️ workout duration - > +',
    workoutDurationDesc: '⏳ workout duration + > -',
    mostPopularShort: 'Most popular',
    mostRecentShort: 'Most recent',
    completionPercentageShort: 'Completion percentage',
    difficultyLevelAscShort: 'difficulty level - > +',
    difficultyLevelDescShort: 'difficulty level + > -',
    workoutDurationAscShort: 'workout duration - > +',
    workoutDurationDescShort: 'workout duration + > -',
  },
  tutorial: {
    step1:
      'Trouble deciding which program to hop on? Use the bottom button to filter by level, duration, equipment, etc.',
    step2:
      'Note that you can change the sorting order at any time. Your perfect program is awaiting you 💪',
    button1: 'Next',
    button2: 'Got it',
  },
  currentProgramLabel: 'Your current program',
  sortBy: 'Sort By',
} as const;
