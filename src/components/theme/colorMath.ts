type Channels = [red: number, green: number, blue: number];

function channelsOf(color: string): Channels {
  const hex = color === 'white' ? 'ffffff' : color === 'black' ? '000000' : color.replace('#', '');
  const digits = hex.length === 3 ? hex.replace(/./g, '$&$&') : hex;
  if (!/^[0-9a-f]{6}$/i.test(digits)) throw new Error(`Not a hexadecimal colour: ${color}`);
  return [0, 2, 4].map((start) => parseInt(digits.slice(start, start + 2), 16)) as Channels;
}

/** `withAlpha(colors.white, 0.8)`: the same colour at that opacity. */
export function withAlpha(color: string, alpha: number): string {
  return `rgba(${channelsOf(color).join(', ')}, ${alpha})`;
}

function luminance(color: string): number {
  const [red, green, blue] = channelsOf(color).map((channel) => {
    const share = channel / 255;
    return share <= 0.03928 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** 1 (the same) to 21 (black on white), as web accessibility counts it. */
export function contrastRatio(one: string, other: string): number {
  const [dark, light] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}
