import type { GetProgramsQuery } from '@/definitions/graphql/generated';

/** A programme as the list gets it, with the group of its variations. */
export type ListedProgram = GetProgramsQuery['programs']['data'][number];

/** One of the versions of a programme that differ in days a week. */
export type ProgramVariation = NonNullable<ListedProgram['programVariationGroup']>['programs'][number];
