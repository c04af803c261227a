import { I18n } from '../localisation/I18n';
import { roundToOneDecimal } from '../utils/numbers';
import { kilosToUserUnit } from '../utils/units';
import { useSettingsStore } from './modules/userSettings';

/** "kg" or "lbs". Sets go by `unitSystem`, the member's body by `measurementUnits`. */
export function getSetWeightUnit(setting: 'unitSystem' | 'measurementUnits' = 'unitSystem'): string {
  return I18n.t(useSettingsStore.getState()[setting] === 'imperial' ? 'global.units.lbs' : 'global.units.kg');
}

/** "44.1 lbs"; nothing without a weight. */
export function getFormatedSetWeight(kilos?: number | null): string {
  if (kilos == null) return '';
  const weight = kilosToUserUnit(kilos, useSettingsStore.getState().unitSystem);
  return `${roundToOneDecimal(weight)} ${getSetWeightUnit()}`;
}
