import type { ViewStyle } from 'react-native';

/** A background as written in CSS, such as "linear-gradient(60deg, red, blue)". */
export type GradientStyle = (gradient: string) => ViewStyle;

export const gradientStyle: GradientStyle = (gradient) => ({ experimental_backgroundImage: gradient });
