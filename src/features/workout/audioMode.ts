import { audio, type AudioMode } from '../../platform/audio';

let current: AudioMode | undefined;

/** Fails when the phone refuses; the next call for that mode then tries again. */
export async function setAudioMode(mode: AudioMode): Promise<void> {
  const wanted = mode === 'duck' || mode === 'doNotMix' ? mode : 'mix';
  if (wanted === current) return;
  await audio.setMode(wanted);
  current = wanted;
}

/** For sounds, which don't wait for it: they are worth hearing in any mode. */
export const switchAudioMode = (mode: AudioMode) => void setAudioMode(mode).catch(() => undefined);
