import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';

import { CrashBoundary } from '@/components/errors/CrashBoundary';
import { ArrivalShield } from '@/components/screen/ArrivalShield';
import { Coverable } from '@/components/screen/Coverable';
import { PageHeadings } from '@/components/text/Text';
import { InFrontContext } from '@/definitions/graphql/operationHooks';
import { type PageNavigation, usePageArrival } from './usePageArrival';

interface Layout {
  children: ReactElement;
  navigation: { canGoBack: () => boolean; goBack: () => void; isFocused: () => boolean };
}

interface StackLayout extends Layout {
  navigation: Layout['navigation'] & PageNavigation;
}

/** A screen that can't be drawn falls alone: she goes back, or to another tab. One that is covered is out of reach. */
function StackScreen({ children, navigation }: StackLayout) {
  const isFocused = useIsFocused();
  const { page, takeHeading } = usePageArrival(navigation);
  return (
    <InFrontContext value={navigation.isFocused}>
      <Coverable ref={page} isCovered={!isFocused}>
        <PageHeadings value={takeHeading}>
          <CrashBoundary goBack={navigation.canGoBack() ? navigation.goBack : undefined}>{children}</CrashBoundary>
        </PageHeadings>
        <ArrivalShield />
      </Coverable>
    </InFrontContext>
  );
}

export const screenLayout = ({ children, navigation }: StackLayout) => (
  <StackScreen navigation={navigation}>{children}</StackScreen>
);

/** The tab bar is the way out. */
export const tabLayout = ({ children, navigation }: Layout) => (
  <InFrontContext value={navigation.isFocused}>
    <CrashBoundary>{children}</CrashBoundary>
  </InFrontContext>
);
