import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useGetHomepageWorkoutsQuery } from '../../definitions/graphql/generated';
import { keyValueStorage } from '../../platform/keyValueStorage';
import { useProfileStore } from '../../store/modules/userProfile';
import { captureException, logEvent } from '../../utils/analytics';
import type { ProgramWeek, WeekHistory } from './program/activeProgression';
import { getWeekKey, retrieveRestDays, saveRestDays } from './program/restDays';
import {
  arrangeByPattern,
  buildDays,
  markCurrentDay,
  readArrangement,
  writeArrangement,
  type CustomWeekItem,
  type WeekWorkout,
} from './program/weekDays';

export type { CustomWeekItem };

/** The current week of the programme as seven days, in the member's own order. */
export interface CustomWeek {
  /** True until the days of the current week are built. */
  loading: boolean;
  weekItems: CustomWeekItem[] | null;
  completedRestDays: number | null;
  /** The first day that is not done; -1 when every day is. */
  currentItemIndex: number | null;
  /** Not rounded. */
  weekCompletionPercentage: number;
  /** Keeps the order of these days, or of the present ones, on the device. */
  saveWeek: (days?: CustomWeekItem[]) => Promise<void>;
  /** Closes the first open rest day, whichever was pressed. */
  completeRestDay: () => Promise<void>;
  refreshWeek: () => Promise<void>;
}

interface WeekInputs {
  currentWeek: ProgramWeek | null;
  workoutsDoneThisWeek?: WeekHistory;
  checkCompletion: () => Promise<void>;
  isWeekItemCompleted: (item: { workoutId: string; itemPositionInWeek: number }) => boolean;
}

interface BuiltWeek {
  /** Whose days of which week. */
  key: string;
  days: CustomWeekItem[];
  completedRestDays: number;
}

const NO_WORKOUTS: WeekWorkout[] = [];
const reportFailure = (error: unknown) => captureException(error, 'custom-week');

/** For the programme progression, which offers the week to everybody else. */
export function useCustomWeek({ currentWeek, workoutsDoneThisWeek, checkCompletion, isWeekItemCompleted }: WeekInputs) {
  const userId = useProfileStore(({ id }) => id) ?? '';
  const items = currentWeek?.programWeek.items ?? [];
  const weekId = currentWeek?.programWeek.id ?? '';
  const weekKey = getWeekKey(userId, weekId);

  const ids = items.flatMap(({ workout }) => workout?.id ?? []);
  const workoutsQuery = useGetHomepageWorkoutsQuery({ filters: { ids } }, { enabled: ids.length > 0 });
  const workouts = ids.length > 0 ? workoutsQuery.data?.workouts.data : NO_WORKOUTS;

  const [built, setBuilt] = useState<BuiltWeek>();
  const week = currentWeek && built?.key === weekKey ? built : null;
  const latestRefresh = useRef(0);

  async function refreshWeek() {
    if (!workouts) return;
    const refresh = ++latestRefresh.current;
    const completedRestDays = await retrieveRestDays(userId, weekId);
    const arrangement = readArrangement(await keyValueStorage.getItem(weekKey));
    if (refresh !== latestRefresh.current) return;
    const facts = { items, workouts, completedRestDays, isWeekItemCompleted };
    const days = arrangement
      ? buildDays(arrangement, facts)
      : markCurrentDay(buildDays(arrangeByPattern(items), facts));
    setBuilt({ key: weekKey, days, completedRestDays });
  }

  const refresh = useEffectEvent(() => refreshWeek().catch(reportFailure));
  useEffect(() => {
    if (currentWeek && workoutsDoneThisWeek && workouts) void refresh();
  }, [currentWeek, workoutsDoneThisWeek, workouts]);

  async function saveWeek(days?: CustomWeekItem[]) {
    if (!week) return;
    await keyValueStorage.setItem(weekKey, writeArrangement(days ?? week.days));
    if (days) setBuilt({ ...week, days });
    void logEvent('week_planner_save_week');
  }

  async function completeRestDay() {
    const restDays = week?.days.filter(({ type }) => type === 'restday') ?? [];
    // One more would be counted for the week, which then never comes out at seven.
    if (!week || week.completedRestDays >= restDays.length) return;
    const completedRestDays = week.completedRestDays + 1;
    const closed = restDays.find(({ done }) => !done);
    const days = week.days.map((day) => (day === closed ? { ...day, done: true } : day));
    setBuilt({ ...week, days, completedRestDays });
    await saveRestDays(userId, weekId, completedRestDays);
    void logEvent('homepage_complete_rest_day');
    checkCompletion().catch(reportFailure);
  }

  const daysDone = week?.days.filter(({ done }) => done).length ?? 0;
  const customWeek: CustomWeek = {
    loading: !week,
    weekItems: week?.days ?? null,
    completedRestDays: week?.completedRestDays ?? null,
    currentItemIndex: week?.days.findIndex(({ done }) => !done) ?? null,
    weekCompletionPercentage: week?.days.length ? (100 * daysDone) / week.days.length : 0,
    saveWeek,
    completeRestDay,
    refreshWeek,
  };
  return { customWeek, workoutsQuery };
}
