import colors from '@/components/theme/colors';

/** How many digits the mailed code has. */
export const CODE_DIGITS_NUMBER = 6;

export const STEP_1_BUTTON_GRADIENT = [colors.pink, colors.violetDark] as const;
export const STEP_2_BUTTON_GRADIENT = ['#80CA95', '#59BEAA'] as const;
export const CODE_COLOR = STEP_2_BUTTON_GRADIENT[0];
