export const ongoingWorkout = {
  skipConfirmMessage: 'You will lose this workout’s current progression and weight history',
  startedOn: 'Started on',
  modalTitle: 'Unfinished Workout',
  modalMessage: 'The app was stopped prior to the completion of this workout.\n\nWhat would you like to do?',
  resumeWorkout: 'resume workout',
  remindMeLater: 'Remind me later',
  deleteProgression: 'delete progression',
} as const;
