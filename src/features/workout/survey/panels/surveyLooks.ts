import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';

/** "header": in the popup. "dark" and "light": on the two completion pages. */
export type SurveyLayout = 'header' | 'dark' | 'light';

interface SurveyLook {
  text: string;
  selection: string;
  bubble: string;
  bubbleShadow: string;
  bubbleSpace: number;
}

export const surveyLooks: Record<SurveyLayout, SurveyLook> = {
  light: {
    text: colors.v2.black3,
    selection: colors.v2.purple,
    bubble: withAlpha(colors.white, 0.85),
    bubbleShadow: 'rgba(78, 12, 185, 0.18)',
    bubbleSpace: 11,
  },
  dark: {
    text: colors.white,
    selection: colors.yellow2,
    bubble: withAlpha(colors.white, 0.4),
    bubbleShadow: withAlpha(colors.yellow2, 0.45),
    bubbleSpace: 9,
  },
  header: {
    text: colors.v2.black3,
    selection: colors.v2.purple,
    bubble: withAlpha(colors.white, 0.85),
    bubbleShadow: 'rgba(113, 113, 113, 0.4)',
    bubbleSpace: 9,
  },
};
