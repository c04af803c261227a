import { I18n } from '@/localisation/I18n';
import { useWeightTexts } from '@/store/weightTexts';
import { toFixedTenths } from '@/utils/numbers';
import { kilosToUserUnit } from '@/utils/units';

/** "67.0 kg", "75.5 cm", or "--" for none. `follow` tells how the unit follows the figure. */
export function useMeasurementTexts(follow = (unit: string) => ` ${unit}`) {
  const { unitSystem, weightUnit } = useWeightTexts('measurementUnits');
  const write = (value: number, unit: string) => (value ? toFixedTenths(value) + follow(unit) : '--');
  return {
    formatWeight: (kilos: number | null) => write(kilosToUserUnit(kilos ?? 0, unitSystem), weightUnit),
    formatWaistline: (centimetres: number | null) => write(centimetres ?? 0, I18n.t('global.units.cm')),
  };
}
