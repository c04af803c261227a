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

/**
 * She faces the viewer and waves with one hand. In a pose, positions are [x, height above the floor], and a standing woman is
 * about 400 units high.
 */
const waving: Pose = {
  view: 'front',
  hip: [0, 207],
  torso: 2,
  head: -5,
  // The angles of upper arm and forearm, in degrees: 0 hangs down, 180 points up. `open` spreads the fingers.
  arm: { angles: [62, 158], open: true },
  // Her other wrist lies on her hip, with the elbow outwards (1). The hand points to the right and 30 degrees down.
  farArm: { to: [-43, 226], elbow: 1, hand: 30 },
  // The position of one foot, and how far its toes point outwards. The other foot mirrors it.
  leg: { foot: [24, 0, 6] },
};

/** Draws the trainer Yuna, standing at the y `floor`. Most pictures end above it and show only her upper body. */
const yuna = (x: number, floor: number, size: number, arm = waving.arm) =>
  moved(woman(solve({ ...waving, arm }), cast.yuna, { mood: 'grin' }), x, floor, size);

const pictures: Picture[] = [
  {
    slug: 'login/welcome-back',
    width: 600,
    height: 600,
    draw: () => {
      const opening = ring([300, 330], 262);
      // In this area, her head and hands may reach beyond the opening.
      const upperHalf = 'M0 0V330H600V0Z';
      const room =
        wash(0, 0, 600, 600, '#d9c6fb', '#ffd3cb') +
        glow([210, 200], 260, '#ffffff', 0.6) +
        moved(plant('palm', '#9963f2'), 118, 560, 1.7);
      return inOpening(opening, upperHalf, room, yuna(275, 1130, 2.72, { angles: [34, 168], open: true }));
    },
  },
  {
    slug: 'login/trainer',
    width: 945,
    height: 600,
    draw: () => {
      const opening = roundedBox(10, 130, 925, 460, 150);
      // In this area, her head and hands may reach beyond the opening.
      const upperHalf = 'M0 0H945V360H0Z';
      const landscape = cloud(90, 90, 0.8) + hills(230, 250, ['#b5dec2', '#9ad1b0'], 'login');
      const room =
        wash(0, 0, 945, 600, '#e3d6fc', '#ffe3d8') +
        moved(window(0, 0, 230, 300, 'morning', landscape), 110, 180) +
        disc([520, 380], 200, '#ffffff', 'opacity="0.45"') +
        fill('M0 560H945V600H0Z', '#e9b9c9') +
        moved(plant('rubber', '#ff974f'), 800, 580, 1.75);
      return inOpening(opening, upperHalf, room, yuna(500, 1075, 2.5));
    },
  },
  {
    slug: 'shared/trainer-pointing-up',
    width: 560,
    height: 1002,
    draw: () => {
      const indexFinger = `<path d="M515 76L524 22" stroke="${cast.yuna.skin}" stroke-width="15" stroke-linecap="round"/>`;
      return yuna(250, 1330, 2.9, { angles: [138, 168] }) + indexFinger;
    },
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

/** Quality of the WebP pictures, from 0 to 100. */
const QUALITY = 88;
const toFile = ({ slug, format = 'webp' }: Picture) => join(__dirname, '..', '..', 'src', 'static', `${slug}.${format}`);

const wanted = process.argv.slice(2);
const isWanted = ({ slug }: Picture) => wanted.length === 0 || wanted.some((part) => slug.includes(part));
void inParallel(pictures.filter(isWanted).map((picture) => () => savePicture(toFile(picture), drawing(picture), QUALITY)));
