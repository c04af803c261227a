import type { ReactElement } from 'react';

import { CrashBoundary } from '../components/errors/CrashBoundary';

interface Layout {
  children: ReactElement;
  navigation: { canGoBack: () => boolean; goBack: () => void };
}

/** A screen that can't be drawn falls alone: she goes back, or to another tab. */
export const screenLayout = ({ children, navigation }: Layout) => (
  <CrashBoundary goBack={navigation.canGoBack() ? navigation.goBack : undefined}>{children}</CrashBoundary>
);

/** The tab bar is the way out. */
export const tabLayout = ({ children }: Pick<Layout, 'children'>) => <CrashBoundary>{children}</CrashBoundary>;
