export const weeklyGoalsCompletion = {
  title: 'Congratulations,\n{{firstName}}!',
  workoutsCompleted: 'Workouts\ncompleted',
  activeMinutes: 'Active\nminutes',
  subtitle: 'Weekly goals achieved',
  cheerMessage: 'Keep rocking!',
} as const;
