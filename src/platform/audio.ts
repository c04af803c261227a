import { createAudioPlayer, preload, setAudioModeAsync, type AudioMode as SystemAudioMode } from 'expo-audio';
import { Platform } from 'react-native';

/** How the app's sound shares the phone: beside other apps, above their lowered sound, or alone. */
export type AudioMode = 'mix' | 'duck' | 'doNotMix';

/** A file that came with the app, a remote one, or none. */
export type SoundSource = number | { uri: string } | null;

export interface SoundStatus {
  isLoaded: boolean;
  /** In seconds, like the duration. */
  currentTime: number;
  duration: number;
  didJustFinish: boolean;
  /** The file can't be played. */
  hasFailed: boolean;
}

export interface SoundPlayer {
  readonly status: SoundStatus;
  /** From 0 to 1. */
  volume: number;
  loop: boolean;
  play(): void;
  pause(): void;
  /** In seconds. */
  seekTo(position: number): Promise<void>;
  /** Stops, and takes another file. */
  replace(source: SoundSource): void;
  /** Reports once a second while it plays, and when something happens. */
  onStatus(listener: (status: SoundStatus) => void): () => void;
  remove(): void;
}

export interface AudioAdapter {
  setMode(mode: AudioMode): Promise<void>;
  /** `shouldDownloadFirst` fetches the whole file before it can play. */
  createPlayer(source: SoundSource, options: { shouldDownloadFirst: boolean }): SoundPlayer;
}

const MODES: Record<AudioMode, Partial<SystemAudioMode>> = {
  duck: { playsInSilentMode: true, interruptionMode: 'duckOthers' },
  doNotMix: { interruptionMode: 'doNotMix' },
  // Android lets a workout be heard over other music only when that is lowered.
  mix: { playsInSilentMode: true, interruptionMode: Platform.OS === 'android' ? 'duckOthers' : 'mixWithOthers' },
};

let latestMode: AudioMode | undefined;

/** For iOS, where another package can change the mode of the whole app. */
export async function renewAudioMode(): Promise<void> {
  if (latestMode) await setAudioModeAsync(MODES[latestMode]);
}

export const audio: AudioAdapter = {
  setMode(mode) {
    latestMode = mode;
    return setAudioModeAsync(MODES[mode]);
  },

  createPlayer(source, { shouldDownloadFirst }) {
    const player = createAudioPlayer(source, {
      downloadFirst: shouldDownloadFirst,
      keepAudioSessionActive: true,
      updateInterval: 1000,
    });
    const toStatus = ({ isLoaded, currentTime, duration, didJustFinish, error }: typeof player.currentStatus) => ({
      isLoaded,
      currentTime,
      duration,
      didJustFinish,
      hasFailed: Boolean(error),
    });
    let current = source;
    return {
      get status() {
        return toStatus(player.currentStatus);
      },
      get volume() {
        return player.volume;
      },
      set volume(value) {
        player.volume = value;
      },
      get loop() {
        return player.loop;
      },
      set loop(value) {
        player.loop = value;
      },
      play: () => player.play(),
      pause: () => player.pause(),
      seekTo: (position) => player.seekTo(position),
      replace(next) {
        current = next;
        // A player that plays would go on with the new file.
        player.pause();
        const take = () => {
          if (current === next) player.replace(next);
        };
        if (shouldDownloadFirst && next !== null) preload(next).then(take, take);
        else take();
      },
      onStatus(listener) {
        const subscription = player.addListener('playbackStatusUpdate', (status) => listener(toStatus(status)));
        return () => subscription.remove();
      },
      remove() {
        current = null;
        player.remove();
      },
    };
  },
};
