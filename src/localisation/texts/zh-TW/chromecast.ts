export const chromecast = {
  connect: '連線',
  connected: '已連線',
} as const;
