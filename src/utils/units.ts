const POUNDS_PER_KILO = 2.2046;

/** Weights are stored in kilograms. The functions in this file don't round. */
export const kilosToPounds = (kilos: number) => kilos * POUNDS_PER_KILO;
export const poundsToKilos = (pounds: number) => pounds / POUNDS_PER_KILO;

type UnitSystem = 'metric' | 'imperial';

export const kilosToUserUnit = (kilos: number, unitSystem?: UnitSystem) =>
  unitSystem === 'imperial' ? kilosToPounds(kilos) : kilos;

export const userUnitToKilos = (value: number, unitSystem?: UnitSystem) =>
  unitSystem === 'imperial' ? poundsToKilos(value) : value;
