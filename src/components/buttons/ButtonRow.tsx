import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  children: ReactNode;
  gap?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shares the width out equally; where a label needs more than its share, the buttons stand one above the other. */
export function ButtonRow({ children, gap = 15, style }: Props) {
  const buttons = Children.toArray(children);
  // A little less than its part leaves room for the gaps.
  const share = { minWidth: `${Math.floor(90 / buttons.length)}%` } as const;
  return (
    <View style={[styles.row, { gap }, style]}>
      {buttons.map((button, index) => (
        <View key={index} style={[styles.share, share]}>
          {button}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  share: { flexGrow: 1, flexShrink: 1 },
});
