import { StyleSheet, View } from 'react-native';

import { Gradient } from '@/components/decoration/Gradient';
import { NativeSelectionMenu } from '@/components/pickers/NativeSelectionMenu';
import { Text } from '@/components/text/Text';
import colors from '@/components/theme/colors';
import { isTablet, viewportHeight, viewportWidth } from '@/components/theme/metrics';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { COLOR_GRADIENT } from '@/components/theme/styles/settingsBackgroundLayout';
import { CameraDrawing } from '@/features/measurementTracker/CameraDrawing';
import { PictureStack } from '@/features/measurementTracker/PictureStack';
import { I18n } from '@/localisation/I18n';

interface Props {
  images: string[];
  menuOptions: string[];
  onAddPress: (text: string, index?: number) => void;
  onDeletePress: (index: number) => void;
  onImagePress: (index: number) => void;
  isFocused: boolean;
}

const HEIGHT = Math.round(0.35 * viewportHeight);
const CARD = { width: isTablet ? 380 : 220, height: HEIGHT, borderRadius: 20 };

/** The photos of a meal, or the invitation to take some. */
export function MultiphotoLoaderDisplayer(props: Props) {
  const { images, menuOptions, onAddPress, onDeletePress, onImagePress, isFocused } = props;
  if (images.length > 0) {
    return (
      <PictureStack
        pictures={images}
        accessibilityLabel={I18n.t('pictureViewer.picture')}
        onPress={onImagePress}
        onDelete={onDeletePress}
        card={CARD}
        style={styles.stack}
      />
    );
  }
  const label = I18n.t('coachingClient.foodJournal.form.addThreePhotos');
  return (
    <View style={styles.place}>
      <NativeSelectionMenu accessibilityLabel={label} options={menuOptions} onPress={onAddPress}>
        <View style={[styles.box, isFocused && styles.focused]}>
          <View style={styles.badge}>
            <Gradient colors={COLOR_GRADIENT} angle={256} style={styles.badgeGround} />
            <CameraDrawing size={64} />
          </View>
          <Text look="cardTitle" align="center" color={colors.v2.purple}>
            {label}
          </Text>
        </View>
      </NativeSelectionMenu>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  stack: { alignSelf: 'center' },
  box: {
    width: Math.round(0.6 * viewportWidth),
    height: HEIGHT,
    ...commonStyles.centerContent,
    gap: 20,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: colors.v2.gray3,
    borderRadius: 20,
    backgroundColor: colors.v2.pinkUltraLight,
  },
  focused: { borderWidth: 2, borderColor: colors.v2.purple },
  badge: { width: 108, height: 108, ...commonStyles.centerContent },
  badgeGround: { borderRadius: 54 },
});
