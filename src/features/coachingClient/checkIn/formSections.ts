import type { IconName } from '@/components/icons/shapes';
import { I18n } from '@/localisation/I18n';

/** Top to bottom, on the page and in its bar. Titles are in the language of the moment. */
export const formSections = [
  { key: 'measurement', icon: 'scale', get title() { return I18n.t('coachingClient.checkIn.sections.measurement'); } },
  { key: 'sleep', icon: 'moon', get title() { return I18n.t('coachingClient.checkIn.sections.sleep'); } },
  { key: 'diet', icon: 'cutlery', get title() { return I18n.t('coachingClient.checkIn.sections.diet'); } },
  { key: 'digestion', icon: 'stomach', get title() { return I18n.t('coachingClient.checkIn.sections.digestion'); } },
  { key: 'stress', icon: 'happy', get title() { return I18n.t('coachingClient.checkIn.sections.stress'); } },
  { key: 'water', icon: 'glass', get title() { return I18n.t('coachingClient.waterIntake.title'); } },
  { key: 'steps', icon: 'steps', get title() { return I18n.t('coachingClient.checkIn.sections.steps'); } },
  { key: 'notes', icon: 'edit', get title() { return I18n.t('coachingClient.checkIn.sections.notes'); } },
] as const satisfies { key: string; icon: IconName; title: string }[];

export type SectionKey = (typeof formSections)[number]['key'];

export const formSectionKeys: SectionKey[] = formSections.map(({ key }) => key);

/** As the narrow bar names a section. */
export function getShortTitle(key: string): string {
  if (key === 'measurement') return I18n.t('measurementTracker.weight');
  if (key === 'water') return I18n.t('coachingClient.waterIntake.water');
  return formSections.find((section) => section.key === key)?.title ?? '';
}
