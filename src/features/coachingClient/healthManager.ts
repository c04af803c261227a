import type { HealthValueKey, HealthValues } from './healthValues';

/** By local calendar day, "2024-03-05"; only days of which the store knows something. */
export type WeekOfHealthValues = Record<string, HealthValues>;

/**
 * Reads steps and nutrition from the phone's health store; writes nothing there. What the store has no record of is
 * left out, and so is what can't be read, as after she has withdrawn the permission.
 */
export interface HealthManager {
  /** Asks for access; fails when the store or the member refuses. */
  init(): Promise<void>;
  getValuesForDate(keys: readonly HealthValueKey[], date: Date): Promise<HealthValues>;
  /** Monday to Sunday of the date's week. */
  getValuesForWeek(keys: readonly HealthValueKey[], date: Date): Promise<WeekOfHealthValues>;
}

// The platform's name stands in the bundle as it is built, so that each gets its own reader only.
export const healthManager: HealthManager =
  process.env.EXPO_OS === 'ios'
    ? (require('./appleHealthManager') as typeof import('./appleHealthManager')).appleHealthManager
    : (require('./healthConnectManager') as typeof import('./healthConnectManager')).healthConnectManager;
