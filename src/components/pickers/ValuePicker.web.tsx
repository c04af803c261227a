import { View } from 'react-native';

import type { ValuePickerProps } from './ValuePicker';
import { Wheel } from './Wheel.web';

export function ValuePicker<Value extends string | number>(props: ValuePickerProps<Value>) {
  const { items, selectedValue, onValueChange, style } = props;
  return (
    <View style={style}>
      <Wheel options={items} selected={selectedValue} onSelect={onValueChange} />
    </View>
  );
}
