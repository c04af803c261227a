import type { RefObject } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';

import { ProfileCollages } from './ProfileCollages';
import { ProfileProgressPictures } from './ProfileProgressPictures';

interface Props {
  /** The page is in view. */
  animatePictures: boolean;
  /** What the page scrolls in. */
  scrollViewRef: RefObject<ScrollView | null>;
}

/** How her body changes: in figures and in pictures. */
export function ProgressTab({ animatePictures, scrollViewRef }: Props) {
  return (
    <View style={styles.page}>
      <ProfileProgressPictures
        animatePictures={animatePictures}
        scrollToBottom={() => scrollViewRef.current?.scrollToEnd({ animated: true })}
      />
      <ProfileCollages animatePictures={animatePictures} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { paddingTop: 30 } });
