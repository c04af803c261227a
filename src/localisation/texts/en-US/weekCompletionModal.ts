export const weekCompletionModal = {
  title: 'Congratulations, {{name}}!',
  weeksCompleted: 'Week {{currentWeek}}/{{totalOfWeeks}} Completed',
  share: 'Share',
  goToNextWeek: 'Go to next week',
  motivationalMessage1: 'You and ',
  motivationalMessage2: 'other members have completed this week. Keep it up!',
} as const;
