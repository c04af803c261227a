export const editProfile = {
  submitButton: 'Save',
  title: 'Edit your profile',
  subtitle: 'customize your experience',
  addPicture: 'Add a profile picture',
  changePicture: 'Change your profile picture',
  dateOfBirth: 'Date of birth',
  chooseDateOfBirth: 'Choose your date of birth',
  chooseDateInfo: 'You must be at least 13 years old to use Veza.',
} as const;
