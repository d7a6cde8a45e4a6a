/** Cards that show one odd thing large: a bright ground, and whatever is put on it in the card's own measures. */

import { light, shade } from '../draw/colour.ts';
import { at, clipTo, framed, type Part, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { ellipse, fill, n } from '../draw/shape.ts';
import { CARD } from './card.ts';

const { width: W, height: H } = CARD;
const AREA = `M0,0h${W}v${H}h${-W}z`;

/** What lies behind the thing. */
export type Ground = 'rays' | 'dots' | 'stripes' | 'floor' | 'night' | 'plain';

const GROUNDS: Record<Ground, (colour: string) => Part[]> = {
  plain: () => [],
  rays: (colour) => {
    const spokes = Array.from({ length: 12 }, (_, i) => {
      const edge = (turn: number) => `${n(W / 2 + Math.cos(turn) * 260)},${n(H / 2 + Math.sin(turn) * 260)}`;
      const turn = (i * Math.PI) / 6;
      return `M${W / 2},${H / 2}L${edge(turn)}L${edge(turn + Math.PI / 12)}z`;
    });
    return [fill(spokes.join(''), light(colour, 0.4))];
  },
  dots: (colour) => {
    const spots = Array.from({ length: 45 }, (_, i) => {
      const row = Math.floor(i / 9);
      return ellipse((i % 9) * 38 + (row % 2) * 19, row * 40 + 8, 7);
    });
    return [fill(spots.join(''), light(colour, 0.4))];
  },
  stripes: (colour) => [
    fill(Array.from({ length: 9 }, (_, i) => `M${i * 48 - 60},0h24l-60,${H}h-24z`).join(''), light(colour, 0.35)),
  ],
  /** A wall and the floor before it, 48 high. */
  floor: (colour) => [fill(`M0,${H - 48}h${W}v48h${-W}z`, shade(colour, 0.34))],
  night: (colour) => [
    fill(
      Array.from({ length: 16 }, (_, i) => ellipse((i * 83) % W, (i * 47) % (H - 20), i % 3 ? 2 : 3.2)).join(''),
      light(colour, 0.8),
    ),
  ],
};

/**
 * A card of its own: `poster('#FF9B2E', 'rays', [prop('goldfish', 120), 151, 100])`. Each thing comes with the place of
 * its origin, and turn or size where it needs them; the card is 302 × 180.
 */
export function poster(
  colour: string,
  ground: Ground,
  ...things: readonly (readonly [thing: Drawing, x: number, y: number, options?: Parameters<typeof at>[3]])[]
): Drawing {
  const placed = things.map(([thing, x, y, options]) => at(thing, x, y, options));
  return framed(clipTo(stack(fill(AREA, colour), GROUNDS[ground](colour), placed), AREA), 0, 0, W, H);
}
