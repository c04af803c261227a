import type { Workout, WorkoutList } from './types';
import { challenge } from './workouts/challenge';
import { everyShape } from './workouts/everyShape';
import { followAlong } from './workouts/followAlong';
import { inPrograms } from './workouts/inPrograms';
import { onTheirOwn } from './workouts/onTheirOwn';
import { warmups } from './workouts/warmups';

export const workouts: Workout[] = [...warmups, ...onTheirOwn, ...everyShape, ...followAlong, ...inPrograms, ...challenge];

/** The hand-picked rows of the explore tab. */
export const workoutLists: WorkoutList[] = [
  { slug: 'popular-this-week', workouts: ['ten-minute-core', 'strong-start', 'morning-flow', 'kitchen-dance', 'glute-lab', 'lunch-break-legs'] },
  { slug: 'bodyweight', workouts: ['lunch-break-legs', 'quiet-cardio', 'beat-the-clock', 'sweat-ladder', 'pilates-standing'] },
  { slug: 'no-jumping-low-impact', workouts: ['quiet-cardio', 'strong-start', 'pilates-standing', 'plank-path', 'first-steps-back', 'glute-lab'] },
  { slug: 'office-ladys-essentials', workouts: ['desk-reset', 'neck-and-shoulders', 'lunch-break-legs', 'happy-hips', 'pilates-standing'] },
  { slug: 'sweat-is-fats-crying', workouts: ['sweat-ladder', 'beat-the-clock', 'kitchen-dance', 'ten-minute-core', 'quiet-cardio'] },
];
