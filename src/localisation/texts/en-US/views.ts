export const views = {
  blog: 'Blog',
  recipes: 'Recipes',
  profile: 'Profile',
  explore: 'Explore',
  homepage: 'Today',
} as const;
