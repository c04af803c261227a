import { I18n } from '@/localisation/I18n';
import { testExercise } from '../../session/testWorkouts';
import type { FullWorkout } from '../../workoutSession';
import { getBodyFocus, listEquipment, listMuscleGroups, listPlayedExercises } from './workoutNeeds';

const exercise = (id: string, equipment: string[], muscle: string) => ({
  ...testExercise(id),
  equipments: equipment.map((id) => ({ equipment: { id, translations: { name: id }, image: null } })),
  mainMuscleGroup: { slug: muscle, translations: { name: muscle } },
});
const slots = [exercise('squat', ['dumbbells'], 'quads'), exercise('row', ['dumbbells', 'mat', 'unknown'], 'back')];
const workout = {
  circuits: [{ circuit: { circuitExercises: slots.map((slot) => ({ id: `slot.${slot.id}`, exercise: slot })) } }],
} as unknown as FullWorkout;
const catalogue = ['mat', 'dumbbells', 'kettlebell'].map((id) => ({ id, translations: { name: id }, image: null }));

const needs = (alternatives: Parameters<typeof listPlayedExercises>[1]) => {
  const played = listPlayedExercises(workout, alternatives);
  return {
    equipment: listEquipment(played, catalogue).map(({ name }) => name),
    muscles: listMuscleGroups(played, 'mainMuscleGroup').map(({ slug }) => slug),
  };
};

test('each piece and muscle is listed once, in the order of the workout; a swap brings its own', () => {
  expect(needs({})).toEqual({ equipment: ['dumbbells', 'mat'], muscles: ['quads', 'back'] });
  expect(needs({ 'slot.row': exercise('swing', ['kettlebell'], 'quads') })).toEqual({
    equipment: ['dumbbells', 'kettlebell'],
    muscles: ['quads'],
  });
});

test('a workout without a focus tells its areas', () => {
  const targetedAreas = ['Legs', 'Core'].map((title) => ({ targetedArea: { slug: title, translations: { title } } }));
  const focusOf = (bodyFocus: string) => getBodyFocus({ translations: { bodyFocus, title: '', description: '' }, targetedAreas });
  I18n.locale = 'en-US';
  expect([focusOf(''), focusOf('Glutes')]).toEqual(['Legs, Core', 'Glutes']);
  I18n.locale = 'zh-TW';
  expect(focusOf('')).toBe('Legs、Core');
});
