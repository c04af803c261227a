import { I18n } from '../../../localisation/I18n';
import { localizedFormat } from '../../../utils/date';

const levels = {
  '-2': { emoji: '😵', name: 'tooHard' },
  '-1': { emoji: '😓', name: 'hard' },
  '0': { emoji: '🥳', name: 'justRight' },
  '1': { emoji: '😌', name: 'easy' },
  '2': { emoji: '🥱', name: 'tooEasy' },
} as const;

export type ExertionLevel = keyof typeof levels;

/** From too hard to too easy. */
export const EXERTION_LEVELS = [-2, -1, 0, 1, 2] as const;

export function getExertionTitle(level: number): string {
  const { name } = levels[String(level) as ExertionLevel] ?? {};
  return name ? I18n.t(`workoutSurvey.ratings.${name}`) : '';
}

/** Each level with the end of the sentence that tells of an earlier rating. */
export const exertionRatingsMap = (date: string) =>
  Object.fromEntries(
    Object.entries(levels).map(([level, { emoji, name }]) => [
      level,
      { emoji, title: I18n.t(`workoutSurvey.ratings.${name}`), label: I18n.t(`workoutSurvey.labels.${name}`, { date }) },
    ]),
  ) as Record<ExertionLevel, { emoji: string; title: string; label: string }>;

interface LastSurvey {
  createdAt: string;
  exertionRating?: number | null;
}

/** What an overview tells of her last rating. Show it only when there is one. */
export function useLastWorkoutSurvey({ createdAt, exertionRating }: LastSurvey) {
  const date = localizedFormat(createdAt, 'PPP');
  return { ...exertionRatingsMap(date)[String(exertionRating) as ExertionLevel], date };
}
