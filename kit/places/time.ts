/** The hours of a day: colours of sky and town, and the light that lies over a whole scene. */
import { type Box, type Drawing, ellipse, fill, graded, gradient, mix, NOTHING, path, stack } from '../draw/index.ts';
import { type Setting, setting, type Weather } from './setting.ts';

/** 'dawn' is early morning; in the 'dark' only one lamp, torch or candle gives light. */
export type DayTime = 'dawn' | 'day' | 'evening' | 'night' | 'dark';

export interface Sky {
  high: string;
  low: string;
  /** Houses in the distance. */
  town: string;
}

/** The clear sky of each hour. */
const SKY: Record<DayTime, Sky> = {
  dawn: { high: '#8FB4EE', low: '#FFD9C2', town: '#B5A6CC' },
  day: { high: '#7FD3FF', low: '#D6F4FF', town: '#9BC9E8' },
  evening: { high: '#FF9E7A', low: '#FFD9A0', town: '#D98A94' },
  night: { high: '#2B3A7E', low: '#6C5FB8', town: '#48408F' },
  dark: { high: '#232B66', low: '#4A4490', town: '#342F70' },
};

/** What a weather mixes into the sky, and how much of it. */
const OVERCAST: Record<Weather, [colour: string, share: number]> = {
  clear: ['#FFFFFF', 0],
  rain: ['#8493B4', 0.72],
  snow: ['#CBD3EA', 0.7],
  snowed: ['#E6F1FF', 0.2],
  fog: ['#E3E6EE', 0.8],
  sea: ['#3FA7CF', 0.9],
};

/** The sky over what is being drawn, in its hour and weather. */
export function skyNow(): Sky {
  const { time, weather } = setting();
  const { high, low, town } = SKY[time];
  const [colour, share] = OVERCAST[weather];
  const dim = time === 'day' ? 0 : time === 'dawn' ? 0.3 : 0.55;
  const under = (clear: string, more = 1) => mix(clear, mix(colour, clear, dim), share * more);
  return { high: under(high), low: under(low, 0.85), town: under(town, 0.8) };
}

/** Window panes from outside: lit when it is dark. */
export const GLASS: Record<DayTime, string> = {
  dawn: '#CFE3F7',
  day: '#BFEBFF',
  evening: '#FFE9A0',
  night: '#FFE07A',
  dark: '#4F4F96',
};

/** Light over a scene: every colour is multiplied by `tint`, then `veil` lies over it. */
interface Light {
  tint: string;
  veil: string;
  opacity: number;
}

const LIGHT: Record<DayTime, Light> = {
  dawn: { tint: '#D9DAF8', veil: '#FFB6A6', opacity: 0.08 },
  day: { tint: '#FFFFFF', veil: '#FFFFFF', opacity: 0 },
  evening: { tint: '#FFE2C6', veil: '#FF7A4A', opacity: 0.1 },
  night: { tint: '#A5A4EE', veil: '#1D1B5E', opacity: 0.22 },
  dark: { tint: '#A5A4EE', veil: '#1D1B5E', opacity: 0.1 },
};

const DULL: Record<Weather, string> = {
  clear: '#FFFFFF',
  rain: '#D5DCEF',
  snow: '#EEF1FF',
  snowed: '#FFFFFF',
  fog: '#EDEFF6',
  sea: '#A9E0EE',
};

function lightOf({ time, weather }: Pick<Setting, 'time' | 'weather'>): Light {
  const light = LIGHT[time];
  return { ...light, tint: multiplied(light.tint, DULL[weather]) };
}

