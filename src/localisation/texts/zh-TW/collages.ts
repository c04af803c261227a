export const collages = {
  add: '製作\n拼貼',
  title: '拼貼照片',
} as const;
