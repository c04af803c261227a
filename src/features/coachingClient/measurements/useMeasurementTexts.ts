import type { MeasurementHistory } from '@/features/measurementTracker/measurementEntries';
import { I18n } from '@/localisation/I18n';
import { useWeightTexts } from '@/store/weightTexts';
import { kilosToUserUnit } from '@/utils/units';

/** An entry's values with one decimal and their units; "--" for none. */
export function useMeasurementTexts({ weight, waistline }: Pick<MeasurementHistory, 'weight' | 'waistline'>) {
  const { unitSystem, weightUnit } = useWeightTexts('measurementUnits');
  return {
    weightWithUnit: weight ? `${kilosToUserUnit(weight, unitSystem).toFixed(1)} ${weightUnit}` : '--',
    waistlineWithUnit: waistline ? `${waistline.toFixed(1)} ${I18n.t('global.units.cm')}` : '--',
  };
}
