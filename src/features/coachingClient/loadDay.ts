import { syncHealthDataWithDatabase } from '../../api/coachingClientDashboard';
import { findLatestPublishedCoachingNoteSummary } from '../../api/coaching-notes';
import { getDailySurvey } from '../../api/daily-check-in';
import { currentSession } from '../../api/memberSession';
import { useSettingsStore } from '../../store/modules/userSettings';
import { now } from '../../utils/clock';
import { convertToUTC } from '../../utils/date';
import { type DataType, fetchCoachingClientDataFromServer, fetchHealthDataForDate } from './healthData';
import { excludeFromRecord, healthMetrics } from './healthValues';
import { useCoachingClient } from './useCoachingClient';

/** Fills the client's day from the backend, then from her phone, whose values go back to the backend if asked. */
export async function loadDay(dataType: DataType, shouldSynchronize: boolean): Promise<void> {
  const client = useCoachingClient.getState();
  const { isHealthAppConnected } = useSettingsStore.getState();
  const date = new Date(now());
  const session = currentSession();

  const server = await fetchCoachingClientDataFromServer(date, dataType);
  const { findCoachingClientDailySurvey: survey } = await getDailySurvey(convertToUTC(date));
  const { latestPublishedCoachingNote: note } = await findLatestPublishedCoachingNoteSummary();

  // She has signed out meanwhile.
  if (!session.isCurrent) return;

  const { goals, metrics, measurementHistory, foodJournals } = server;
  // A goal that the coach took away comes as null.
  if (goals) client.setGoals(Object.fromEntries(healthMetrics.map((name) => [name, goals[name] ?? 0])));
  if (measurementHistory !== undefined) client.setMeasurement(measurementHistory);
  if (foodJournals) client.setFoodJournals(foodJournals);
  if (note) client.setLatestPublishedCoachingNote(note);
  client.setMetrics({ water: metrics?.water ?? 0 });

  const isStepsManually = survey?.isStepsManually ?? false;
  client.setStepsManually(isStepsManually);
  if (isStepsManually) client.setMetrics({ steps: metrics?.steps ?? 0 });

  if (!isHealthAppConnected) return;
  const ofPhone = await fetchHealthDataForDate(date);
  if (!session.isCurrent) return;
  const values = isStepsManually ? excludeFromRecord(ofPhone, ['steps']) : ofPhone;
  client.setMetrics(values);
  // Nobody waits for it: the next return to the app sends the day again.
  if (shouldSynchronize) syncHealthDataWithDatabase([{ date, ...values }]).catch(() => undefined);
}
