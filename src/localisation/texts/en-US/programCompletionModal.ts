export const programCompletionModal = {
  title: 'Fantastic, {{name}}!',
  programCompletedLabel: 'Program completed',
  motivationalText: 'Go celebrate because you’re incredible!',
  chooseNewProgramButton: 'Choose a new program',
  restartButton: 'Restart',
  shareButton: 'Share',
  chooseLaterButton: 'Choose later',
  motivationalText1: 'You are the ',
  motivationalText2: 'to complete the entire program. You are amazing 🙌',
} as const;
