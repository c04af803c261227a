export const ProgramGoal = {
  LOSE_FAT: 'loseFat',
  GET_TONED: 'getToned',
  BUILD_MUSCLE: 'buildMuscle',
  IMPROVE_HEALTH: 'improveHealth',
} as const;
export type ProgramGoal = (typeof ProgramGoal)[keyof typeof ProgramGoal];
