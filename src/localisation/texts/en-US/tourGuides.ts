export const tourGuides = {
  tooltipHeader: ' from Veza',
  gotIt: 'Got it',
  scheduleIt: 'Schedule it',
  doItNow: 'Do it now',
} as const;
