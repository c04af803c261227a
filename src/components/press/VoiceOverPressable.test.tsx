import { fireEvent, render, screen } from '@testing-library/react-native';

import { VoiceOverPressable } from './VoiceOverPressable';

test('a card answers VoiceOver by itself and offers the buttons within it that can be pressed', () => {
  const pressed: string[] = [];
  const card = (canAdd: boolean) => (
    <VoiceOverPressable testID="card" onPress={() => pressed.push('card')}>
      <VoiceOverPressable accessibilityLabel="250 ML" disabled={!canAdd} onPress={() => pressed.push('250')} />
      <VoiceOverPressable accessibilityLabel="Favorite" onPress={() => pressed.push('heart')} />
    </VoiceOverPressable>
  );
  const { rerender } = render(card(true));
  const act = (event: string, actionName?: string) =>
    fireEvent(screen.getByTestId('card'), event, { nativeEvent: { actionName } });
  const offered = () => screen.getByTestId('card').props.accessibilityActions.map(({ label }: { label: string }) => label);

  act('accessibilityTap');
  act('accessibilityAction', '250 ML');
  act('accessibilityAction', 'Favorite');
  expect(pressed).toEqual(['card', '250', 'heart']);
  expect(offered()).toEqual(['250 ML', 'Favorite']);
  rerender(card(false));
  expect(offered()).toEqual(['Favorite']);
});
