/**
 * Draws heads from the side (`sideHead`) and from the front (`frontHead`). A head is drawn upright, with its middle at [0, 0];
 * `woman.ts` turns it afterwards. Both functions return two layers: hair that falls behind the neck, and all the rest.
 * In `solid(outline, colour, edge)`, `edge` is the width of the shape's darker side.
 */
import type { Look } from './cast';
import { blend, blob, disc, fill, lit, moved, oval, type Point, radians, shaded, solid, stroke, turn } from './shapes';

interface Head {
  behind: string;
  front: string;
}

/**
 * Draws a head that faces right, about 46 units high. `angle`, `sway` and `room` change only the hair: how far the head will be
 * turned, in degrees, how far the tips trail behind the movement, and whether the hair can hang (1) or lies on the floor (0).
 */
export function sideHead(look: Look, angle: number, sway: number, room = 1): Head {
  const { skin, style } = look;
  const browColour = blend(style === 'scarf' ? '#4a2a2a' : look.hair, shaded(skin, 0.75), 0.4);
  const eye =
    stroke('M11.200-2.200Q13.600-0.200 16.200-1.600', '#33203a', 1.7) + stroke('M16-1.700L17.600-0.800', '#33203a', 1.2);
  const brow = stroke('M10.500-7.600Q13.800-9.800 16.800-7.800', browColour, 1.7);
  const mouth = stroke('M16.200 11.700Q18 12.200 19.400 11.600', blend(skin, '#a8324e', 0.65), 1.6);
  const cheek = oval([10, 7], 4.4, 3, '#f0606f', 'opacity="0.28"');
  const ear = solid(SIDE.ear, shaded(skin, 0.08), 0.4) + disc([-2.6, 6], 1.2, '#ffcc5c');
  const hair = hairFromSide(look, angle, sway, room);
  const glasses = look.glasses ? stroke('M11.500-4h6.500q0.500 6-3.500 6q-3.500 0-3-6zM11.500-3L-3-3.500', '#6b3f52', 0.9) : '';
  const showsEar = ['ponytail', 'braid', 'bun', 'short'].includes(style);
  const face = solid(SIDE.face, skin, 0.7) + eye + brow + mouth + cheek;
  return { behind: hair.behind, front: face + hair.over + (showsEar ? ear : '') + glasses };
}

/** Draws a head from the front, about 48 units high. `angle` and `sway` change only the hair, as for `sideHead`. */
export function frontHead(look: Look, angle: number, sway: number, mood: 'smile' | 'grin' | 'calm' = 'smile'): Head {
  const { skin, style } = look;
  const cheeks = [-10, 10].map((x) => oval([x, 7.5], 4.2, 2.8, '#f0606f', `opacity="${0.25 * (look.blush ?? 1)}"`)).join('');
  const eyes = mood === 'calm' ? closedEye(-1) + closedEye(1) : openEye(-1) + openEye(1);
  const browColour = blend(style === 'scarf' ? '#40242c' : look.hair, shaded(skin, 0.8), style === 'short' ? 0.5 : 0.3);
  const brows =
    stroke('M-11-5.600Q-7.500-8.400-3.600-6.200', browColour, 1.3) + stroke('M11-5.600Q7.500-8.400 3.600-6.200', browColour, 1.3);
  const nose = stroke('M0.600 0.500Q2.600 5.400 2 6.800Q0.600 7.900-1.300 7.300', shaded(skin, 0.32), 1);
  const features = cheeks + eyes + brows + nose + mouthFromFront(mood, blend(skin, '#b5304f', 0.62));
  const ears =
    solid(FRONT.leftEar, skin, 0.3) +
    solid(FRONT.rightEar, skin, 0.3) +
    disc([-18, 6.8], 1.2, '#ffcc5c') +
    disc([18, 6.8], 1.2, '#ffcc5c');
  const hair = hairFromFront(look, angle, sway);
  const glasses = look.glasses
    ? stroke(
        'M-12-3.500h9.500v6q-4.750 4-9.500 0zM12-3.500h-9.500v6q4.750 4 9.500 0zM-2.500-1h5M-12-2L-17-3M12-2L17-3',
        '#6b3f52',
        0.9,
      )
    : '';
  const cap = look.cap
    ? solid(FRONT.cap, look.cap, 0.7) + solid(FRONT.capBrim, shaded(look.cap, 0.16), 0.4) + disc([0, -31], 1.6, lit(look.cap))
    : '';
  const face = solid(FRONT.face, skin, 0.6) + features;
  return { behind: hair.behind, front: (style === 'scarf' ? '' : ears) + face + hair.over + cap + hair.braid + glasses };
}

