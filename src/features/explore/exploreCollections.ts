const COLLECTIONS = ['new-release', 'quick-workout', 'recovery', 'cardio', 'post-pregnancy', 'pilates'];

export const isExploreCollection = (key: string) => COLLECTIONS.includes(key);
