import colors from '@/components/theme/colors';
import type { ListedProgram, ProgramVariation } from '@/features/programs/programRecords';

/** A programme from any of the places that can name one. */
export type RecommendedProgram = Pick<
  ProgramVariation,
  'id' | 'level' | 'minDays' | 'maxDays' | 'minDuration' | 'maxDuration' | 'translations' | 'author'
> &
  Partial<Pick<ProgramVariation, 'equipments'> & Pick<ListedProgram, 'programVariationGroup'>>;

/** A programme that was fetched by its id has its equipment only as one of its own variations. */
export const getEquipments = ({ id, equipments, programVariationGroup }: RecommendedProgram) =>
  equipments ?? programVariationGroup?.programs.find((variation) => variation.id === id)?.equipments;

/** The colour of who leads it, else that of its level. */
export function getProgramColor({ author, level }: Pick<RecommendedProgram, 'author' | 'level'>): string {
  if (author?.primaryColor) return author.primaryColor;
  if (level === 3) return colors.red;
  return level === 2 ? colors.v2.orange : '#05AFF2';
}
