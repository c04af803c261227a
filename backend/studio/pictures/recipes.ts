import { wash } from '../scenery';
import { lit, moved, shaded, stroke } from '../shapes';
import { dishes } from './dishes';
import { moreDishes } from './moreDishes';
import type { Picture } from './picture';

const W = 960;
const H = 720;

export const recipePictures: Picture[] = Object.entries({ ...dishes, ...moreDishes }).map(([name, { table, draw }]) => ({
  slug: `recipe-${name}`,
  width: W,
  height: H,
  draw: () =>
    wash(0, 0, W, H, lit(table, 0.2), shaded(table, 0.07)) +
    stroke('M0 150Q300 142 620 152T960 148M0 392Q260 400 520 390T960 396M0 610Q360 602 600 612T960 606', shaded(table, 0.1), 3, 'opacity="0.5"') +
    moved(draw(), W / 2, H / 2, 1.14),
}));