/** `side` is -1 for the eye on the left of the picture and 1 for the one on the right. */
function openEye(side: number): string {
  const x = 7.2 * side;
  const [leftEnd, rightEnd] = side < 0 ? [-0.6, 0.2] : [0.2, -0.6];
  return (
    `<g>${oval([x, 0.4], 3.1, 2.3, '#fffaf5')}${disc([x + 0.2, 0.2], 2, '#4a2a2f')}${disc([x + 0.9, -0.5], 0.6, '#ffffff')}</g>` +
    stroke(`M${x - 3.4} ${leftEnd}Q${x} -3.600 ${x + 3.4} ${rightEnd}`, '#33203a', 1.15) +
    stroke(`M${x + 3.2 * side} -0.700L${x + 4.5 * side} -1.800`, '#33203a', 0.8)
  );
}

function closedEye(side: number): string {
  const x = 7.2 * side;
  return stroke(`M${x - 3} 0.500Q${x} 3 ${x + 3} 0.500`, '#33203a', 1.2);
}

function mouthFromFront(mood: 'smile' | 'grin' | 'calm', colour: string): string {
  if (mood === 'calm') return stroke('M-4 12.800Q0 14.600 4 12.800', colour, 1.5);
  if (mood === 'grin') {
    const teeth = fill('M-5.200 12Q0 13.400 5.200 12Q4 14.900 0 14.900Q-4 14.900-5.200 12Z', '#ffffff');
    return fill('M-6.200 11.200Q0 12.800 6.200 11.200Q4.500 17.600 0 17.600Q-4.500 17.600-6.200 11.200Z', colour) + teeth;
  }
  const lips = fill('M-5 12.300Q-2 11.300 0 12Q2 11.300 5 12.300Q0 17.500-5 12.300Z', colour);
  return lips + stroke('M-5.800 11.900Q0 14.800 5.800 11.900', shaded(colour, 0.4), 0.7);
}

/** Draws the hair in two layers: what falls behind the neck, and what lies over the face. The thin lines on it are strands. */
function hairFromSide({ style, hair, top }: Look, angle: number, sway: number, room: number) {
  switch (style) {
    case 'ponytail':
    case 'braid': {
      const line = hangingLine([-19, -13], style === 'braid' ? 58 : 46, { angle, sway, room });
      const behind = style === 'braid' ? plait(pointsOn(line, 9), hair) : ponytail(line, hair);
      // The hair tie has the colour of her top.
      const hairTie = disc([-20.5, -13], 3.6, top);
      return { behind, over: solid(SIDE.combedBack, hair, 0.7) + hairTie };
    }
    case 'bun':
      return {
        behind: solid(SIDE.bun, hair, 0.8),
        over: solid(SIDE.combedBack, hair, 0.7) + stroke('M-19-22Q-14-16-15-9', lit(hair, 0.2), 1.2, 'opacity="0.6"'),
      };
    case 'long':
    case 'fringe':
      return { behind: '', over: solid(longHairFromSide(angle, sway, room), hair, 0.9) };
    case 'afro':
      return { behind: '', over: solid(SIDE.afro, hair, 1.2) + stroke(SIDE.afroStrands, lit(hair, 0.16), 1.6) };
    case 'curls':
      return { behind: '', over: solid(SIDE.curls, hair, 0.9) + stroke(SIDE.curlsStrands, lit(hair, 0.22), 1.5) };
    case 'bob':
      return { behind: '', over: solid(SIDE.bob, hair, 0.9) + stroke('M-18-14Q-21-2-19 10', lit(hair, 0.18), 1.4) };
    case 'short':
      return {
        behind: '',
        over: solid(SIDE.short, hair, 0.8) + stroke('M-2-22Q6-22 11-17M-10-20Q-17-15-18-7', lit(hair, 0.4), 1.3),
      };
    case 'scarf':
      return {
        behind: '',
        over: solid(SIDE.scarf, hair, 1) + stroke('M-15-16Q-20-4-14 8M-12 16Q-4 22 5 22', shaded(hair, 0.18), 1.3),
      };
  }
}

