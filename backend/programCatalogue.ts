import { programs } from './content/programs';
import type { Program } from './content/types';
import { DAY } from './days';
import { notFound } from './graphql/errors';
import { weekId } from './library';
import type { Account, ChallengeSeason, Data } from './records';

/** The days of a challenge change at midnight in Taipei. */
const CHALLENGE_HOUR_UTC = 16;

/** A challenge with the dates of one season; its weeks and rest days have ids of this season alone. */
export type DatedChallenge = Program & { startDate: string; endDate: string };

const challenges = programs.filter(({ type }) => type === 'CHALLENGE');
const lasting = programs.filter(({ type }) => type !== 'CHALLENGE');

function datedChallenge({ challenge, startDate }: ChallengeSeason): DatedChallenge {
  const program = challenges.find(({ slug }) => slug === challenge);
  if (!program) throw notFound('challenge');
  const slug = `${challenge}-${startDate.slice(0, 10)}`;
  // The app closes every day a minute before the next one opens.
  const end = new Date(startDate).getTime() + program.weeks[0].length * DAY - 60 * 1000;
  return { ...program, slug, variationGroup: slug, startDate, endDate: new Date(end).toISOString() };
}

export const isDated = (program: Program): program is DatedChallenge => 'endDate' in program;

/** Every programme there is: the lasting ones, and each season of a challenge. */
const programsOf = (data: Data): Program[] => [...lasting, ...data.challengeSeasons.map(datedChallenge)];

type Asker = { data: Data; account: Pick<Account, 'email'> | null };

/** A personal programme exists only for the member it was written for. */
export const visiblePrograms = ({ data, account }: Asker): Program[] =>
  programsOf(data).filter(({ type, owner }) => type !== 'PERSONAL' || (account !== null && owner === account.email));

export function findProgram(asker: Asker, id: string): Program {
  const program = visiblePrograms(asker).find(({ slug }) => slug === id);
  if (!program) throw notFound('programme');
  return program;
}

export function findWeek(asker: Asker, id: string) {
  for (const program of visiblePrograms(asker)) {
    const index = program.weeks.findIndex((_, week) => weekId(program, week) === id);
    if (index >= 0) return { program, index };
  }
  throw notFound('programme week');
}

export type ChallengePhase = 'upcoming' | 'running' | 'lastDay';

/** Days from the beginning of the present challenge day to the first day of a season. */
const daysToStart = (phase: ChallengePhase, length: number) => ({ upcoming: 3, running: -2, lastDay: 1 - length })[phase];

/** The moment a challenge day began, counted from the present one. */
function dayStart(daysFromNow: number): string {
  const start = new Date();
  start.setUTCHours(CHALLENGE_HOUR_UTC, 0, 0, 0);
  if (start.getTime() > Date.now()) start.setTime(start.getTime() - DAY);
  return new Date(start.getTime() + daysFromNow * DAY).toISOString();
}

/** The first challenge runs; the others were some time ago. */
export const firstSeasons = (): ChallengeSeason[] =>
  challenges.map(({ slug }, index) => ({ challenge: slug, startDate: dayStart(index ? -75 * index : -2) })).reverse();

/** Puts a season on the calendar so that it is now in this phase. */
export function startSeason(data: Data, phase: ChallengePhase, challenge = challenges[0].slug): DatedChallenge {
  const program = challenges.find(({ slug }) => slug === challenge);
  if (!program) throw notFound('challenge');
  const startDate = dayStart(daysToStart(phase, program.weeks[0].length));
  const season = { challenge, startDate };
  const others = data.challengeSeasons.filter((other) => other.challenge !== challenge || other.startDate !== startDate);
  data.challengeSeasons = [...others, season];
  return datedChallenge(season);
}

/** The season that runs or comes next. When one is over the next challenge is announced. */
export function currentChallenge(data: Data): DatedChallenge | null {
  const latest = data.challengeSeasons.at(-1);
  if (data.challengesPaused || !latest) return null;
  const season = datedChallenge(latest);
  if (season.endDate > new Date().toISOString()) return season;
  const next = (challenges.findIndex(({ slug }) => slug === latest.challenge) + 1) % challenges.length;
  return startSeason(data, 'upcoming', challenges[next].slug);
}
