export const credits = {
  iconCreditsPrefix: 'Icon made by',
  iconCreditsMiddle: 'from',
  iconCreditsSuffix: '',
  icons: 'Icons',
  libraries: 'Libraries',
} as const;
