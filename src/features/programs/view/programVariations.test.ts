import type { ProgramVariation } from '../programRecords';
import { getRangeLabel } from '../rangeLabels';
import { buildProgramVariations, findFirstShown, getDaysLabel } from './programVariations';

const group = (...days: (number | null)[]) => ({
  programVariationGroup: {
    programs: days.map((maxDays, index) => ({ id: `p${index}`, maxDays }) as ProgramVariation),
  },
});
const idsOf = (variations: ProgramVariation[]) => variations.map(({ id }) => id).join(' ');

test('offers one version for each number of days: of two the preferred one, else the first received', () => {
  expect(idsOf(buildProgramVariations(group(4, 3, 4, null)))).toBe('p1 p0');
  expect(idsOf(buildProgramVariations(group(4, 3, 4, null), [undefined, 'p2', 'p0']))).toBe('p1 p2');
  expect(buildProgramVariations({ programVariationGroup: null })).toEqual([]);
});

test('opens on the version that she follows, then on the one asked for', () => {
  const variations = buildProgramVariations(group(5, 4, 3));
  expect(findFirstShown(variations, { activeProgramId: 'p1', programId: 'p0' }).id).toBe('p1');
  expect(findFirstShown(variations, { activeProgramId: 'other', programId: 'p0' }).id).toBe('p0');
  expect(findFirstShown(variations, { programId: 'other' }).id).toBe('p2');
});

test('says a range only where there is one', () => {
  expect([getDaysLabel({ minDays: 3, maxDays: 4 }), getDaysLabel({ minDays: 3, maxDays: 3 })]).toEqual([
    expect.stringMatching(/^3-4 /),
    expect.stringMatching(/^3 /),
  ]);
  const labels = [getRangeLabel(30, 45), getRangeLabel(20, 20, ' min'), getRangeLabel(0, 45), getRangeLabel(0, 0, ' min')];
  expect(labels).toEqual(['30-45', '20 min', '45', '-']);
});
