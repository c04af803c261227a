export const programManagement = {
  currentProgram: 'Current program',
  currentWeek: 'Current week',
  resetWeek: 'Reset week progression',
  resetWeekMessage: "This will reset the current week's progression. You will NOT lose your individual exercise history.",
  modalTitle: 'Manage Program',
  weekTitle: 'Week {{week}}/{{totalOfWeeks}}',
  changeButtonText: 'Change',
  resetCurrentWeekButton: 'Current week',
  resetCurrentProgramButton: 'Entire program',
  footerTitle: 'Reset progression',
  unfinishedWeek: 'You have uncompleted workouts this week',
} as const;
