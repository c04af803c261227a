import { renderHook } from '@testing-library/react-native';
import { createVideoPlayer } from 'expo-video';

import type { AppActivity } from './appState';
import { useVideoPlayer } from './video';

const mockPhone: { state: AppActivity; tellState?: (state: AppActivity) => void; tellHeadphones?: () => void } = {
  state: 'active',
};
jest.mock('expo-video', () => ({ createVideoPlayer: jest.fn(), VideoView: () => null }));
jest.mock('./appState', () => ({
  appState: {
    current: () => mockPhone.state,
    onChange: (listener: typeof mockPhone.tellState) => (mockPhone.tellState = listener),
  },
}));
jest.mock('./headphones', () => ({
  onHeadphonesGone: (listener: typeof mockPhone.tellHeadphones) => (mockPhone.tellHeadphones = listener),
}));

function openFilm() {
  const listeners: Record<string, (event: object) => void> = {};
  const become = (isPlaying: boolean) => {
    system.playing = isPlaying;
    listeners.playingChange({ isPlaying });
  };
  /** As on an iPhone, where a speed is a command to play. */
  const system = {
    playing: false,
    muted: false,
    rate: 1,
    status: 'readyToPlay',
    set playbackRate(rate: number) {
      Object.assign(this, { rate, playing: true });
    },
    play: () => become(true),
    pause: () => become(false),
    addListener: (name: string, listener: (event: object) => void) => (listeners[name] = listener),
    release: () => undefined,
  };
  jest.mocked(createVideoPlayer).mockReturnValue(system as unknown as ReturnType<typeof createVideoPlayer>);
  const { current: player } = renderHook(() => useVideoPlayer({})).result;
  return { player, system, end: () => listeners.playToEnd({}) };
}

test('a speed that she chooses while the film rests waits until it plays', () => {
  const { player, system } = openFilm();
  player.setRate(1.5);
  expect(system.playing).toBe(false);
  player.play();
  expect(system.rate).toBe(1.5);
  player.setRate(2);
  expect(system.rate).toBe(2);
});

test.each([
  ['played', true, () => undefined],
  ['was paused', false, ({ player }: ReturnType<typeof openFilm>) => player.pause()],
  ['had ended', false, ({ end }: ReturnType<typeof openFilm>) => end()],
  ['has lost her headphones', false, () => mockPhone.tellHeadphones!()],
])('a film that %s when she left the app plays when she is back: %s', (_, playsOn, happen) => {
  const film = openFilm();
  film.player.play();
  happen(film);
  // Native code does it.
  film.system.pause();
  expect(film.player.status.isInterrupted).toBe(playsOn);
  mockPhone.tellState!('background');
  expect(film.system.playing).toBe(false);
  mockPhone.tellState!('active');
  expect(film.system.playing).toBe(playsOn);
});

test.each([
  ['active', true],
  ['background', false],
] as const)('without her headphones a silent film plays on only where she sees it: %s', (state, playsOn) => {
  const film = openFilm();
  film.system.muted = true;
  film.player.play();
  // Native code does it.
  film.system.pause();
  mockPhone.state = state;
  mockPhone.tellHeadphones!();
  expect(film.system.playing).toBe(playsOn);
});