/** Returns the outline of loose hair: its upper part lies on the head, its tips hang down. */
function longHairFromSide(angle: number, sway: number, room: number): string {
  const gravity = turn([0, 30], -angle);
  // How far the tips hang away from the nape: 30 units, or 4 if the hair lies on the floor.
  const [x, y] = [gravity[0] * room, gravity[1] * room + (1 - room) * 4];
  // prettier-ignore
  return blob([
    // From the forehead over the head to the nape.
    [15, -13], [6, -24], [-6, -26], [-19, -20], [-25, -6],
    // The back edge, the two tips and the front edge.
    [-25 + x * 0.4, 8 + y * 0.5], [-23 + x + sway * 0.4, 10 + y], [-12 + x + sway * 0.4, 12 + y], [-7 + x * 0.3, 10 + y * 0.4],
    // Beside the face, back up to the forehead.
    [-6, 0], [1, -8],
  ]);
}

/** Draws the hair in layers, as `hairFromSide` does, and a braid that hangs over the shoulder. */
function hairFromFront({ style, hair }: Look, angle: number, sway: number) {
  const parted = solid(FRONT.parted, hair, 0.7) + stroke('M-6-18Q0-23 8-20', lit(hair, 0.22), 1, 'opacity="0.7"');
  const layers = { behind: '', over: parted, braid: '' };
  switch (style) {
    case 'ponytail':
      return { ...layers, behind: ponytail(hangingLine([9, -16], 46, { angle, sway, room: 1 }), hair) };
    case 'braid': {
      const isHeadLow = Math.abs(angle) >= 50;
      if (isHeadLow) {
        // She lies or bends down, and the braid lies on the floor beyond the top of her head.
        const line = hangingLine([0, 0], 44, { angle: 0, sway: 0, room: 0 });
        return { ...layers, behind: moved(plait(pointsOn(line, 9), hair), -15, -10) };
      }
      // Otherwise it hangs over her shoulder in a gentle curve.
      const overShoulder = Array.from({ length: 8 }, (_, i): Point => [
        18 + Math.sin(i * 0.42) * 5.5 + sway * i * 0.03,
        9 + i * 6.6,
      ]);
      return { ...layers, braid: plait(overShoulder, hair) };
    }
    case 'bun':
      return { ...layers, behind: solid(FRONT.bun, hair, 0.8) };
    case 'long':
      return { ...layers, behind: solid(longHairFromFront(sway), shaded(hair, 0.08), 1) };
    case 'fringe': {
      const over = solid(FRONT.fringe, hair, 0.7) + stroke('M-11-20Q0-24.500 11-20', lit(hair, 0.22), 1.1);
      return { ...layers, over, behind: solid(longHairFromFront(sway), shaded(hair, 0.08), 1) };
    }
    case 'afro': {
      const outline = curlyCircle(15, 24, 102, [31, 33.5]).map(([x, y]): Point => [x, y * 0.97 - 8]);
      const behind = solid(blob(outline, 1.3), hair, 1.3);
      return {
        ...layers,
        behind,
        over: fill(FRONT.afro, hair) + stroke('M-22-22Q-17-29-10-30M14-29Q22-25 24-18', lit(hair, 0.14), 1.5),
      };
    }
    case 'curls': {
      const outline = curlyCircle(17, 21.2, 100, [23.5, 26.5]).map(([x, y]): Point => [x, y - 5]);
      const behind = solid(blob(outline, 1.5), hair, 1);
      return {
        ...layers,
        behind,
        over: fill(FRONT.curls, hair) + stroke('M-15-18Q-11-23-7-19M4-22Q10-23 11-18M-19-8Q-16-12-13-9', lit(hair, 0.22), 1.3),
      };
    }
    case 'bob': {
      const behind = solid(FRONT.bobBehind, shaded(hair, 0.1), 0.8);
      return { ...layers, behind, over: solid(FRONT.bob, hair, 0.7) + stroke('M-10-20Q0-25 10-20', lit(hair, 0.2), 1.2) };
    }
    case 'short':
      return { ...layers, over: solid(FRONT.short, hair, 0.7) + stroke('M-8-21Q2-26 12-21', lit(hair, 0.45), 1.2) };
    case 'scarf': {
      const behind = solid(FRONT.scarfBehind, hair, 0.9);
      // The scarf has a second outline inside: the hole for the face. The even-odd rule leaves it open.
      const scarf = solid(FRONT.scarf, hair, 0).replaceAll('<path ', '<path fill-rule="evenodd" clip-rule="evenodd" ');
      return { ...layers, behind, over: scarf + stroke('M-17 16Q-4 32 18 20M-12 25Q2 34 16 28', shaded(hair, 0.22), 1.1) };
    }
  }
}

