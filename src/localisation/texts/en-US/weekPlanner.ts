export const weekPlanner = {
  savingYourWeek: 'Saving your week...',
  day: 'Day {{dayNumber}}',
  title: 'Your Week',
  unsavedChangesTitle: 'Save changes?',
  unsavedChangesText: 'Do you want to save the changes that you made?',
  moveEarlier: 'Move one day earlier',
  moveLater: 'Move one day later',
} as const;
