import { useEffect, useState } from 'react';

import { endDucking } from '../../sound/audioMode';
import { getRandomWorkoutCompleteEncouragementSound } from '../../sound/sounds';
import { useSound } from '../../sound/useSound';

/** One of the trainer's praises; her music is softer meanwhile. */
export function useEncouragementAudio() {
  const [praise] = useState(getRandomWorkoutCompleteEncouragementSound);
  const { play } = useSound(praise, { audioMode: 'duck', onFinish: endDucking });
  // She can close the page in the middle of it.
  useEffect(() => endDucking, []);
  return { playEncouragementAudio: play };
}
