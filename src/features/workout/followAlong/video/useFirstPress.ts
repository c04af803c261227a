import { useState } from 'react';

import { firstOfBurst } from '../../../../utils/firstOfBurst';

/** Of presses that follow within a second only the first one counts. */
export function useFirstPress(): () => boolean {
  const [isFirstPress] = useState(() => firstOfBurst(1000));
  return isFirstPress;
}