// prettier-ignore
const longHairFromFront = (sway: number) =>
  blob([
    [-18, -16], [-25, 4], [-27, 26], [-24 + sway * 0.3, 44], [-10, 40], [10, 40], [24 + sway * 0.3, 44], [27, 26], [25, 4], [18, -16], [0, -26],
  ]);

/** Returns points on a circle, alternately at two distances from its middle. `step` and `start` are in degrees. */
const curlyCircle = (count: number, step: number, start: number, distances: [number, number]) =>
  Array.from({ length: count }, (_, i): Point => {
    const angle = radians(i * step + start);
    return [Math.cos(angle) * distances[i % 2], Math.sin(angle) * distances[i % 2]];
  });

/** The middle line of hanging hair. */
interface HangingLine {
  /** Returns a point on the line, from 0 at the root to 1 at the tips. */
  at: (position: number) => Point;
  /** The direction in which the hair hangs. */
  down: Point;
}

/**
 * Returns the line in which hair hangs from `root`: it first leaves the head backwards and then follows gravity.
 * `angle`, `sway` and `room` are those of `sideHead`.
 */
function hangingLine(
  root: Point,
  hairLength: number,
  { angle, sway, room }: { angle: number; sway: number; room: number },
): HangingLine {
  // The head is drawn upright and turned by `angle` afterwards, so gravity is turned the other way here.
  const gravity = turn([0, 1], -angle);
  // Without room to hang, the hair lies beyond the top of the head. Otherwise it would fall through the floor.
  const down: Point = [gravity[0] * room, gravity[1] * room - (1 - room)];
  const at = (position: number): Point => {
    // The effect of gravity: none at the root, and all of it from 59 % of the length on.
    const pull = Math.min(1, position * 1.7);
    // Distance from the head: up to 42 % of the length. With a smaller share, the hair hangs closer to the neck.
    const backwards = room * hairLength * 0.42 * rise(Math.min(1, position * 1.4));
    // The line arches upwards by up to a tenth of its length.
    const lift = hairLength * 0.1 * riseAndFall(position);
    const x = root[0] - backwards + down[0] * hairLength * position * pull + sway * position * position;
    const y = root[1] + down[1] * hairLength * position * pull - lift;
    return [x, y];
  };
  return { at, down };
}

/** Rises smoothly from 0 to 1 while `share` goes from 0 to 1. */
const rise = (share: number) => Math.sin(share * 1.57);
/** Rises from 0 to 1 and falls back to 0 while `share` goes from 0 to 1. */
const riseAndFall = (share: number) => Math.sin(share * 3.1);

const pointsOn = (line: HangingLine, count: number) => Array.from({ length: count }, (_, i) => line.at(i / (count - 1)));

