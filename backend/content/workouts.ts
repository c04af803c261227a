import type { Workout, WorkoutList } from './types';
import { challenge } from './workouts/challenge';
import { everyShape } from './workouts/everyShape';
import { followAlong } from './workouts/followAlong';
import { inPrograms } from './workouts/inPrograms';
import { lessons } from './workouts/lessons';
import { madeToMeasure } from './workouts/madeToMeasure';
import { onTheirOwn } from './workouts/onTheirOwn';
import { programDays } from './workouts/programDays';
import { strength } from './workouts/strength';
import { warmups } from './workouts/warmups';

export const workouts: Workout[] = [...warmups, ...onTheirOwn, ...everyShape, ...strength, ...followAlong, ...lessons, ...inPrograms, ...programDays, ...madeToMeasure, ...challenge];

/** The hand-picked rows of the explore tab. */
export const workoutLists: WorkoutList[] = [
  {
    slug: 'popular-this-week',
    workouts: ['ten-minute-core', 'sofa-side', 'squat-to-sigh', 'sun-on-the-mat', 'disco-after-dinner', 'peach-season', 'strong-start', 'morning-flow', 'breath-between-meetings', 'kitchen-dance', 'glute-lab'],
  },
  {
    slug: 'bodyweight',
    workouts: ['lunch-break-legs', 'room-217', 'quiet-cardio', 'four-by-four', 'twenty-and-a-half', 'beat-the-clock', 'sweat-ladder', 'run-on-the-spot', 'pilates-standing'],
  },
  {
    slug: 'no-jumping-low-impact',
    workouts: ['quiet-cardio', 'stand-tall', 'core-then-coffee', 'strong-start', 'pilates-standing', 'plank-path', 'after-the-pram-walk', 'stairs-are-free'],
  },
  { slug: 'office-ladys-essentials', workouts: ['desk-reset', 'neck-and-shoulders', 'stand-tall', 'breath-between-meetings', 'back-from-work', 'lunch-break-legs', 'the-long-side', 'happy-hips'] },
  { slug: 'sweat-is-fats-crying', workouts: ['sweat-ladder', 'boxing-with-nobody', 'stairwell-sprints', 'beat-the-clock', 'kitchen-dance', 'skate-night', 'run-on-the-spot', 'ninety-seconds'] },
];
