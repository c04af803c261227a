export const inputError = {
  required: 'Please fill in this field',
  email: 'Please provide a valid email',
} as const;
