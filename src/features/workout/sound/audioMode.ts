import { audio, type AudioMode } from '@/platform/audio';

/** Noted when it is asked for: a voice that ends at once must still give other apps their volume back. */
let current: AudioMode | undefined;

/** Fails when the phone refuses; the next call for that mode then tries again. */
export async function setAudioMode(mode: AudioMode): Promise<void> {
  const wanted = mode === 'duck' || mode === 'doNotMix' ? mode : 'mix';
  if (wanted === current) return;
  const previous = current;
  current = wanted;
  try {
    await audio.setMode(wanted);
  } catch (error) {
    if (current === wanted) current = previous;
    throw error;
  }
}

/** For sounds, which don't wait for it: they are worth hearing in any mode. */
export const switchAudioMode = (mode: AudioMode) => void setAudioMode(mode).catch(() => undefined);

/** After a voice: other apps get their volume back. */
export const endDucking = () => switchAudioMode('mix');
