/** What stands in a salon: one chair for haircuts, massages and masks, its mirror, its pole and its trolley. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
  withTops,
} from '../../draw/index.ts';
import { lampsBurn } from '../setting.ts';
import { BRASS, block, glint, STEEL } from './parts.ts';

/** A chair on one steel foot that goes up and down, from the front; its seat lies 130 high. */
export function barberChair({ colour = C.red as string, footrest = true } = {}): Drawing {
  const seam = line('M-34,-262V-150M34,-262V-150', shade(colour, 0.3), 4);
  const arm = (side: 1 | -1) =>
    stack(
      cel(roundRect(side * 82 - 13, -176, 26, 66, 10), STEEL),
      cel(roundRect(side * 82 - 22, -190, 44, 26, 12), colour),
    );
  return withTops(
    [[-70, -134, 140]],
    groundShadow(170, 26),
    rod('M0,-90V-20', STEEL, 26),
    cel(ellipse(0, -14, 74, 15), STEEL),
    cel(roundRect(-38, -330, 76, 52, 20), light(colour, 0.15)),
    cel(roundRect(-70, -286, 140, 168, 34), colour, { inside: seam }),
    arm(-1),
    arm(1),
    cel(roundRect(-78, -142, 156, 44, 18), light(colour, 0.16)),
    footrest && cel('M-50,-52H50L62,-30H-62z', STEEL),
  );
}

export interface SalonMirrorOptions {
  width?: number;
  height?: number;
  frame?: string;
  /** The room behind the viewer, with its origin in the middle of the glass. */
  reflected?: Drawing;
}

/** A wide mirror with bulbs on its upper edge. Origin in its middle. */
export function bulbMirror(options: SalonMirrorOptions = {}): Drawing {
  const { width: w = 320, height: h = 240, frame = '#FFD27A', reflected } = options;
  const glass = roundRect(-w / 2 + 16, -h / 2 + 16, w - 32, h - 32, 22);
  const count = Math.max(3, Math.round(w / 70));
  const bulbs = Array.from({ length: count }, (_, i) => {
    const x = ((i + 0.5) / count - 0.5) * (w - 30);
    return stack(
      lampsBurn() && fill(ellipse(x, -h / 2, 30), '#FFF3B0', { opacity: 0.4 }),
      cel(ellipse(x, -h / 2, 12), lampsBurn() ? '#FFF3B0' : '#FFFDF2', { line: 3.5 }),
    );
  });
  return stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 34), frame),
    cel(glass, '#D6F1FB', { line: 3.5, shade: '#B4DCF0' }),
    reflected && clipTo(reflected, glass),
    clipTo(glint(-w / 2, -h / 2, w * 0.8, h), glass),
    bulbs,
  );
}

/** The turning pole of a barber; origin in its middle. */
export function barberPole(height = 130): Drawing {
  const h = height - 44;
  const glass = roundRect(-17, -h / 2, 34, h, 4);
  const stripes = Array.from({ length: 6 }, (_, i) => {
    const y = -h / 2 - 20 + i * 28;
    return path`M-20,${y + 24}L20,${y}v12L-20,${y + 36}z`;
  });
  return stack(
    cel(glass, '#FFFFFF', {
      inside: stack(
        fill(stripes.filter((_, i) => i % 2).join(''), C.blue),
        fill(stripes.filter((_, i) => !(i % 2)).join(''), C.red),
      ),
    }),
    [-1, 1].map((side) =>
      stack(
        cel(ellipse(0, side * (h / 2 + 12), 16, 11), STEEL),
        cel(roundRect(-23, side * (h / 2 + 4) - 7, 46, 14, 6), STEEL),
      ),
    ),
  );
}

/** A trolley with three trays; things stand on its top, 150 high. */
export function trolley({ width: w = 130, colour = C.teal as string, top = [] as Drawing[] } = {}): Drawing {
  const posts = path`M${-w / 2 + 8},-18V-150M${w / 2 - 8},-18V-150`;
  const tray = (y: number) => block(-w / 2, y, w, 22, colour, 8);
  const step = w / Math.max(1, top.length);
  return withTops(
    [
      [-w / 2, -154, w],
      [-w / 2, -100, w],
      [-w / 2, -44, w],
    ],
    groundShadow(w, 16),
    rod(posts, STEEL, 6),
    tray(-24),
    tray(-80),
    [-0.28, 0.05, 0.3].map((x, i) =>
      cel(roundRect(x * w - 9, -134, 19, 32, 5), [C.yellow, C.pink, C.purple][i] ?? C.pink, { line: 3.5 }),
    ),
    top.map((thing, i) => at(thing, -w / 2 + step * (i + 0.5) - thing.x - thing.width / 2, -150)),
    tray(-134),
    [-1, 1].map((side) => cel(ellipse(side * (w / 2 - 14), -9, 9), BRASS, { line: 4 })),
  );
}
