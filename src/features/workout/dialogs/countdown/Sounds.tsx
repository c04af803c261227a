import { useEffect, useEffectEvent } from 'react';

import { endDucking } from '../../sound/audioMode';
import { chooseSound, COUNTDOWN_SOUNDS, type CountdownKey, type CountdownVoice } from '../../sound/sounds';
import { useSound, type UseSoundOptions } from '../../sound/useSound';

interface Props {
  /** The step that shows. */
  playingSoundKey?: CountdownKey;
  type: CountdownVoice;
}

const OPTIONS: Record<CountdownKey, UseSoundOptions> = {
  beginIn: { audioMode: 'duck' },
  3: { audioMode: 'duck' },
  2: { audioMode: 'duck' },
  1: { audioMode: 'duck' },
  go: { onFinish: endDucking, onFailure: endDucking },
  finalSet: { onFinish: endDucking, onFailure: endDucking },
};

/** Says the steps of the countdown. */
export function Sounds({ playingSoundKey, type }: Props) {
  // The countdown can end before its last word: other apps must not stay lowered.
  useEffect(() => endDucking, []);
  return (Object.keys(COUNTDOWN_SOUNDS[type]) as `${CountdownKey}`[]).map((key) => (
    <Voice key={key} type={type} name={key as CountdownKey} isCurrent={key === String(playingSoundKey)} />
  ));
}

function Voice({ type, name, isCurrent }: { type: CountdownVoice; name: CountdownKey; isCurrent: boolean }) {
  const sound = useSound(chooseSound(COUNTDOWN_SOUNDS[type][name]), OPTIONS[name]);
  const speak = useEffectEvent(() => void sound.play());
  const dropLate = useEffectEvent(() => {
    if (!sound.isLoaded()) sound.stop();
  });
  useEffect(() => {
    if (!isCurrent) return undefined;
    speak();
    // A word whose file comes after its step would be wrong.
    return () => dropLate();
  }, [isCurrent]);
  return null;
}
