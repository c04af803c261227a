import { renderHook } from '@testing-library/react-native';
import { createVideoPlayer } from 'expo-video';

import { useVideoPlayer } from './video';

jest.mock('expo-video', () => ({ createVideoPlayer: jest.fn(), VideoView: () => null }));

test('a speed that she chooses while the film rests waits until it plays', () => {
  const listeners: Record<string, (event: object) => void> = {};
  /** As on an iPhone, where a speed is a command to play. */
  const system = {
    playing: false,
    rate: 1,
    set playbackRate(rate: number) {
      Object.assign(this, { rate, playing: true });
    },
    play: () => {
      system.playing = true;
      listeners.playingChange({ isPlaying: true });
    },
    addListener: (name: string, listener: (event: object) => void) => (listeners[name] = listener),
    release: () => undefined,
  };
  jest.mocked(createVideoPlayer).mockReturnValue(system as unknown as ReturnType<typeof createVideoPlayer>);
  const { current: player } = renderHook(() => useVideoPlayer({})).result;

  player.setRate(1.5);
  expect(system.playing).toBe(false);
  player.play();
  expect(system.rate).toBe(1.5);
  player.setRate(2);
  expect(system.rate).toBe(2);
});
