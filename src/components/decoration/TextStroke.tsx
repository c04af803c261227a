import { Children, cloneElement, Component, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import { Text } from '../text/Text';

interface Props {
  /** Colour of the outline. */
  color: string;
  strokeWidth: number;
  /** `Text` elements, not plain strings. */
  children?: ReactNode;
}

/** For looks only, the outline is a little thicker on the left and at the top. */
const THICKER = 1.2;

/** Offsets of the shadows, in stroke widths. One more shadow, at the lower right, is drawn last. */
const SHADOW_OFFSETS = [
  { x: -THICKER, y: 0 },
  { x: 1, y: 0 },
  { x: 0, y: 1 },
  { x: 0, y: -THICKER },
  { x: -1, y: -1 },
  { x: 1, y: -1 },
  { x: -1, y: 1 },
];

/** Outlines its texts: draws them eight times in the same place, each time with a shadow on another side. */
export class TextStroke extends Component<Props> {
  private createClones(width: number, height: number) {
    const shadow: TextStyle = {
      textShadowColor: this.props.color,
      textShadowOffset: { width, height },
      textShadowRadius: 1,
    };
    return Children.map(this.props.children, (child) => {
      if (!isValidElement<TextProps>(child)) return child;
      return cloneElement(child, { style: [child.props.style, shadow] });
    });
  }

  override render() {
    const { strokeWidth } = this.props;
    return (
      <View>
        {SHADOW_OFFSETS.map(({ x, y }) => (
          <View key={`${x}/${y}`} style={styles.layer} aria-hidden>
            {this.createClones(x * strokeWidth, y * strokeWidth)}
          </View>
        ))}
        {/* Without `styles.layer`, so this copy gives the component its size. */}
        {this.createClones(strokeWidth, strokeWidth)}
      </View>
    );
  }
}

interface StrokedTextProps extends Omit<Props, 'children'> {
  textStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

export function StrokedText({ color, strokeWidth, textStyle, children }: StrokedTextProps) {
  return (
    <TextStroke color={color} strokeWidth={strokeWidth}>
      <Text look="inherit" style={textStyle}>
        {children}
      </Text>
    </TextStroke>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute' },
});
