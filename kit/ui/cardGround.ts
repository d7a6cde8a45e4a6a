/** What every card's picture is made on: its measures, its grounds, and how things are laid on it. */
import {
  at,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  light,
  NOTHING,
  n,
  type Part,
  type Placing,
  path,
  shade,
  stack,
} from '../draw/index.ts';

export const CARD = { width: 302, height: 180 };
const { width: W, height: H } = CARD;
export const AREA = path`M0,0h${W}v${H}h${-W}z`;

/** What lies behind the things of a card. */
export type GroundKind = 'rays' | 'dots' | 'stripes' | 'boards' | 'floor' | 'night' | 'plain';

const GROUNDS: Record<GroundKind, (colour: string) => Part[]> = {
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
  /** A door or wall of wood, with grooves. */
  boards: (colour) => [
    fill([38, 112, 186, 260].map((x) => `M${x},0h5v${H}h-5z`).join(''), shade(colour, 0.3)),
    fill([43, 117, 191, 265].map((x) => `M${x},0h4v${H}h-4z`).join(''), light(colour, 0.2)),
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

/** A ground that fills a card: `card.ground('dots', '#FF9B2E')`. */
export function ground(kind: GroundKind, colour: string): Drawing {
  return framed(clipTo(stack(fill(AREA, colour), GROUNDS[kind](colour)), AREA), 0, 0, W, H);
}

/**
 * Something on a card: a drawing in the card's own measures (0,0 to 302,180); a drawing with the place of its origin,
 * and turn, flip or scale where it needs them; or a colour that fills the card with pale rays.
 */
export type Layer =
  string | Part | readonly [thing: Drawing, x: number, y: number, placing?: Placing] | readonly Layer[];

const isPlaced = (layer: readonly unknown[]): layer is readonly [Drawing, number, number, Placing?] =>
  typeof layer[1] === 'number';

/** Layers on each other, the last on top. */
export function laid(...layers: readonly Layer[]): Drawing {
  return stack(
    layers.map((layer): Part => {
      if (!layer) return NOTHING;
      if (typeof layer === 'string') return ground('rays', layer);
      if ('svg' in layer) return layer;
      if (!isPlaced(layer)) return laid(...layer);
      const [thing, x, y, placing] = layer;
      return at(thing, x, y, placing);
    }),
  );
}

/** The finished picture: all layers, cut at the card's edge. */
export function cut(...layers: readonly Layer[]): Drawing {
  return framed(clipTo(laid(...layers), AREA), 0, 0, W, H);
}

/** Any other picture as a card: its middle, as large as it fits. */
export function toCard(drawing: Drawing): Drawing {
  if (drawing.width === W && drawing.height === H) return drawing;
  const scale = Math.max(W / drawing.width, H / drawing.height);
  const x = W / 2 - (drawing.x + drawing.width / 2) * scale;
  return cut(at(drawing, x, H / 2 - (drawing.y + drawing.height / 2) * scale, { scale }));
}
