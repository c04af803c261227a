import { cast } from '../cast';
import { moved } from '../shapes';
import { type Pose, solve } from '../skeleton';
import { woman } from '../woman';
import type { Picture } from './picture';

const standing: Pose = {
  view: 'front',
  hip: [0, 207],
  torso: 0,
  head: 5,
  arm: { angles: [58, 165], open: true },
  farArm: { to: [-43, 226], elbow: 1, hand: 30 },
  leg: { foot: [24, 0, 6] },
};

/** The trainer who asks the member to turn her phone, on a transparent background: whole, and from the hips up. */
export const rotationPictures: Picture[] = [
  {
    slug: 'rotation/whole',
    width: 340,
    height: 744,
    draw: () => moved(woman(solve({ ...standing, arm: { angles: [28, 172], open: true } }), cast.yuna, { mood: 'smile' }), 160, 730, 1.72),
  },
  {
    slug: 'rotation/waving',
    width: 630,
    height: 780,
    draw: () => moved(woman(solve(standing), cast.yuna, { mood: 'grin' }), 285, 1260, 2.95),
  },
];
