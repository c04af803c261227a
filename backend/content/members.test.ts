import { join } from 'node:path';

import { MediaLibrary } from '../mediaLibrary';
import { accounts } from './accounts';
import { exercises } from './exercises';

const media = new MediaLibrary(join(__dirname, '..', 'media'));
const coachings = accounts.flatMap(({ coaching }) => coaching ?? []);
const meals = coachings.flatMap(({ journal }) => journal);
const notes = coachings.flatMap((coaching) => coaching.notes);

test('the pictures, films and exercises that members show exist', () => {
  const pictures = [
    ...accounts.flatMap(({ portrait, progressPictures = [], collages = [], measurements = [] }) => [
      portrait,
      ...progressPictures.map(({ image }) => image),
      ...collages.flatMap(({ images }) => images),
      ...measurements.flatMap((measurement) => measurement.pictures ?? []),
    ]),
    ...meals.flatMap((meal) => [...meal.pictures, ...(meal.coachPictures ?? [])]),
    ...notes.flatMap((note) => note.pictures ?? []),
    ...coachings.flatMap(({ checkIns }) => checkIns.flatMap((checkIn) => checkIn.pictures ?? [])),
  ].filter((slug) => slug != null);
  const films = [...notes.flatMap(({ film }) => film ?? []), ...accounts.flatMap(({ coachDetails }) => coachDetails?.video ?? [])];
  const tasks = notes.flatMap((note) => note.tasks);

  expect(pictures.filter((slug) => !media.find(slug, 'Image'))).toEqual([]);
  expect(films.filter((slug) => !media.find(slug, 'Video'))).toEqual([]);
  expect(tasks.filter(({ exercise }) => !exercises.some(({ slug }) => slug === exercise))).toEqual([]);
  const answered = tasks.filter(({ sent }) => sent).map(({ exercise }) => `exercise-${exercise}`);
  expect(answered.filter((slug) => !media.find(slug, 'Video'))).toEqual([]);
});
