import { glow } from '../scenery';
import * as props from '../props';
import { box, disc, lit, moved, oval, ring, roundedBox, shaded, solid, stroke } from '../shapes';
import type { Picture } from './picture';

const size = 480;
export const rolledMat = (colour = '#9782ff') =>
  oval([10, 78], 150, 18, '#4a1d52', 'opacity="0.16"') + solid('M-96 -44H108Q150 -40 150 18Q150 76 108 80H-96Z', colour, 3) + disc([-96, 18], 62, shaded(colour, 0.12)) + disc([-96, 18], 54, lit(colour, 0.3)) + [46, 36, 26, 16].map((r, i) => `<circle cx="${-96 + i}" cy="${18 + i * 0.6}" r="${r}" fill="none" stroke="${shaded(colour, 0.12)}" stroke-width="5"/>`).join('') + [-10, 76].map(x => stroke(`M${x} -42Q${x + 26} 18 ${x} 78`, '#ffcc5c', 13)).join('');

export const loopBand = () =>
  oval([10, 108], 120, 14, '#4a1d52', 'opacity="0.14"') + solid('M-130 -8Q-130 -76 0 -76Q130 -76 130 -8V34Q130 102 0 102Q-130 102 -130 34Z', '#f5727d', 2.6) + oval([0, -8], 130, 68, shaded('#f5727d', 0.22)) + oval([0, 6], 112, 54, '#fff0c4') + `<path d="${ring([0, -8], 130, 68)}" fill="none" stroke="#ff9aa2" stroke-width="7"/>` + stroke('M-54 92Q0 98 54 92', '#ffffff', 7, 'opacity="0.8"');

const drawings: Record<string, [string, () => string]> = {
  mat: ['#e2d8fd', rolledMat],
  dumbbells: ['#ffd6cc', () => moved(props.dumbbell('#f5727d', 3.5), -14, -44, 1, -14) + oval([16, 92], 140, 16, '#4a1d52', 'opacity="0.14"') + moved(props.dumbbell('#6f64db', 3.7), 10, 54, 1, 6)],
  'loop-band': ['#fff0c4', loopBand],
  chair: ['#ffe2c9', () => moved(oval([44, 2], 86, 9, '#4a1d52', 'opacity="0.16"') + props.chair(0, 92, 100), -72, 148, 1.42)],
  'yoga-block': ['#cdebe3', () => oval([14, 96], 150, 16, '#4a1d52', 'opacity="0.15"') + solid('M-140 -20L20 20V92L-140 44Z', '#3fb5a8', 2) + solid('M20 20L146 -26V42L20 92Z', shaded('#3fb5a8', 0.2), 1) + solid('M-140 -20L-10 -60L146 -26L20 20Z', lit('#3fb5a8', 0.28), 1) + stroke('M-118 8L0 38', '#bfe9e2', 6)],
  bench: ['#e4dcfc', () => moved(oval([0, 4], 122, 9, '#4a1d52', 'opacity="0.16"') + props.bench(-118, 236, 92), 0, 96, 1.28)],
  barbell: ['#d3e5f8', () => oval([0, 106], 160, 14, '#4a1d52', 'opacity="0.15"') + box(-188, -6, 376, 13, 6, '#b9b2cf') + box(-188, -4, 376, 4, 2, '#f1eefb') + [-1, 1].map(k => solid(roundedBox(k * 116 - 17, -96, 34, 192, 14), '#f5727d', 2.6) + solid(roundedBox(k * 143 - 8, -22, 16, 44, 5), '#4a3f78', 1) + box(k * 116 - 9, -76, 6, 150, 3, '#ffb3b6', 'opacity="0.8"')).join('') + Array.from({ length: 16 }, (_, i) => box(-62 + i * 8, -6, 3, 13, 1, '#8f88b5')).join('')],
  'leg-press-machine': ['#ffdcd2', () => { const press = props.legPress([178, -200]); return moved(oval([80, 2], 200, 10, '#4a1d52', 'opacity="0.14"') + press.frame + press.sled, -82, 116, 0.9); }],
  'cable-machine': ['#d8f0e4', () => { const y = -330; return moved(oval([0, 2], 170, 10, '#4a1d52', 'opacity="0.14"') + props.cableTower() + stroke(`M0 -462V${y - 12}`, '#4a4370', 3) + disc([0, -462], 11, '#5d5686') + stroke(`M-112 ${y + 16}L-88 ${y}H88L112 ${y + 16}`, '#f5727d', 9) + props.stool(92), 0, 170, 0.74); }],
};

export const equipmentPictures: Picture[] = Object.entries(drawings).map(([name, [ground, draw]]) => ({
  slug: `equipment-${name}`, width: size, height: size, draw: () => disc([240, 240], 232, ground) + glow([190, 150], 190, '#ffffff', 0.5) + moved(draw(), 240, 236),
}));
