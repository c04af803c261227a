export const app = {
  appleSignInError:
    'Unfortunately, we aren‘t able to retrieve your information. Please register with another method, or stop using Apple ID for Veza in your Apple ID settings and try again.',
  authError:
    'An error occurred. Please check your credentials, your login method, and try switching to a different network.',
  confirmTitle: 'Are you sure ?',
  confirmCancelLabel: 'Cancel',
  confirmValidateLabel: 'OK',
  credentialsError: 'An error occurred, please check your credentials',
  fetchError: 'Something went wrong, please try again later',
  fetchErrorRetry: 'Something went wrong... Press to retry',
  fetchErrorTitle: 'Error',
  notificationsBlocked: 'Please make sure that you have allowed notifications for the app',
  toastUpdateMessage: 'Update in progress',
  toastUpdateSuccessMessage: 'Successful update!',
  userAlreadyRegisteredError:
    "It looks like you're already registered with this account. Please try to log in instead.",
  fetchErrorTitle2: 'Something went wrong...',
  fetchErrorMessage2: 'Press to retry fetching the data',
  wrongCredentials:
    'It looks like your account was created with {{method}}. Please go back and choose "Log in with {{method}}" instead.',
  fileTooLarge: 'The file is too large',
  wrongFileType: 'Wrong file type',
  favoriteError: 'An error occured when editing your favorites',
  leaveNow: 'Leave Now?',
  unsavedChanges:
    'You have unsaved changes. If you leave this page, your changes will not be saved.',
  discardChanges: 'Discard Changes',
  continueEditing: 'Continue Editing',
  localNotificationRequest: 'Tap here to enable local reminders and alarms to keep you on track!',
  localNotificationRequestTitle: 'Enable Alarms and Reminders',
  loginMethods: {
    apple: 'Apple',
    google: 'Google',
    facebook: 'Facebook',
    email: 'Email',
  },
} as const;
