import { StyleSheet, View } from 'react-native';

import type { ValuePickerProps } from './ValuePicker';
import { Wheel, WheelBand } from './Wheel.web';

export function ValuePicker<Value extends string | number>(props: ValuePickerProps<Value>) {
  const { items, selectedValue, onValueChange, accessibilityLabel, style } = props;
  return (
    <View style={[styles.wheel, style]}>
      <WheelBand />
      <Wheel label={accessibilityLabel} options={items} selected={selectedValue} onSelect={onValueChange} />
    </View>
  );
}

// In a row the wheel keeps its height, and what doesn't fit is scrolled.
const styles = StyleSheet.create({ wheel: { flexDirection: 'row' } });
