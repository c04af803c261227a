import type { ViewProps } from 'react-native';

export interface TurnedCards {
  /** What shows now. */
  label: string;
  index: number;
  count: number;
  turn: (by: 1 | -1) => void;
}

/** A screen reader takes what can be turned as one control. */
export const turnedByReader = ({ label, index, count, turn }: TurnedCards): ViewProps => ({
  accessible: true,
  accessibilityRole: 'adjustable',
  accessibilityLabel: label,
  'aria-valuemin': 1,
  'aria-valuemax': count,
  'aria-valuenow': index + 1,
  // Phones would make percents of it.
  'aria-valuetext': `${index + 1}/${count}`,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }) => turn(nativeEvent.actionName === 'increment' ? 1 : -1),
});
