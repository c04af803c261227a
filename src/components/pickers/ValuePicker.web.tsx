import { View } from 'react-native';

import type { ValuePickerProps } from './ValuePicker';
import { Wheel, WheelBand } from './Wheel.web';

export function ValuePicker<Value extends string | number>(props: ValuePickerProps<Value>) {
  const { items, selectedValue, onValueChange, style } = props;
  return (
    <View style={style}>
      <WheelBand />
      <Wheel options={items} selected={selectedValue} onSelect={onValueChange} />
    </View>
  );
}
