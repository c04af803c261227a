/**
 * Draws most of the pictures that are part of the app, and saves them in src/static.
 * Run by hand after a change here: npx tsx backend/studio/drawAppPictures.ts [part of a name …]
 */
import { join } from 'node:path';
import { cast } from './cast';
import { coachingPictures } from './pictures/coaching';
import { explorePictures } from './pictures/explore';
import { homepagePictures } from './pictures/homepage';
import { measurementTrackerPictures } from './pictures/measurementTracker';
import { drawing, inOpening, type Picture } from './pictures/picture';
import { programTourPictures } from './pictures/programTour';
import { questionnairePictures } from './pictures/questionnaire';
import { rotationPictures } from './pictures/rotation';
import { silhouettePictures } from './pictures/silhouettes';
import { welcomePictures } from './pictures/welcome';
import { nextStepPictures } from './pictures/nextSteps';
import { workoutModePictures } from './pictures/workoutModes';
import { inParallel, savePicture } from './render';
import { cloud, glow, hills, plant, wash, window } from './scenery';
import { disc, fill, moved, ring, roundedBox } from './shapes';
import { type Pose, solve } from './skeleton';
import { woman } from './woman';

const waving: Pose = {
  view: 'front',
  hip: [0, 207],
  torso: 2,
  head: -5,
  arm: { angles: [62, 158], open: true },
  farArm: { to: [-43, 226], elbow: 1, hand: 30 },
  leg: { foot: [24, 0, 6] },
};

const yuna = (x: number, floor: number, size: number, arm = waving.arm) =>
  moved(woman(solve({ ...waving, arm }), cast.yuna, { mood: 'grin' }), x, floor, size);

const pictures: Picture[] = [
  {
    slug: 'login/welcome-back',
    width: 600,
    height: 600,
    draw: () =>
      inOpening(
        ring([300, 330], 262),
        'M0 0V330H600V0Z',
        wash(0, 0, 600, 600, '#d9c6fb', '#ffd3cb') + glow([210, 200], 260, '#ffffff', 0.6) + moved(plant('palm', '#9963f2'), 118, 560, 1.7),
        yuna(275, 1130, 2.72, { angles: [34, 168], open: true }),
      ),
  },
  {
    slug: 'login/trainer',
    width: 945,
    height: 600,
    draw: () =>
      inOpening(
        roundedBox(10, 130, 925, 460, 150),
        'M0 0H945V360H0Z',
        wash(0, 0, 945, 600, '#e3d6fc', '#ffe3d8') +
          moved(window(0, 0, 230, 300, 'morning', cloud(90, 90, 0.8) + hills(230, 250, ['#b5dec2', '#9ad1b0'], 'login')), 110, 180) +
          disc([520, 380], 200, '#ffffff', 'opacity="0.45"') + fill('M0 560H945V600H0Z', '#e9b9c9') + moved(plant('rubber', '#ff974f'), 800, 580, 1.75),
        yuna(500, 1075, 2.5),
      ),
  },
  {
    slug: 'shared/trainer-pointing-up',
    width: 560,
    height: 1002,
    draw: () =>
      yuna(250, 1330, 2.9, { angles: [138, 168] }) +
      `<path d="M515 76L524 22" stroke="${cast.yuna.skin}" stroke-width="15" stroke-linecap="round"/>`,
  },
  ...welcomePictures,
  ...workoutModePictures,
  ...nextStepPictures,
  ...rotationPictures,
  ...programTourPictures,
  ...explorePictures,
  ...silhouettePictures,
  ...measurementTrackerPictures,
  ...coachingPictures,
  ...homepagePictures,
  ...questionnairePictures,
];

const wanted = process.argv.slice(2);
const toFile = ({ slug, format = 'webp' }: Picture) => join(__dirname, '..', '..', 'src', 'static', `${slug}.${format}`);
void inParallel(
  pictures
    .filter(({ slug }) => !wanted.length || wanted.some((part) => slug.includes(part)))
    .map((picture) => () => savePicture(toFile(picture), drawing(picture), 88)),
);
