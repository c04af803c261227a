import { BloatingValue } from '@/definitions/graphql/generated';
import { I18n } from '@/localisation/I18n';
import type { RatingDrawingName } from './RatingDrawing';

// Their texts are looked up when they are read: the language is known only after start-up.

interface Rating {
  value: number;
  text: string;
  icon: RatingDrawingName;
}

/** How closely she kept to her plan, the best first. */
export const dietRatings = [
  { value: 3, get label() { return I18n.t('coachingClient.checkIn.dietRatings.good'); } },
  { value: 2, get label() { return I18n.t('coachingClient.checkIn.dietRatings.ok'); } },
  { value: 1, get label() { return I18n.t('coachingClient.checkIn.dietRatings.bad'); } },
];

/** 0 is a real answer. */
export const hungerRatings: Rating[] = [
  { value: -2, icon: 'emptyBowl', get text() { return I18n.t('coachingClient.checkIn.hungerRatings.starving'); } },
  { value: -1, icon: 'lowBowl', get text() { return I18n.t('coachingClient.checkIn.hungerRatings.hungry'); } },
  { value: 0, icon: 'goodBowl', get text() { return I18n.t('coachingClient.checkIn.hungerRatings.content'); } },
  { value: 1, icon: 'fullBowl', get text() { return I18n.t('coachingClient.checkIn.hungerRatings.full'); } },
  { value: 2, icon: 'heapedBowl', get text() { return I18n.t('coachingClient.checkIn.hungerRatings.tooFull'); } },
];

/** Her mood: a higher value is a better one. */
export const stressRatings: Rating[] = [
  { value: 1, icon: 'badMood', get text() { return I18n.t('coachingClient.checkIn.stressRatings.bad'); } },
  { value: 2, icon: 'lowMood', get text() { return I18n.t('coachingClient.checkIn.stressRatings.notGood'); } },
  { value: 3, icon: 'calmMood', get text() { return I18n.t('coachingClient.checkIn.stressRatings.ok'); } },
  { value: 4, icon: 'goodMood', get text() { return I18n.t('coachingClient.checkIn.stressRatings.good'); } },
  { value: 5, icon: 'greatMood', get text() { return I18n.t('coachingClient.checkIn.stressRatings.great'); } },
];

/** Her energy after waking. */
export const sleepRatings: Rating[] = [
  { value: 1, icon: 'lowBattery', get text() { return I18n.t('coachingClient.checkIn.sleepRatings.tired'); } },
  { value: 2, icon: 'halfBattery', get text() { return I18n.t('coachingClient.checkIn.sleepRatings.okay'); } },
  { value: 3, icon: 'fullBattery', get text() { return I18n.t('coachingClient.checkIn.sleepRatings.energized'); } },
];

/** The meals after which she felt bloated. */
export const bloatingOptions = [
  { value: BloatingValue.Breakfast, get label() { return I18n.t('coachingClient.checkIn.bloatingOptions.breakfast'); } },
  { value: BloatingValue.Lunch, get label() { return I18n.t('coachingClient.checkIn.bloatingOptions.lunch'); } },
  { value: BloatingValue.Dinner, get label() { return I18n.t('coachingClient.checkIn.bloatingOptions.dinner'); } },
];

const isOneOf = (scale: { value: number }[]) => (value: unknown) => scale.some((rating) => rating.value === value);

export const isDietRating = isOneOf(dietRatings);
export const isHungerRating = isOneOf(hungerRatings);
export const isSleepRating = isOneOf(sleepRatings);
export const isStressRating = isOneOf(stressRatings);
