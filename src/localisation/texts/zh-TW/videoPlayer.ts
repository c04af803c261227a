export const videoPlayer = {
  normalPlaybackSpeed: '正常',
} as const;
