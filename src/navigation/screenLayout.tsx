import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';

import { CrashBoundary } from '@/components/errors/CrashBoundary';
import { ArrivalShield } from '@/components/screen/ArrivalShield';
import { Coverable } from '@/components/screen/Coverable';
import { InFrontContext } from '@/definitions/graphql/operationHooks';

interface Layout {
  children: ReactElement;
  navigation: { canGoBack: () => boolean; goBack: () => void; isFocused: () => boolean };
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
