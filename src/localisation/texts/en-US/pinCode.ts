export const pinCode = {
  buttonDeleteText: 'Delete',
  changedToastMessage: 'PIN code has been changed',
  disabledToastMessage: 'PIN code has been disabled',
  enabledToastMessage: 'PIN code has been enabled',
  forgotPinCode: 'Forgot PIN code?',
  skip: 'No thanks, skip this step',
  skipInfo: '(Can be enabled later in the settings)',
  subtitleChoose:
    'Protect your progress pictures and body measurement tracking data against unauthorized access',
  subtitleError: 'Please try again',
  textCancelButtonTouchID: 'Cancel',
  textDescriptionLockedPage: 'To protect your information, access has been locked.',
  textSubDescriptionLockedPage: 'Come back later and try again.',
  textTitleLockedPage: 'Maximum attempts reached',
  titleAttemptFailed: 'Incorrect PIN Code',
  titleChoose: 'want to set up a pin code?',
  titleConfirm: 'Confirm your PIN Code',
  titleConfirmFailed: 'Your entries did not match',
  titleEnter: 'Enter your PIN Code',
  touchIDSentence: 'Use your fingerprint to see your pictures and measurements',
  touchIDTitle: 'Unlock with your fingerprint',
  enterPinCodeDescription:
    'Required to access your progress pictures and body measurement tracking data',
  subtitleConfirm: 'Enter your pin code again',
  disablePinCode: 'Disable PIN code',
  changeMode: {
    titleChoose: 'Enter a new PIN Code',
    titleConfirm: 'Confirm your new PIN Code',
    titleEnter: 'Enter your current PIN Code',
  },
  disableMode: {
    subtitleChoose: 'To disable it',
  },
  reset: {
    emailSentToast: 'Email sent! Please check your inbox.',
    emailErrorToast:
      'Cannot reset your pin code. Please try again later or contact {{supportEmail}}',
    invalidToken: 'The code is invalid, please check your inbox and try again',
    instructionsEmail:
      'Please tap the button below to receive an email with instructions for resetting your PIN code.',
    instructionsCode: 'Enter the %{number}-digit code we sent you via email to complete the reset',
    resendMessage: "Didn't get the code?",
    resendLink: 'Resend code',
    resetCodeButton: 'Reset code',
    sendEmailButton: 'Send reset email',
  },
} as const;
