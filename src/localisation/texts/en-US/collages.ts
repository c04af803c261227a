export const collages = {
  add: 'Create\ncollage',
  title: 'collages',
} as const;
