export const permissions = {
  cameraDenied: 'Please allow camera usage. Press here to update your preference.',
  libraryDenied: 'Please allow photo library usage. Press here to update your preference.',
} as const;
