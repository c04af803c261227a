export const programProgression = {
  resetProgram: 'Reset program progression',
  resetProgramMessage: "This will reset your current program's progression. You will NOT loose your individual exercise history.",
} as const;
