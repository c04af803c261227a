import { useNavigation, useRoute } from '@react-navigation/native';
import { createContext, useContext, useState, type ReactNode } from 'react';

import { useModalAndroidBackHandler } from '@/components/modals/useModalAndroidBackHandler';
import type * as Params from '@/navigation/routeParams';
import { useData } from './entries/useData';
import { useDelete } from './entries/useDelete';
import { useReminder } from './entries/useReminder';
import { useSelect } from './entries/useSelect';
import type { MeasurementHistory } from './measurementEntries';

type MeasurementViewMode = 'list' | 'gallery';

export type MeasurementTrackerValue = ReturnType<typeof useMeasurementTracker>;

const TrackerContext = createContext<MeasurementTrackerValue | null>(null);

export function useMeasurementTrackerEntries(): MeasurementTrackerValue {
  const value = useContext(TrackerContext);
  if (!value) throw new Error('MeasurementTrackerProvider is missing above.');
  return value;
}

interface Props {
  children: ReactNode;
  /** An entry opens the check-in of its day. */
  isCoachingClient?: boolean;
}

/** All her entries, newest first, and what can be done with them. */
export const MeasurementTrackerProvider = ({ children, isCoachingClient = false }: Props) => (
  <TrackerContext value={useMeasurementTracker(isCoachingClient)}>{children}</TrackerContext>
);

function useMeasurementTracker(isCoachingClient: boolean) {
  const navigation = useNavigation();
  const params = useRoute().params as Params.MeasurementTrackerEntries | undefined;
  const [viewMode, setViewMode] = useState<MeasurementViewMode>(params?.viewMode ?? 'list');

  const data = useData();
  const deletion = useDelete(data.refetch);
  const select = useSelect();
  const { openReminderModal } = useReminder(data.measurementHistories.length);

  const { isSelectMode, toggleSelectMode } = select;
  useModalAndroidBackHandler({
    handler: toggleSelectMode,
    dependencies: [isSelectMode],
    // Outside select mode, and for what lies over this screen, a step back is the navigation's.
    shouldBubbleUp: () => !isSelectMode || !navigation.isFocused(),
  });

  return {
    ...data,
    ...deletion,
    ...select,
    openReminderModal,
    viewMode,
    toggleViewMode: () => setViewMode((mode) => (mode === 'list' ? 'gallery' : 'list')),
    handleClose: () => navigation.goBack(),
    handleAddNewEntryPress: () => navigation.navigate('MeasurementTrackerEdit'),
    handleOpenEntry: (measurementHistory: MeasurementHistory) =>
      isCoachingClient
        ? navigation.navigate('CheckIn', { date: measurementHistory.date })
        : navigation.navigate('MeasurementTrackerEdit', { measurementHistory }),
  };
}
