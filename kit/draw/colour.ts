/** The game's colours by name, and the three ways to derive one from another. */

/** Outline of everything that can be touched. */
export const INK = '#3D2436';
/** Softer outline of architecture and distant things. */
export const SOFT_INK = '#7A5468';
export const PAPER = '#FFF6E3';
export const CARD = '#FFFFFF';

/** Main colours: buttons, clothes, props. */
export const C = {
  orange: '#FF9B2E',
  green: '#5CC94C',
  blue: '#3DB4F2',
  red: '#FF5C6A',
  purple: '#9B78F0',
  yellow: '#FFCB3D',
  pink: '#FF86AE',
  teal: '#35BDB2',
  grey: '#B9AFC6',
} as const;

export const HAIR = {
  black: '#43304A',
  brown: '#7A4632',
  chestnut: '#A85A36',
  blonde: '#F0BE58',
  red: '#D9583B',
  grey: '#B8B0C2',
  white: '#EFEAF2',
} as const;

export const WOOD = {
  rail: '#C98A4E',
  cabinet: '#E08E4A',
  table: '#D9965A',
  floor: '#EDB67C',
  tray: '#C9803F',
  dark: '#A8673A',
} as const;

/** Pale wall colours, so that people and props stand out. */
export const WALL = {
  mint: '#BFE3D6',
  cream: '#FFE9BC',
  rose: '#FBD5DD',
  sky: '#CFEAF2',
  lilac: '#DDD3F3',
  sage: '#CDE9C9',
  night: '#6C6BB8',
} as const;

const WHITE_SHADE = '#D9D3EC';
const VIOLET = '#5A2A78';
const WARM_WHITE = '#FFF8E8';

function channels(colour: string): [number, number, number] {
  const short = colour.length === 4;
  const part = (i: number) =>
    Number.parseInt(short ? colour.charAt(i + 1).repeat(2) : colour.slice(1 + 2 * i, 3 + 2 * i), 16);
  const rgb: [number, number, number] = [part(0), part(1), part(2)];
  if (rgb.some(Number.isNaN)) throw new Error(`not a colour: "${colour}" (expected #RRGGBB)`);
  return rgb;
}

/** The colour on the way from `from` to `to`; share 0 is `from`, 1 is `to`. */
export function mix(from: string, to: string, share: number): string {
  const a = channels(from);
  const b = channels(to);
  const value = (i: 0 | 1 | 2) => Math.round(a[i] + (b[i] - a[i]) * share);
  return `#${([0, 1, 2] as const).map((i) => value(i).toString(16).padStart(2, '0')).join('')}`;
}

/** The shade tone of a colour: always toward violet, never toward black. Near-white things turn lilac. */
export function shade(colour: string, share = 0.26): string {
  const pale = Math.min(...channels(colour)) >= 0xe8;
  return pale && share <= 0.3 ? mix(colour, WHITE_SHADE, Math.min(1, share * 3.85)) : mix(colour, VIOLET, share);
}

/** The highlight tone of a colour: toward a warm white. */
export function light(colour: string, share = 0.35): string {
  return mix(colour, WARM_WHITE, share);
}

/** Letters that can be read on this colour: white, or ink on what is pale. */
export function lettersOn(colour: string): string {
  const [red, green, blue] = channels(colour);
  return red * 0.3 + green * 0.59 + blue * 0.11 > 190 ? INK : CARD;
}
