import { getUserHealthMetrics } from '../../../api/coachingClientDashboard';
import { useProfileStore } from '../../../store/modules/userProfile';
import { now } from '../../../utils/clock';
import { convertToUTC } from '../../../utils/date';
import { toDayKey } from '../healthWindows';
import { useCoachingClient } from '../useCoachingClient';

/** Asks for today's water unless it is known: a total that begins at 0 or with yesterday's would erase what she drank. */
export async function learnTodaysWater(): Promise<void> {
  const date = new Date(now());
  const day = toDayKey(date);
  const isKnown = () => useCoachingClient.getState().day === day;
  if (isKnown()) return;
  const userId = useProfileStore.getState().id ?? '';
  const { userHealthMetrics } = await getUserHealthMetrics({ date: convertToUTC(date), userId });
  // A load may have been faster, and she may have drunk since.
  if (!isKnown()) useCoachingClient.getState().setKnownWater(day, userHealthMetrics?.water ?? 0);
}
