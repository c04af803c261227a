import { View } from 'react-native';

import { FadeInImage } from '@/components/images/FadeInImage';
import { BlurWrapper } from '@/components/press/BlurWrapper';
import { withAlpha } from '@/components/theme/colorMath';
import colors from '@/components/theme/colors';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { isIOS } from '@/utils/os';
import type { ChallengeProgram } from '../challengeDays';

const shade = { backgroundColor: withAlpha(colors.v2.black3, isIOS ? 0.8 : 0.92) };

/** The challenge's picture, darkened. */
export const ChallengeCalendarBackground = ({ program }: { program: ChallengeProgram }) => (
  <View pointerEvents="none" style={[commonStyles.absoluteFill, { backgroundColor: colors.v2.black3 }]}>
    <FadeInImage source={program.image ? { uri: program.image.url } : null} style={commonStyles.absoluteFill} />
    <BlurWrapper blurAmount={10} style={commonStyles.absoluteFill} />
    <View style={[commonStyles.absoluteFill, shade]} />
  </View>
);
