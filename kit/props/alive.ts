/** What can be done to any thing: a face, clothes, snow, steam, a beam of light. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  light,
  line,
  onSurface,
  path,
  stack,
} from '../draw/index.ts';
import { face } from '../people/face.ts';
import { type Mood, SKINS } from '../people/index.ts';

export interface LivingOptions {
  mood?: Mood;
  /** Size of the face as a share of the thing's width. */
  size?: number;
  /** Where the face lies, as a share of the height from above. */
  at?: number;
  /** Thin arms and legs with shoes; only the face when false. */
  limbs?: boolean;
}

/** A thing with eyes, mouth, thin arms and shoes: `living(prop('teapot', 120), { mood: 'angry' })`. */
export function living(
  thing: Drawing,
  { mood = 'happy', size = 0.62, at: height = 0.5, limbs = true }: LivingOptions = {},
): Drawing {
  const { x, y, width: w, height: h } = thing;
  const scale = (w * size) / 96;
  const middle = x + w / 2;
  const foot = y + h;
  const leg = (d: number) => {
    const lx = middle + d * w * 0.16;
    return stack(
      line(path`M${lx},${foot - 8}v34`, INK, 8),
      cel(
        path`M${lx - d * 8},${foot + 34}C${lx - d * 8},${foot + 16} ${lx + d * 26},${foot + 18} ${lx + d * 24},${foot + 34}z`,
        '#E8455E',
        { line: 4 },
      ),
    );
  };
  const hand = (d: number) => {
    const ax = d < 0 ? x + 6 : x + w - 6;
    return stack(
      line(path`M${ax},${y + h * 0.58}q${d * 26},${d > 0 ? -8 : 16} ${d * 34},${d > 0 ? -34 : 30}`, INK, 8),
      cel(ellipse(ax + d * 35, y + h * 0.58 + (d > 0 ? -38 : 34), 10), '#FFFFFF', { line: 4 }),
    );
  };
  return stack(
    limbs && stack(leg(-1), leg(1), hand(-1), hand(1)),
    thing,
    at(face({ mood, skin: SKINS.light }), middle, y + h * height - 14 * scale, { scale }),
  );
}

/** Steam rises from it. */
export function steaming(thing: Drawing, strands = 3): Drawing {
  const { x, y, width, height } = thing;
  const way = Array.from({ length: strands }, (_, i) => {
    const sx = x + (width * (i + 1)) / (strands + 1);
    const tall = Math.max(14, Math.min(24, height * 0.2));
    return path`M${sx},${y - 4}q-12,${-tall * 0.5} 0,${-tall}t0,${-tall}`;
  }).join('');
  return stack(thing, line(way, '#FFFFFF', 9, { opacity: 0.85 }), line(way, '#D9D3EC', 3, { opacity: 0.9 }));
}

/** Snow lies on it. */
export function snowy(thing: Drawing): Drawing {
  const { x, y, width: w, height: h } = thing;
  const deep = Math.max(10, h * 0.2);
  const cover = path`M${x - 20},${y - 20}H${x + w + 20}V${y + deep * 0.7}q${-w * 0.12},${deep} ${-w * 0.24},0t${-w * 0.24},0t${-w * 0.24},0t${-w * 0.24},0t${-w * 0.24},0H${x - 20}z`;
  return onSurface(thing, stack(fill(cover, '#FFFFFF'), line(cover, '#C9D6F5', 4)));
}

/** A cone of light from a torch or lamp, to the right; its tip is the origin. */
export const lightCone = (length = 320, { width = 190, colour = '#FFF0A0' } = {}): Drawing =>
  fill(
    path`M0,-10L${length},${-width / 2}Q${length + width * 0.24},0 ${length},${width / 2}L0,10z`,
    gradient(
      [
        [light(colour, 0.4), 0.8],
        [colour, 0],
      ],
      { way: 'right' },
    ),
  );
