import { getLanguageFromLocale } from '@/localisation/languages';
import { type EnvironmentVariable, getEnvironmentVariable } from '@/utils/envVars';

/** The settings that hold the films: signed addresses, so never part of the code. */
const welcomeVideos = {
  en: {
    loseFat: 'WELCOME_VIDEO_EN_LOSE_FAT',
    buildMuscle: 'WELCOME_VIDEO_EN_BUILD_MUSCLE',
    getToned: 'WELCOME_VIDEO_EN_GET_TONED',
    improveHealth: 'WELCOME_VIDEO_EN_IMPROVE_HEALTH',
  },
  zh: {
    loseFat: 'WELCOME_VIDEO_ZH_LOSE_FAT',
    buildMuscle: 'WELCOME_VIDEO_ZH_BUILD_MUSCLE',
    getToned: 'WELCOME_VIDEO_ZH_GET_TONED',
    improveHealth: 'WELCOME_VIDEO_ZH_IMPROVE_HEALTH',
  },
} satisfies Record<string, Record<string, EnvironmentVariable>>;

type Goal = keyof typeof welcomeVideos.en;

/** A goal that has no film of its own counts as better health. */
export const toGoal = (goal?: string): Goal => (goal && Object.hasOwn(welcomeVideos.en, goal) ? (goal as Goal) : 'improveHealth');

/** Liora's film for her language and goal. */
export function getWelcomeVideo(locale: string, goal: Goal) {
  const language = getLanguageFromLocale(locale).shortName === 'zh' ? 'zh' : 'en';
  return {
    source: { uri: getEnvironmentVariable(welcomeVideos[language][goal]) },
    thumbnail: getEnvironmentVariable('WELCOME_VIDEO_PICTURE'),
  };
}
