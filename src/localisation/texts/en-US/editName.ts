export const editName = {
  confirmTitle: 'Heads Up!',
} as const;
