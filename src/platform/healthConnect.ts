import { aggregateRecord, initialize, openHealthConnectSettings, readRecords, requestPermission } from 'react-native-health-connect';

type Mass = { inGrams: number };
type Energy = { inKilocalories: number };

/** What other apps wrote into the phone's health store. Times are ISO 8601 texts. */
export interface HealthRecords {
  Steps: { startTime: string; endTime: string; count: number };
  Nutrition: {
    startTime: string;
    endTime: string;
    energy?: Energy;
    totalCarbohydrate?: Mass;
    protein?: Mass;
    totalFat?: Mass;
  };
}
export type HealthRecordType = keyof HealthRecords;

/** A total is left out when the store has no record of it. */
export interface HealthTotals {
  Steps: { COUNT_TOTAL?: number };
  Nutrition: { ENERGY_TOTAL?: Energy; TOTAL_CARBOHYDRATE_TOTAL?: Mass; PROTEIN_TOTAL?: Mass; TOTAL_FAT_TOTAL?: Mass };
}

export interface TimeWindow {
  start: Date;
  end: Date;
}

export interface HealthConnect {
  /** False when the phone has no Health Connect. */
  initialize(): Promise<boolean>;
  /** Asks the member; true when the app may read all of these. */
  requestReadPermission(types: HealthRecordType[]): Promise<boolean>;
  /** The store's own sum, which counts a walk once that a phone and a watch have both recorded. */
  sum<Type extends HealthRecordType>(type: Type, window: TimeWindow): Promise<HealthTotals[Type]>;
  read<Type extends HealthRecordType>(type: Type, window: TimeWindow): Promise<HealthRecords[Type][]>;
  /** Where she allows an app to read. */
  openSettings(): void;
}

const between = ({ start, end }: TimeWindow) =>
  ({ operator: 'between', startTime: start.toISOString(), endTime: end.toISOString() }) as const;

export const healthConnect: HealthConnect = {
  initialize: () => initialize(),
  async requestReadPermission(types) {
    const granted = await requestPermission(types.map((recordType) => ({ accessType: 'read', recordType })));
    return types.every((type) =>
      granted.some(({ accessType, recordType }) => accessType === 'read' && recordType === type),
    );
  },
  async sum<Type extends HealthRecordType>(recordType: Type, window: TimeWindow) {
    const totals = await aggregateRecord({ recordType, timeRangeFilter: between(window) });
    // The library makes zeros of nothing; only the list of apps that wrote something tells them from a real 0.
    return (totals.dataOrigins.length > 0 ? totals : {}) as HealthTotals[Type];
  },

  async read<Type extends HealthRecordType>(type: Type, window: TimeWindow) {
    const all: HealthRecords[Type][] = [];
    let pageToken: string | undefined;
    // Some phones write a record a minute: a week of them is more than one page.
    do {
      const page = await readRecords(type, {
        timeRangeFilter: between(window),
        pageSize: 5000,
        ...(pageToken && { pageToken }),
      });
      all.push(...(page.records as unknown as HealthRecords[Type][]));
      pageToken = page.pageToken;
    } while (pageToken);
    return all;
  },
  openSettings: () => openHealthConnectSettings(),
};
