interface DoneWorkout {
  createdAt: string;
  /** In seconds. */
  duration: number;
}

const LOWEST_TOP = 40;

/** What the weekly graph shows. Days count from Sunday, as `Date` counts them. */
export function getWeekFigures(workouts: DoneWorkout[]) {
  const durationPerDay = Array.from({ length: 7 }, () => 0);
  for (const { createdAt, duration } of workouts) durationPerDay[new Date(createdAt).getDay()] += duration / 60;
  const longest = Math.max(LOWEST_TOP, ...durationPerDay.map(Math.floor));
  return {
    durationPerDay,
    /** The next ten above the longest day: no bar touches the top. */
    maximumYAxisUnit: Math.round((longest + 5) / 10) * 10,
    avgDuration: getAverageMinutes(workouts),
  };
}

/** Whole minutes a workout; NaN without any. */
export const getAverageMinutes = (workouts: Pick<DoneWorkout, 'duration'>[]) =>
  Math.round(workouts.reduce((sum, { duration }) => sum + duration / 60, 0) / workouts.length);
