export const videoPlayer = {
  normalPlaybackSpeed: 'Normal',
} as const;