/** Draws a ponytail around its middle line. */
function ponytail({ at, down }: HangingLine, colour: string): string {
  // The direction from one edge to the other, across that in which the hair hangs. The 0.3 makes the ponytail fuller.
  const across: Point = [Math.abs(down[1]) + 0.3, -down[0]];
  const edge = (position: number, side: 1 | -1): Point => {
    const [x, y] = at(position);
    // Units from the middle line to the edge: 5 at the root, 9 in the middle and 6 near the tips.
    const distance = 8.4 * Math.sin(0.45 + position * 2.35) + 1;
    return [x + side * distance * across[0], y + side * distance * across[1]];
  };
  const positions = [0, 0.2, 0.45, 0.7, 0.9];
  const oneEdge = positions.map((position) => edge(position, 1));
  const otherEdge = positions.map((position) => edge(position, -1)).reverse();
  return solid(blob([...oneEdge, at(1.06), ...otherEdge]), colour, 0.7);
}

/** Draws a plait through the given points: strands that lean to one side and the other in turn, then a tie and the loose tips. */
function plait(line: Point[], colour: string): string {
  const strands = line.slice(0, -1).map(([x, y], i) => {
    const [nextX, nextY] = line[i + 1];
    const angle = (Math.atan2(nextY - y, nextX - x) * 180) / Math.PI;
    const thickness = 5.6 - i * 0.22;
    const half = Math.max(4.5, Math.hypot(nextX - x, nextY - y) * 0.85);
    // prettier-ignore
    const strand = blob([[-half, 0], [-half * 0.2, -thickness], [half, -thickness * 0.4], [half, thickness * 0.5], [-half * 0.2, thickness]]);
    const isEven = i % 2 === 0;
    return moved(solid(strand, isEven ? colour : lit(colour, 0.07), 0.5), x, y, 1, isEven ? angle - 16 : angle + 16);
  });
  const tips = oval(line[line.length - 1], 3.4, 5, shaded(colour, 0.1));
  const tie = disc(line[line.length - 2], 2.6, '#f5727d');
  // Each strand covers the beginning of the next one, so the last is drawn first.
  return [tips, ...strands.reverse(), tie].join('');
}

/** Outlines of what the side view consists of. */
// prettier-ignore
const SIDE = {
  face: 'M-3-22C9-23 17.500-15 17.500-6.500C17.500-4 18.300-2.500 20-0.500C21.500 1.500 23.200 3.400 22.800 4.800C22.400 6.200 19.800 6.200 19.600 7.200C19.500 8.200 21 8.600 20.800 9.800C20.700 10.800 19.500 11 19.500 11.700C19.500 12.400 20.300 13 19.800 14.200C19.200 15.500 18.800 16 18.600 17.600C18.200 20.800 15.500 22.600 12 22.300C5.500 21.800-1 18-5 12C-12 12-20 4-20-5C-20-15-12-21.500-3-22Z',
  ear: 'M-5-2.500C-7.500-5-2-7 0-3.500C1 0-1 5-3.500 4.500C-5.500 4-4 0-5-2.500Z',
  /** From the forehead over the temple to behind the ear. */
  combedBack: 'M15.500-13C14.500-21.500 6-26.500-4-25.500C-17-24.500-24.500-15-23.500-3.500C-23 3-18.500 10-11 12C-8.500 9-7.500 4.500-6.500-0.500C-5.500-6 0-8 5-9.500C9.500-11 13-11.500 15.500-13Z',
  bun: blob([[-14, -30], [-24, -32], [-31, -24], [-28, -15], [-18, -14], [-11, -21]]),
  afro: blob([[13, -19], [9, -30], [-2, -36], [-15, -35], [-26, -28], [-33, -17], [-34, -4], [-29, 8], [-19, 15], [-9, 14], [-6, 3], [-2, -8], [7, -12]], 1.5),
  afroStrands: 'M-8-26Q-13-29-18-25M-20-14Q-25-13-26-7M-3-20Q-8-21-11-16',
  curls: blob([[17, -14], [15, -23], [7, -29], [-3, -30], [-13, -29], [-22, -24], [-28, -15], [-29, -5], [-27, 5], [-21, 13], [-12, 13], [-7, 5], [-5, -3], [1, -9], [9, -11]], 1.7),
  curlsStrands: 'M-4-23Q-9-25-12-20M-17-16Q-22-14-21-9M5-22Q1-24-2-20M-17-2Q-21 1-18 5',
  bob: 'M16-11C16-22 7-27-4-26C-18-25-26-15-26-2C-26 7-27 12-25 18C-18 21-8 20-3 15C-4 10-2.500 5-1.500 0C0-6 7-9 16-11Z',
  short: 'M18-12C18-21 11-28-2-27.500C-16-27-25-17-23.500-5C-23 2-20 7-14 8C-10 8-8 4-6.500-1C-5 1-3.500 0-3-5C0-8 5-8 9-10.500C12-12 15-11 18-12Z',
  scarf: 'M15-12C15-22 6-27.500-5-26.500C-19-25-27-14-24-1C-22 9-19 17-21 27C-12 34 3 33 10 26C8 23 4 21 2 17C-1 12 0 6 3 1C5-5 9-10 15-12Z',
};

