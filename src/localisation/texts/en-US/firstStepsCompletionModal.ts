export const firstStepsCompletionModal = {
  title: 'Excellent, {{name}}',
  label: 'All First Steps Completed',
  motivationalText: 'Well on your way to the better you!',
  buttonLabel: "see what's next",
} as const;
