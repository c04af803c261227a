import { I18n } from '@/localisation/I18n';
import { getEnvironmentVariable } from '@/utils/envVars';

export interface WelcomeStep {
  /** Its number, as she reads it. */
  step: string;
  videoUri: string;
  title: string;
  text: string;
}

/** The third step spreads its texts over the film. */
export const LAYOUT_VARIANT_INDEX = 2;
/** Her coach speaks. */
export const LAST_STEP_INDEX = 3;

interface Names {
  coachName: string;
  studentName: string;
  /** Of her coach's own film. */
  videoUrl?: string;
}

/** Three films of the coaching service, then her coach. */
export function getSteps({ coachName, studentName, videoUrl }: Names): WelcomeStep[] {
  return [
    {
      step: '01',
      videoUri: getEnvironmentVariable('WELCOME_VIDEO_1'),
      title: I18n.t('welcomePage.step1Title'),
      text: I18n.t('welcomePage.step1Text', { coachName, studentName }),
    },
    {
      step: '02',
      videoUri: getEnvironmentVariable('WELCOME_VIDEO_2'),
      title: I18n.t('welcomePage.step2Title'),
      text: I18n.t('welcomePage.step2Text'),
    },
    {
      step: '03',
      videoUri: getEnvironmentVariable('WELCOME_VIDEO_3'),
      title: I18n.t('welcomePage.step3Title'),
      text: I18n.t('welcomePage.step3Text'),
    },
    {
      step: '04',
      videoUri: videoUrl || getEnvironmentVariable('WELCOME_VIDEO_COACH'),
      title: I18n.t('welcomePage.step4Title'),
      text: I18n.t('welcomePage.step4Text', { coachName }),
    },
  ];
}
