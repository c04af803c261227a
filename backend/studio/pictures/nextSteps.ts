import { confetti, plant, rays, wash, window } from '../scenery';
import { moved } from '../shapes';
import { figure, type Picture, placing } from './picture';
import { bottle } from './things';

const W = 640;
const H = 330;
const FLOOR = 300;

const moving = (move: string, width: number, mood: 'smile' | 'grin' | 'calm') =>
  figure(placing(move, { x: 390, top: 26, width, height: FLOOR - 26, largest: 2 }), undefined, { mood });

/** Pictures at the bottom of the guided player, which announce a rest, the last set or the end of the workout. */
export const nextStepPictures: Picture[] = [
  {
    slug: 'workout/rest',
    width: W,
    height: H,
    draw: () =>
      wash(0, 0, W, H, '#cbeae1', '#f0f9f5') + moved(window(0, 0, 120, 150, 'morning'), 60, 40) + wash(0, FLOOR - 30, W, 60, '#93ccbb', '#7dbba9') +
      moved(plant('palm', '#f5727d'), 580, FLOOR, 1) + moving('seated-breath', 330, 'calm') + moved(bottle(), 230, FLOOR, 1.1),
  },
  {
    slug: 'workout/last-set',
    width: W,
    height: H,
    draw: () => wash(0, 0, W, H, '#ff8f8f', '#ffc07a') + rays([390, 170], 560, '#fff0cf', 0.4) + moving('boxing', 360, 'grin'),
  },
  {
    slug: 'workout/complete',
    width: W,
    height: H,
    draw: () => wash(0, 0, W, H, '#b793f7', '#ffd9c7') + rays([390, 170], 560, '#ffffff', 0.2) + moving('jumping-jack', 360, 'grin') + confetti(W, H, 46, 'complete'),
  },
];
