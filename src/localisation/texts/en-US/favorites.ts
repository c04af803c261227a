export const favorites = {
  confirmTitle: 'Do you really want to remove this favorite?',
  favorite: 'Favorite: {{title}}',
} as const;
