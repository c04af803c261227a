import { StyleSheet, View } from 'react-native';

import { FadeInImage } from '../images/FadeInImage';
import colors from '../theme/colors';
import { commonStyles } from '../theme/styles/commonStyles';

export interface ProfilePictureRecord {
  /** Or a picture of the app. */
  url: string | number;
}

export interface ProfilePictureLook {
  borderColor?: string;
  /** Behind the picture until it has loaded. */
  backgroundColor?: string;
  width?: number;
  height?: number;
  borderRadius?: number;
}

interface Props extends ProfilePictureLook {
  source: ProfilePictureRecord;
}

/** How far a picture lies over the one before it. */
export const PICTURE_OVERLAP = 10;
export const PICTURE_SIZE = 30;

/** A member's round portrait with a thin ring. */
export function ProfilePicture({ source, ...look }: Props) {
  // A zero keeps the default, too.
  const width = look.width || PICTURE_SIZE;
  const height = look.height || PICTURE_SIZE;
  const borderRadius = look.borderRadius || PICTURE_SIZE / 2;
  return (
    <View style={{ width, height, borderRadius, marginRight: -PICTURE_OVERLAP }}>
      <FadeInImage
        key={source.url}
        // A browser knows the app's pictures as records.
        source={typeof source.url === 'string' ? { uri: source.url } : source.url}
        style={[
          styles.picture,
          { width, height, borderRadius, backgroundColor: look.backgroundColor || colors.v2.pinkUltraLight },
        ]}
      />
      <View style={[commonStyles.absoluteFill, styles.ring, { borderRadius, borderColor: look.borderColor || colors.white }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden' },
  ring: { borderWidth: 1 },
});
