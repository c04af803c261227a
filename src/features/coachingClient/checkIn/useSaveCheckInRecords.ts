import { uploadSurveyPicture } from '../../../api/Images';
import { getCoachingClientMetrics } from '../../../api/coachingClientDashboard';
import { createCoachingDailySurvey, getDailySurvey, updateCoachingDailySurvey } from '../../../api/daily-check-in';
import { useSendPictures } from '../../../components/pictures/useSendPictures';
import { keepWaitingPictures } from '../../../components/pictures/waitingPictures';
import { convertToUTC } from '../../../utils/date';
import { createMeasurementHistory, updateMeasurementHistory } from '../../measurementTracker/measurementEntries';
import { measurementPoses } from '../../measurementTracker/measurementPoses';
import { useSendMeasurementPictures } from '../../measurementTracker/useSendMeasurementPictures';
import { isAnyMeasurementFieldFilled, type DayRecords } from './checkInForm';
import {
  getUploadOf,
  toChangedMeasurementPictures,
  toMeasurement,
  toNewMeasurementPictures,
  toSurvey,
  toSurveyPictures,
  type Entered,
} from './checkInRecords';
import { rememberPicture } from './picturesOnTheirWay';
import { useCheckInAnalytics } from './useCheckInAnalytics';

/** An earlier save may have stored a part, or all of it while its answer was lost: that part mustn't be created again. */
async function findStored(date: Date, known: DayRecords): Promise<DayRecords> {
  if (known.measurement && known.dailySurvey) return known;
  const day = convertToUTC(date);
  const [{ findCoachingClientDailySurvey: dailySurvey }, { coachingClientMetric }] = await Promise.all([
    getDailySurvey(day),
    getCoachingClientMetrics({ date: day }),
  ]);
  return { dailySurvey, measurement: coachingClientMetric?.measurementHistory };
}

/** Writes the day's measurement, then its survey; the new pictures follow in the background. */
export function useSaveCheckInRecords(date: Date, known: DayRecords) {
  const sendMeasurementPictures = useSendMeasurementPictures();
  const sendSurveyPictures = useSendPictures({ upload: uploadSurveyPicture });
  const { logCheckInCreatedEvent, logCheckInUpdatedEvent } = useCheckInAnalytics();

  async function saveMeasurement(entered: Entered, stored: DayRecords['measurement']) {
    const fields = toMeasurement(entered, stored);
    const files = measurementPoses.map((pose) => entered.values.measurementPictures[pose]);
    if (!stored) {
      const input = { ...fields, date: convertToUTC(date), pictures: toNewMeasurementPictures(entered) };
      const { createMeasurementHistory: created } = await createMeasurementHistory(input);
      return { saved: created, newFiles: files };
    }
    const pictures = toChangedMeasurementPictures(entered, stored);
    const { updateMeasurementHistory: updated } = await updateMeasurementHistory({
      ...fields,
      measurementHistoryId: stored.id,
      pictures,
    });
    const isChanged = (position: number) => pictures.some(({ measurementPosition }) => measurementPosition === position);
    return { saved: updated, newFiles: files.map((file, position) => (isChanged(position) ? file : null)) };
  }

  async function saveSurvey(entered: Entered, stored: DayRecords['dailySurvey']) {
    const input = { ...toSurvey(entered, date), pictures: toSurveyPictures(entered, stored) };
    if (stored) {
      const { updateCoachingClientDailySurvey } = await updateCoachingDailySurvey({ ...input, id: stored.id });
      logCheckInUpdatedEvent();
      return updateCoachingClientDailySurvey;
    }
    const { createCoachingClientDailySurvey } = await createCoachingDailySurvey(input);
    logCheckInCreatedEvent();
    return createCoachingClientDailySurvey;
  }

  return async (entered: Entered): Promise<void> => {
    const stored = await findStored(date, known);

    if (isAnyMeasurementFieldFilled(entered.values)) {
      const { saved, newFiles } = await saveMeasurement(entered, stored.measurement);
      for (const { measurementPosition, picture } of saved.pictures) {
        const file = newFiles[measurementPosition];
        if (file) rememberPicture(picture.id, file.path);
      }
      sendMeasurementPictures(saved, newFiles);
    }

    const { pictures } = entered.values;
    const saved = await saveSurvey(entered, stored.dailySurvey);
    keepWaitingPictures(saved.id, (saved.pictures ?? []).flatMap(({ upload }) => upload?.id ?? []));
    const waiting = (saved.pictures ?? []).flatMap(({ position, upload }) => {
      const file = pictures[position];
      return file && upload && !getUploadOf(file, stored.dailySurvey) ? { file, recordId: saved.id, userUploadId: upload.id } : [];
    });
    for (const { file, userUploadId } of waiting) rememberPicture(userUploadId, file.path);
    void sendSurveyPictures(waiting);
  };
}
