import { cast } from '../cast';
import { moved, newId } from '../shapes';
import { type Pose, solve } from '../skeleton';
import { woman } from '../woman';
import type { Picture } from './picture';

const [WIDTH, HEIGHT] = [600, 800];

/** Only her outline, filled like breath on a mirror: it lies over the camera's picture. */
function outline(pose: Pose): string {
  const id = newId();
  // Blurred and sharpened again, her corners are round.
  const grown = (radius: number, result: string) =>
    `<feMorphology in="SourceAlpha" operator="dilate" radius="${radius}"/><feGaussianBlur stdDeviation="6"/>` +
    `<feComponentTransfer result="${result}"><feFuncA type="linear" slope="11" intercept="-5"/></feComponentTransfer>`;
  return (
    `<filter id="${id}" filterUnits="userSpaceOnUse" x="0" y="0" width="${WIDTH}" height="${HEIGHT}">` +
    grown(4, 'body') + grown(9, 'around') +
    '<feComposite in="around" in2="body" operator="out" result="line"/>' +
    '<feFlood flood-color="#ffffff" flood-opacity="0.28"/><feComposite in2="body" operator="in" result="breath"/>' +
    '<feFlood flood-color="#ffffff"/><feComposite in2="line" operator="in" result="white"/>' +
    '<feMerge><feMergeNode in="breath"/><feMergeNode in="white"/></feMerge></filter>' +
    `<g filter="url(#${id})">${moved(woman(solve(pose), { ...cast.yuna, style: 'bun' }, {}), WIDTH / 2, 778, 1.78)}</g>`
  );
}

const shape = (view: string, pose: Pose): Picture => ({
  slug: `measurementTracker/${view}-shape`, width: WIDTH, height: HEIGHT, draw: () => outline(pose),
});

/** Where she should stand for a photo of her progress. */
export const silhouettePictures: Picture[] = [
  shape('front', { view: 'front', hip: [0, 207], torso: 0, head: 0, arm: { angles: [31, 22] }, leg: { foot: [26, 0, 6] } }),
  shape('side', { hip: [0, 213], torso: 0, arm: { angles: [-2, 6] }, leg: { foot: [-2, 0, 0] } }),
];
