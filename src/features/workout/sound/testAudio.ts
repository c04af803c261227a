import type { AudioAdapter, SoundPlayer, SoundSource, SoundStatus } from '@/platform/audio';

/** What was heard since the last look, in order; modes of the phone's sound stand in brackets. */
const heard: string[] = [];
export const listen = () => heard.splice(0).join(' ');

export const players: Record<string, SoundPlayer> = {};
/** Files that can't be played. */
export const broken = new Set<string>();

/** How long every sound lasts, in seconds. */
export const sound = { duration: 1 };

const nameOf = (source: SoundSource) => String(source);

/** For tests: `jest.mock('…/platform/audio', () => require('…/sound/testAudio'))`. */
export const audio: AudioAdapter = {
  async setMode(mode) {
    heard.push(`[${mode}]`);
  },
  createPlayer(first) {
    let source = first;
    let end: ReturnType<typeof setTimeout> | undefined;
    const listeners = new Set<(status: SoundStatus) => void>();
    const status = (): SoundStatus => ({
      isLoaded: source !== null && !broken.has(nameOf(source)),
      currentTime: 0,
      duration: sound.duration,
      didJustFinish: false,
      hasFailed: broken.has(nameOf(source)),
    });
    const finish = () => listeners.forEach((listener) => listener({ ...status(), didJustFinish: true }));
    const player: SoundPlayer = {
      get status() {
        return status();
      },
      volume: 1,
      loop: false,
      play() {
        if (source === null) return;
        heard.push(nameOf(source));
        clearTimeout(end);
        end = setTimeout(finish, sound.duration * 1000);
      },
      pause() {
        heard.push(`${nameOf(source)}:pause`);
        clearTimeout(end);
      },
      seekTo: async () => undefined,
      replace(next) {
        source = next;
        clearTimeout(end);
      },
      onStatus(listener) {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
      remove: () => clearTimeout(end),
    };
    players[nameOf(first)] = player;
    return player;
  },
};
