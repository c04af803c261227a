import { useRef, useState } from 'react';

import { useDialog } from '@/components/dialogs/useDialog';
import { useSendPictures } from '@/components/pictures/useSendPictures';
import { I18n } from '@/localisation/I18n';
import { useProfileStore } from '@/store/modules/userProfile';
import { convertToUTC } from '@/utils/date';
import { logClientEvent } from '../../logClientEvent';
import { useLeaveWithoutQuestion } from '../../UnsavedChangesGuard';
import { newFoodJournal, updateFoodJournal, type FoodJournal } from '../foodJournals';
import { havePicturesChanged, useFoodJournalForm, type FoodJournalFormValues, type FormPicture } from './foodJournalForm';

/** What the form and the entry share, whether it is new or not. */
const write = ({ date, note }: FoodJournalFormValues) => ({
  date: convertToUTC(date).toISOString(),
  note,
  userId: useProfileStore.getState().id,
});

const placePictures = (pictures: FormPicture[]) =>
  pictures.map(({ pictureId, path }, picturePosition) =>
    pictureId ? { picturePosition, pictureId } : { picturePosition, localDeviceTempFilePath: path },
  );

/** Saves the form with its new pictures and closes it. */
export function useSubmit(entry: FoodJournal | null | undefined) {
  const form = useFoodJournalForm();
  const leave = useLeaveWithoutQuestion();
  const { openLoader, closeLoader, openToast } = useDialog();
  const isSaving = useRef(false);
  /** Other pictures were sent without an answer: the entry may have them. */
  const isUnsure = useRef(false);
  const [saveNew] = useState(newFoodJournal);
  const sendPictures = useSendPictures();

  const create = async (values: FoodJournalFormValues) => {
    const { pictures } = values;
    const saved = await saveNew({ ...write(values), pictures: pictures.map(({ path }) => ({ localDeviceTempFilePath: path })) });
    logClientEvent('food-journal-created', { numberOfPictures: pictures.length, foodJournalCreatedAt: saved.createdAt });
    return saved;
  };

  const update = async (values: FoodJournalFormValues, stored: FoodJournal) => {
    const { pictures } = values;
    const changes = { ...write(values), id: stored.id };
    if (!isUnsure.current && !havePicturesChanged(pictures, stored)) return updateFoodJournal(changes);
    isUnsure.current = true;
    const saved = await updateFoodJournal({ ...changes, pictures: placePictures(pictures) });
    isUnsure.current = false;
    logClientEvent('food-journal-updated', { numberOfPictures: pictures.length });
    return saved;
  };

  return async () => {
    // The loader needs a moment to cover the button.
    if (isSaving.current) return;
    isSaving.current = true;
    openLoader({ message: I18n.t('progressPictures.loadingMessage') });
    try {
      const values = form.getValues();
      const saved = await (entry ? update(values, entry) : create(values));
      await sendPictures(
        'foodJournal',
        saved.pictures.flatMap(({ picturePosition, picture }) => {
          const file = values.pictures.at(picturePosition);
          return file && !file.pictureId && picture.id ? { file, recordId: saved.id, userUploadId: picture.id } : [];
        }),
      );
      // She can send the loader away and write on: that is still hers to save.
      if (JSON.stringify(form.getValues()) === JSON.stringify(values)) leave();
    } catch {
      openToast({ toastProps: { type: 'error', message: I18n.t('app.fetchError') }, toastDuration: 5000 });
    } finally {
      isSaving.current = false;
      closeLoader();
    }
  };
}
