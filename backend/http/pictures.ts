import { HttpError } from './body';

/** By its first bytes: the app calls every picture a JPEG. */
export function pictureType(file: Buffer): string {
  const start = file.subarray(0, 12).toString('latin1');
  if (start.startsWith('\xff\xd8\xff')) return 'image/jpeg';
  if (start.startsWith('\x89PNG')) return 'image/png';
  if (start.startsWith('GIF8')) return 'image/gif';
  if (start.startsWith('RIFF') && start.endsWith('WEBP')) return 'image/webp';
  if (/^.{4}ftyp(heic|heix|mif1|avif)/s.test(start)) return 'image/heic';
  throw new HttpError(415, 'This is no picture.');
}

const HALF_WIDTH = 600;
const HEIGHT = 1600;
const escapeXml = (text: string) => text.replace(/[&<>"']/g, (letter) => `&#${letter.charCodeAt(0)};`);

/** The pictures side by side, each with its label, as one drawing that holds them. */
export function drawCollage(files: Buffer[], labels: string[]): Buffer {
  const halves = files.map((file, index) => {
    const x = index * HALF_WIDTH;
    const label = labels[index]
      ? `<rect x="${x + 100}" y="${HEIGHT - 150}" width="400" height="80" rx="40" fill="#fff" fill-opacity=".85"/>` +
        `<text x="${x + 300}" y="${HEIGHT - 97}" font-family="sans-serif" font-size="38" text-anchor="middle" fill="#333">${escapeXml(labels[index])}</text>`
      : '';
    const picture = `data:${pictureType(file)};base64,${file.toString('base64')}`;
    return `<svg x="${x}" width="${HALF_WIDTH}" height="${HEIGHT}"><image href="${picture}" width="${HALF_WIDTH}" height="${HEIGHT}" preserveAspectRatio="xMidYMid slice"/></svg>${label}`;
  });
  const width = files.length * HALF_WIDTH;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${HEIGHT}" viewBox="0 0 ${width} ${HEIGHT}">${halves.join('')}</svg>`,
  );
}
