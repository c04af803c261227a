import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Gesture, GestureHandlerRootView, type GestureType } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';

import { ZoomView } from './ZoomView';

jest.useFakeTimers();

test('a double tap brings a picture nearer, also on an iPhone, which tells only afterwards that no finger has moved it', async () => {
  const race = jest.spyOn(Gesture, 'Race');
  await render(
    <GestureHandlerRootView>
      <ZoomView>
        <Text>Her picture</Text>
      </ZoomView>
    </GestureHandlerRootView>,
  );
  const [doubleTap, , move] = race.mock.calls[0]!.map((gesture) => createGestureController(gesture as GestureType));
  await act(() => {
    move!.begin();
    doubleTap!.begin();
    doubleTap!.activate({ x: 0, y: 0 });
    doubleTap!.end({ x: 0, y: 0 });
    move!.fail();
  });
  await act(() => jest.advanceTimersByTime(3000));
  expect(JSON.stringify(screen.toJSON())).toContain('{"scale":2.5}');
});
