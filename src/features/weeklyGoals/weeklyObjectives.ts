import { useEffect, useState } from 'react';

import { useProgression } from '@/features/progression/useProgression';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { forgetCelebration } from './celebration';

const WORKOUTS_KEY = 'workoutPerWeekObjective';
const MINUTES_KEY = 'activeTimePerWeekObjective';

/** What she has set, else what her programme asks for; nothing while it is being read. */
function useObjective(key: string, fromProgram?: number) {
  const [own, setOwn] = useState<number | null>();
  useEffect(() => {
    let isShown = true;
    keyValueStorage.getItem(key).then(
      (text) => isShown && setOwn(text === null ? null : Number.parseInt(text, 10)),
      () => undefined,
    );
    return () => {
      isShown = false;
    };
  }, [key]);

  const saveNewObjective = async (objective: number) => {
    await keyValueStorage.setItem(key, String(objective));
    // A new objective that is met this week is celebrated again.
    await forgetCelebration();
    setOwn(objective);
  };
  return { objective: own === null ? fromProgram : own, saveNewObjective };
}

export function useWorkoutPerWeek() {
  const { currentProgram } = useProgression();
  const { objective, saveNewObjective } = useObjective(WORKOUTS_KEY, currentProgram?.minDays);
  return { workoutsPerWeekObjective: objective, saveNewObjective };
}

export function useActiveTimePerWeek() {
  const { currentProgram } = useProgression();
  const fromProgram = currentProgram ? (currentProgram.minDays > 3 ? 90 : 60) : undefined;
  const { objective, saveNewObjective } = useObjective(MINUTES_KEY, fromProgram);
  return { activeTimePerWeekObjective: objective, saveNewObjective };
}

/** They are this member's alone. */
export const forgetWeeklyObjectives = () =>
  Promise.all([keyValueStorage.removeItem(WORKOUTS_KEY), keyValueStorage.removeItem(MINUTES_KEY), forgetCelebration()]);
