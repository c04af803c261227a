import { uploadMeasurementPicture } from '@/api/Images';
import { requestGraphQL } from '@/api/graphql';
import { queryClient } from '@/api/queryClient';
import { useDialog } from '@/components/dialogs/useDialog';
import { dropWaitingPictures } from '@/components/pictures/waitingPictures';
import { DeleteAllMeasurementHistoriesDocument, DeleteMeasurementHistoriesDocument } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import { useMeasurementTrackerStorage } from '@/store/modules/measurementTracker';
import type { useData } from './useData';

/** Deletes without a question; a failure is told here, and callers go on. */
export function useDelete(refetch: ReturnType<typeof useData>['refetch']) {
  const { openToast } = useDialog();

  const refresh = async () => {
    // The graphs above and behind the list; one that fails says so itself.
    for (const name of ['MeasurementHistoriesGraphData', 'GetMeasurementHistoriesCount']) {
      void queryClient.invalidateQueries({ queryKey: [name] });
    }
    const { data } = await refetch({ throwOnError: true });
    // With her next first entry the reminder is offered again.
    if (data?.pages[0].measurementHistories.total === 0) {
      useMeasurementTrackerStorage.getState().setShouldDisplayReminderPopup(true);
    }
    await Promise.all(
      ['GetProgressPictures', 'GetProgressPictures.infinite'].map((name) => queryClient.resetQueries({ queryKey: [name] })),
    );
  };

  const tellFailure = async (deletion: () => Promise<unknown>) => {
    try {
      await deletion();
      await refresh();
    } catch {
      openToast({ toastProps: { type: 'error', message: I18n.t('app.fetchError') }, toastDuration: 5000 });
    }
  };

  return {
    /** `afterDelete` runs before the list is fetched again: a row folds up. */
    handleDeleteEntries: (measurementHistoryIds: string[], afterDelete?: () => void | Promise<void>) =>
      tellFailure(async () => {
        await requestGraphQL(DeleteMeasurementHistoriesDocument, { measurementHistoryIds });
        dropWaitingPictures(({ recordId }) => measurementHistoryIds.includes(recordId));
        await afterDelete?.();
      }),
    handleDeleteAllEntries: () =>
      tellFailure(async () => {
        await requestGraphQL(DeleteAllMeasurementHistoriesDocument);
        dropWaitingPictures((_, upload) => upload === uploadMeasurementPicture);
      }),
  };
}
