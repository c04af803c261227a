import { Children, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  children: ReactNode;
  /** Between buttons side by side. */
  gap?: number;
  /** Between buttons one above the other. */
  rowGap?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shares the width out equally; where a label needs more than its share, the buttons stand one above the other. */
export function ButtonRow({ children, gap = 15, rowGap = gap, style }: Props) {
  const buttons = Children.toArray(children);
  // The gap lies within the shares: they must add up to the whole width, or they would grow unequally.
  const share = { minWidth: `${Math.floor(1000 / buttons.length) / 10}%`, paddingHorizontal: gap / 2 } as const;
  return (
    <View style={style}>
      <View style={[styles.row, { rowGap, marginHorizontal: -gap / 2 }]}>
        {buttons.map((button, index) => (
          <View key={index} style={[styles.share, share]}>
            {button}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  share: { flexGrow: 1, flexShrink: 1 },
});
