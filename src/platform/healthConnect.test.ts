import { type ReadRecordsOptions, readRecords } from 'react-native-health-connect';

import { healthConnect } from './healthConnect';

jest.mock('react-native-health-connect', () => ({ readRecords: jest.fn() }));

test('a week of records is read to its last page', async () => {
  const pages: Record<string, object> = {
    first: { records: [{ count: 1 }], pageToken: 'second' },
    second: { records: [{ count: 2 }], pageToken: '' },
  };
  jest.mocked(readRecords).mockImplementation((async (_: string, { pageToken = 'first' }: ReadRecordsOptions) =>
    pages[pageToken]) as never);
  const records = await healthConnect.read('Steps', { start: new Date(0), end: new Date(1) });
  expect(records.map(({ count }) => count)).toEqual([1, 2]);
});
