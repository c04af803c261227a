export const chromecast = {
  connect: 'connect',
  connected: 'connected',
} as const;
