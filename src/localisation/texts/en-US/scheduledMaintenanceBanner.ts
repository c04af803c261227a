export const scheduledMaintenanceBanner = {
  subtitle: 'Heads up!',
  title: 'Scheduled maintenance',
  message1: 'On {{day}} at {{time}} ',
  message: 'the Veza app is going to be unavailable for about ',
  messageDuration: '{{nbHours}} hours.',
  subtitle2: 'Reminder',
  alertTitle: 'Do you want to be reminded?',
  alertMessage: 'The banner will reappear the next time you open up the application',
  dontRemind: "No, don't remind me",
  remind: 'Yes, remind me',
} as const;
