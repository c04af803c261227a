import type { ViewStyle } from 'react-native';

import type { GradientStyle } from './gradientStyle';

export const gradientStyle: GradientStyle = (gradient) => ({ backgroundImage: gradient }) as ViewStyle;
