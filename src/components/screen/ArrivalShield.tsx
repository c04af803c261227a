import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { commonStyles } from '../theme/styles/commonStyles';

/** Longer than a double tap. */
export const ARRIVAL_MS = 350;

/**
 * Keeps the second press of a double tap from whatever comes in the place of the first. It stands above what is new, and
 * comes anew with it: `<ArrivalShield key={step} />`.
 */
export function ArrivalShield({ duration = ARRIVAL_MS }: { duration?: number }) {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const arrival = setTimeout(() => setIsUp(false), duration);
    return () => clearTimeout(arrival);
  }, [duration]);
  // Phones leave an empty view out unless it is told to stay.
  return isUp ? <View collapsable={false} style={commonStyles.absoluteFill} /> : null;
}
