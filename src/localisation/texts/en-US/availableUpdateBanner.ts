export const availableUpdateBanner = {
  title: 'Update available',
  link: 'Click this banner',
  message: ' to download the latest version that includes new features and enhancements!',
} as const;