function multiplied(a: string, b: string): string {
  const part = (colour: string, i: number) => Number.parseInt(colour.slice(1 + 2 * i, 3 + 2 * i), 16);
  return `#${[0, 1, 2]
    .map((i) =>
      Math.round((part(a, i) * part(b, i)) / 255)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** A room at night: the lamps keep its middle bright and warm, the corners go blue. */
const LAMPLIGHT = gradient(['#FFF1DC', '#E6D3E2', '#A9A2E6', '#8580D2'], { way: 'out', at: [0, 0.42, 0.86, 1] });

/** The light of an hour and weather, laid over an area of a finished scene. Under the `open` sky it is weak above, where the sky has its colour already. */
export function lightOver(area: string, where: Pick<Setting, 'time' | 'weather'>, open = false): Drawing {
  if (where.time === 'night' && !open) return fill(area, LAMPLIGHT, { blend: 'multiply' });
  const { tint, veil, opacity } = lightOf(where);
  const falling = { at: [0, open ? 0.5 : 0] };
  const weak = open ? 0.15 : 1;
  return stack(
    tint !== '#ffffff' && fill(area, gradient([mix('#FFFFFF', tint, weak), tint], falling), { blend: 'multiply' }),
    opacity > 0 &&
      fill(
        area,
        gradient(
          [
            [veil, opacity * weak],
            [veil, opacity],
          ],
          falling,
        ),
      ),
  );
}

/** Nearly everything is dark; only around (x, y) a small flame or lamp lets one see. */
export function darkness(x: number, y: number, radius = 360): Drawing {
  const reach = 1900;
  const share = radius / reach;
  const stops = [
    ['#FFEBB8', 0],
    ['#FFCF8A', share * 0.45],
    ['#B08BB8', share],
    ['#4A4190', share * 1.45],
    ['#342C78', share * 2.2],
    ['#2C2568', 1],
  ] as const;
  return fill(
    ellipse(x, y, reach),
    gradient(
      stops.map(([colour]) => colour),
      { way: 'out', at: stops.map(([, offset]) => offset) },
    ),
    { blend: 'multiply' },
  );
}

/** Low sun stands behind the scene: what stands on open ground at dawn or in the evening throws this toward us. */
export function longShadow({ x, y, width, height }: Box, ground: number): Drawing {
  const { time, weather } = setting();
  const low = (time === 'dawn' || time === 'evening') && (weather === 'clear' || weather === 'snowed');
  const foot = y + height - 12;
  if (!low || foot < ground || height < 90 || width > 420) return NOTHING;
  const [middle, half] = [x + width / 2, Math.min(width * 0.3, 70)];
  const [dx, dy] = [(time === 'dawn' ? 0.55 : -0.55) * Math.min(height, 260), Math.min(height, 260) * 0.34];
  const tip = half * 1.25;
  const shape = path`M${middle - half},${foot}L${middle + dx - tip},${foot + dy}Q${middle + dx},${foot + dy + 26} ${middle + dx + tip},${foot + dy}L${middle + half},${foot}z`;
  return fill(
    shape,
    gradient([
      ['#4A2A6E', 0.3],
      ['#4A2A6E', 0.06],
    ]),
  );
}

/** Warm light around a lamp or a fire, in which things have their colours again: for a plan's `lights`, since it needs the dark scene below. */
export function glow(radius: number, colour = '#FFC470'): Drawing {
  const lamp = mix('#000000', mix(colour, '#FF9A30', 0.3), setting().time === 'evening' ? 0.34 : 0.58);
  return fill(
    ellipse(0, 0, radius * 1.15, radius),
    gradient(
      [
        [lamp, 1],
        [lamp, 0.7],
        [lamp, 0.28],
        [lamp, 0],
      ],
      { way: 'out' },
    ),
    { blend: 'color-dodge' },
  );
}

/** Lamplight that fills a window, a room or the space under a roof: it takes the night away there. For a plan's `lights`. */
export function lamplight(area: string, strength = 1): Drawing {
  const share = setting().time === 'evening' ? strength * 0.5 : strength;
  const lamp = (colour: string) => mix('#000000', colour, share);
  return fill(area, gradient([lamp('#94701A'), lamp('#7C5410')]), { blend: 'color-dodge' });
}

/** A thing that is baked alone, in the light of the scene it will stand in. */
export function inLight(thing: Drawing, time: DayTime, weather: Weather = 'clear'): Drawing {
  const { tint, veil, opacity } = lightOf({ time, weather });
  return graded(thing, tint, veil, opacity);
}
