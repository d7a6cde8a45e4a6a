/** The times of day: colours of sky and town, and the light that lies over a whole scene. */
import { type Drawing, ellipse, fill, gradient, onSurface, path } from '../draw/index.ts';

export type DayTime = 'day' | 'evening' | 'night';

export interface Sky {
  high: string;
  low: string;
  /** Houses in the distance. */
  town: string;
}

export const SKY: Record<DayTime, Sky> = {
  day: { high: '#7FD3FF', low: '#D6F4FF', town: '#9BC9E8' },
  evening: { high: '#FF9E7A', low: '#FFD9A0', town: '#D98A94' },
  night: { high: '#2B3A7E', low: '#6C5FB8', town: '#48408F' },
};

/** Window panes from outside: lit when it is dark. */
export const GLASS: Record<DayTime, string> = { day: '#BFEBFF', evening: '#FFE9A0', night: '#FFE07A' };

/** The light that lies over everything in a scene; lamps and frightening things shine above it. */
export const LIGHT: Record<DayTime, { colour: string; opacity: number }> = {
  day: { colour: '#FFFFFF', opacity: 0 },
  evening: { colour: '#FF7A4A', opacity: 0.13 },
  night: { colour: '#1D1B5E', opacity: 0.36 },
};

/** Warm light around a lamp or a fire; put it into a night scene with `lit`. */
export function glow(radius: number, colour = '#FFD98A'): Drawing {
  return fill(
    ellipse(0, 0, radius, radius * 0.9),
    gradient(
      [
        [colour, 0.6],
        [colour, 0.28],
        [colour, 0],
      ],
      { way: 'out' },
    ),
  );
}

/** A thing that is baked alone, in the light of the scene it will stand in. */
export function inLight(thing: Drawing, time: DayTime): Drawing {
  const { colour, opacity } = LIGHT[time];
  if (!opacity) return thing;
  const { x, y, width, height } = thing;
  const cover = fill(path`M${x},${y}h${width}v${height}h${-width}z`, colour, { opacity });
  return onSurface(thing, cover, { inset: 0 });
}
