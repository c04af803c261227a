/**
 * Draws the pictures and films of the seeded content into backend/media.
 * Run by hand after a change here: npx tsx backend/studio/draw.ts [part of a name …]
 * Needs ffmpeg and rsvg-convert.
 */
import { join } from 'node:path';
import { drawClip, drawDemo } from './clips';
import { classes, drawClass, drawWelcome } from './films';
import { moves } from './moves';
import { articlePictures } from './pictures/articles';
import { equipmentPictures } from './pictures/equipment';
import { ingredientPictures } from './pictures/ingredients';
import { peoplePictures } from './pictures/people';
import { drawing, type Picture } from './pictures/picture';
import { programPictures } from './pictures/programs';
import { recipePictures } from './pictures/recipes';
import { workoutPictures } from './pictures/workouts';
import { inParallel, savePicture } from './render';

const media = join(__dirname, '..', 'media');
const pictures: Record<string, Picture[]> = {
  people: peoplePictures,
  equipment: equipmentPictures,
  workouts: workoutPictures,
  programs: programPictures,
  articles: articlePictures,
  recipes: recipePictures,
  ingredients: ingredientPictures,
};

const jobs: [string, () => Promise<void>][] = [
  ...Object.entries(pictures).flatMap(([folder, group]) =>
    group.map((picture): [string, () => Promise<void>] => [picture.slug, () => savePicture(join(media, folder, `${picture.slug}.webp`), drawing(picture))]),
  ),
  ...moves.map((move): [string, () => Promise<void>] => [`exercise-${move.slug}`, () => drawClip(join(media, 'exercises'), move)]),
  ['video-coach-welcome', () => drawWelcome(join(media, 'videos'))],
  ...Object.keys(classes).map((name): [string, () => Promise<void>] => [`video-${name}`, () => drawClass(join(media, 'videos'), name)]),
  ...moves.map((move): [string, () => Promise<void>] => [`exercise-${move.slug}-full`, () => drawDemo(join(media, 'exercises'), move)]),
];

const wanted = process.argv.slice(2);
void inParallel(jobs.filter(([name]) => !wanted.length || wanted.some(part => name.includes(part))).map(([, job]) => job));
