import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';

import { CrashBoundary } from '../components/errors/CrashBoundary';
import { Coverable } from '../components/screen/Coverable';

interface Layout {
  children: ReactElement;
  navigation: { canGoBack: () => boolean; goBack: () => void };
}

/** A screen that can't be drawn falls alone: she goes back, or to another tab. One that is covered is out of reach. */
function StackScreen({ children, navigation }: Layout) {
  const isFocused = useIsFocused();
  return (
    <Coverable isCovered={!isFocused}>
      <CrashBoundary goBack={navigation.canGoBack() ? navigation.goBack : undefined}>{children}</CrashBoundary>
    </Coverable>
  );
}

export const screenLayout = ({ children, navigation }: Layout) => (
  <StackScreen navigation={navigation}>{children}</StackScreen>
);

/** The tab bar is the way out. */
export const tabLayout = ({ children }: Pick<Layout, 'children'>) => <CrashBoundary>{children}</CrashBoundary>;