/** Outlines of what the front view consists of. */
// prettier-ignore
const FRONT = {
  face: 'M0-22C11-22 17.500-14.500 17.300-3C17.200 4 16.200 9.500 13 14.500C9.500 19.800 4.500 23.200 0 23.200C-4.500 23.200-9.500 19.800-13 14.500C-16.200 9.500-17.200 4-17.300-3C-17.500-14.500-11-22 0-22Z',
  leftEar: blob([[-16, -3], [-19.5, -3], [-19, 4], [-15.5, 6]]),
  rightEar: blob([[16, -3], [19.5, -3], [19, 4], [15.5, 6]]),
  parted: 'M-18.500 0C-22-15-14-27.500 0-27.500C14-27.500 22-15 18.500 0C16.500-6 14.500-10.500 8-15C3-14-5-15-7-17C-11-12-16.500-7-18.500 0Z',
  bun: blob([[-9, -27], [-9, -36], [0, -40], [9, -36], [9, -27], [0, -22]]),
  fringe: 'M-18.500 4C-23-14-14-27.500 0-27.500C14-27.500 23-14 18.500 4C17 0 16.500-4 16-7.500C8-5.500-8-5.500-16-7.500C-16.500-4-17 0-18.500 4Z',
  afro: blob([[-18, 0], [-19, -12], [-10, -23], [0, -25], [10, -23], [19, -12], [18, 0], [14, -10], [7, -15], [0, -16], [-7, -15], [-14, -10]]),
  curls: blob([[-18, 2], [-21, -10], [-13, -23], [-3, -27], [10, -25], [20, -14], [18, 2], [15, -6], [12, -13], [5, -12], [0, -17], [-7, -12], [-14, -9]], 1.3),
  bob: 'M-17.500 16C-24 14-25-8-19-17C-14-25-6-27.500 0-27.500C6-27.500 14-25 19-17C25-8 24 14 17.500 16C17 8 17-1 14.500-8C6-7-6-7-14.500-8C-17-1-17 8-17.500 16Z',
  bobBehind: 'M-20-6C-24 6-23 15-21 20C-12 23 12 23 21 20C23 15 24 6 20-6Z',
  short: 'M-18 2C-22-8-20-21-8-26C2-30 17-27 19.500-15C20.500-9 19 0 18 2C17-3 16.500-7 14-11C8-9-2-11-5-16C-8-11-15-8-18 2Z',
  scarf: 'M0-28C15-28 22-16 21 0C20.500 14 15 26 0 29C-15 26-20.500 14-21 0C-22-16-15-28 0-28ZM0-18C-10-18-15.500-11-15.300-2C-15 8-11 21 0 21.500C11 21 15 8 15.300-2C15.500-11 10-18 0-18Z',
  scarfBehind: blob([[-19, -14], [-22, 6], [-21, 24], [-28, 36], [0, 44], [28, 36], [21, 24], [22, 6], [19, -14], [0, -27]]),
  cap: 'M-20-8C-22-24-12-31 0-31C12-31 22-24 20-8Q0-14-20-8Z',
  capBrim: 'M-20.500-8Q-14-17 0-17Q14-17 20.500-8Q10-10.500 0-10.500Q-10-10.500-20.500-8Z',
};
