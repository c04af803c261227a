import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useEffect, useState } from 'react';
import { View } from 'react-native';

import { CrashBoundary } from '@/components/errors/CrashBoundary';
import { Coverable } from '@/components/screen/Coverable';
import { commonStyles } from '@/components/theme/styles/commonStyles';
import { InFrontContext } from '@/definitions/graphql/operationHooks';

interface Layout {
  children: ReactElement;
  navigation: { canGoBack: () => boolean; goBack: () => void; isFocused: () => boolean };
}

/** Longer than a double tap. */
const ARRIVAL_MS = 350;

/** Keeps the second press of a double tap from whatever a new screen has in the place of the first. */
function ArrivalShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const arrival = setTimeout(() => setIsUp(false), ARRIVAL_MS);
    return () => clearTimeout(arrival);
  }, []);
  // Phones leave an empty view out unless it is told to stay.
  return isUp ? <View collapsable={false} style={commonStyles.absoluteFill} /> : null;
}

/** A screen that can't be drawn falls alone: she goes back, or to another tab. One that is covered is out of reach. */
function StackScreen({ children, navigation }: Layout) {
  const isFocused = useIsFocused();
  return (
    <InFrontContext value={navigation.isFocused}>
      <Coverable isCovered={!isFocused}>
        <CrashBoundary goBack={navigation.canGoBack() ? navigation.goBack : undefined}>{children}</CrashBoundary>
        <ArrivalShield />
      </Coverable>
    </InFrontContext>
  );
}

export const screenLayout = ({ children, navigation }: Layout) => <StackScreen navigation={navigation}>{children}</StackScreen>;

/** The tab bar is the way out. */
export const tabLayout = ({ children, navigation }: Layout) => (
  <InFrontContext value={navigation.isFocused}>
    <CrashBoundary>{children}</CrashBoundary>
  </InFrontContext>
);
