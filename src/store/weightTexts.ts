import { I18n } from '@/localisation/I18n';
import { toTenths } from '@/utils/numbers';
import { kilosToUserUnit } from '@/utils/units';
import { type UnitSystem, useSettingsStore } from './modules/userSettings';

/** "kg" or "lbs" */
export function getSetWeightUnit(unitSystem: UnitSystem): string {
  return I18n.t(unitSystem === 'imperial' ? 'global.units.lbs' : 'global.units.kg');
}

/** "44.1 lbs"; nothing without a weight. */
export function getFormatedSetWeight(kilos: number | null | undefined, unitSystem: UnitSystem): string {
  if (kilos == null) return '';
  return `${toTenths(kilosToUserUnit(kilos, unitSystem))} ${getSetWeightUnit(unitSystem)}`;
}

/**
 * Weights in the member's units, which change on the screen as she changes them. Sets go by `unitSystem`, her body by
 * `measurementUnits`.
 */
export function useWeightTexts(setting: 'unitSystem' | 'measurementUnits' = 'unitSystem') {
  const unitSystem = useSettingsStore((state) => state[setting]);
  return {
    /** For helpers that ask for it. */
    unitSystem,
    weightUnit: getSetWeightUnit(unitSystem),
    formatWeight: (kilos?: number | null) => getFormatedSetWeight(kilos, unitSystem),
  };
}
