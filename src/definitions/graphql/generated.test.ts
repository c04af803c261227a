import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { buildSchema, parse, validate } from 'graphql';
import * as generated from './generated';

const schema = buildSchema(readFileSync(join(__dirname, 'schema.graphql'), 'utf8'));
const documents = Object.entries(generated).filter(([name]) => name.endsWith('Document')) as [string, string][];

it('gives every operation a complete text that the backend accepts', () => {
  expect(documents).not.toEqual([]);
  const refused = documents.filter(([, text]) => validate(schema, parse(text)).length > 0);
  expect(refused).toEqual([]);
});

it('keeps the heading on the second line, where error reports look for the name', () => {
  expect(generated.StatsDocument.split('\n')[1]).toBe('query Stats($startDate: DateTime, $endDate: DateTime) {');
});

it('keeps the operation name in the key, though exports begin with a capital', () => {
  expect(generated.useGetMuscleGroupsTrainedQuery.getKey()).toEqual(['getMuscleGroupsTrained']);
});

it('names the members of the enumerations after their values', () => {
  expect(generated.SupportedPlatforms.Ios).toBe('IOS');
  expect(generated.UserUploadStatuses.LocalFileAvailable).toBe('LOCAL_FILE_AVAILABLE');
  expect(generated.Food_Form_Enum.CapsuleTablet).toBe('capsule_tablet');
  expect(generated.ExerciseSoundTypes.AudioCue).toBe('AudioCue');
  expect(generated.WorkoutOrderProperties.NumberOfTimesDone).toBe('numberOfTimesDone');
});
