import type { GetFullFollowAlongWorkoutByIdQuery } from '@/definitions/graphql/generated';

/** A class on video as its pages know it. */
export type FollowAlongWorkout = NonNullable<GetFullFollowAlongWorkoutByIdQuery['workout']>;
