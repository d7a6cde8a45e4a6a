/** Figures of one part: tools that strike, animals that hop, effects that burst. Their origin is the pivot of the drawing. */
import type { BoneKey, MoveData, SlotKey } from '../../src/engine/art.ts';
import { C, cel, type Drawing, ellipse, fill, polygon, prop, stack } from '../draw/index.ts';
import type { Rig } from '../recipes.ts';

/**
 * `keys` moves the single bone and `alpha` fades its picture. The two lists keep their own times
 * and need not match key for key, but both are measured against `seconds`.
 */
interface ThingMove {
  seconds: number;
  keys: BoneKey[];
  /**
   * Left out for things that stay fully visible; `rigOf` then puts in a single key of 1 at time 0.
   */
  alpha?: readonly (readonly [t: number, alpha: number])[];
}

/**
 * Moves that start and end alike can repeat unseen, and `spin` can too, as -360 degrees looks like
 * 0. `cut` ends 40 further on, so a repeat jumps back. `burst` and `rise` end at alpha 0, which
 * hides the jump in size: `burst` is fully visible until 0.4 seconds and gone at 0.8.
 */
export const THING_MOVES = {
  still: { seconds: 1, keys: [{ t: 0 }] },
  breathe: { seconds: 2, keys: [{ t: 0 }, { t: 1, scaleX: 1.02, scaleY: 0.97 }, { t: 2 }] },
  bounce: {
    seconds: 0.7,
    keys: [
      { t: 0, scaleY: 0.92, scaleX: 1.05, ease: 'quadOut' },
      { t: 0.32, y: 30, ease: 'quadIn' },
      { t: 0.7, scaleY: 0.92, scaleX: 1.05 },
    ],
  },
  sway: {
    seconds: 2,
    keys: [
      { t: 0, angle: -4 },
      { t: 1, angle: 4 },
      { t: 2, angle: -4 },
    ],
  },
  shake: {
    seconds: 0.4,
    keys: [
      { t: 0, angle: -6 },
      { t: 0.1, angle: 6 },
      { t: 0.2, angle: -6 },
      { t: 0.3, angle: 6 },
      { t: 0.4, angle: -6 },
    ],
  },
  pop: { seconds: 0.5, keys: [{ t: 0, scaleX: 0.2, scaleY: 0.2, ease: 'backOut' }, { t: 0.35 }, { t: 0.5 }] },
  fly: { seconds: 1.2, keys: [{ t: 0 }, { t: 0.6, y: 14, angle: 5 }, { t: 1.2 }] },
  spin: {
    seconds: 1,
    keys: [
      { t: 0, ease: 'linear' },
      { t: 1, angle: -360 },
    ],
  },
  /** Two blows about the handle. */
  strike: {
    seconds: 1.1,
    keys: [
      { t: 0, angle: -10 },
      { t: 0.25, angle: 62, ease: 'quadIn' },
      { t: 0.38, angle: -14 },
      { t: 0.65, angle: 62, ease: 'quadIn' },
      { t: 0.78, angle: -14 },
      { t: 1.1, angle: -10 },
    ],
  },
  /** Forth and back along its blade. */
  saw: {
    seconds: 1.2,
    keys: [{ t: 0 }, { t: 0.2, x: 40 }, { t: 0.4 }, { t: 0.6, x: 40 }, { t: 0.8 }, { t: 1, x: 40 }, { t: 1.2 }],
  },
  cut: {
    seconds: 1,
    keys: [
      { t: 0 },
      { t: 0.2, angle: 18, x: 10 },
      { t: 0.4, x: 20 },
      { t: 0.6, angle: 18, x: 30 },
      { t: 0.8, x: 40 },
      { t: 1, x: 40 },
    ],
  },
  /** Into the ground and up again. */
  dig: {
    seconds: 1.2,
    keys: [
      { t: 0, y: 16 },
      { t: 0.25, y: -18, ease: 'quadOut' },
      { t: 0.6, angle: -34, y: 8, x: 14 },
      { t: 1.2, y: 16 },
    ],
  },
  /** To and fro over a surface. */
  sweep: {
    seconds: 1,
    keys: [
      { t: 0, x: -26, angle: 12 },
      { t: 0.25, x: 26, angle: -12 },
      { t: 0.5, x: -26, angle: 12 },
      { t: 0.75, x: 26, angle: -12 },
      { t: 1, x: -26, angle: 12 },
    ],
  },
  twist: {
    seconds: 0.8,
    keys: [
      { t: 0, angle: -24 },
      { t: 0.2, angle: 24 },
      { t: 0.4, angle: -24 },
      { t: 0.6, angle: 24 },
      { t: 0.8, angle: -24 },
    ],
  },
  burst: {
    seconds: 0.8,
    keys: [
      { t: 0, scaleX: 0.1, scaleY: 0.1, ease: 'quadOut' },
      { t: 0.22, scaleX: 1.3, scaleY: 1.3 },
      { t: 0.8, scaleX: 1.15, scaleY: 1.15 },
    ],
    alpha: [
      [0, 1],
      [0.4, 1],
      [0.8, 0],
    ],
  },
  rise: {
    seconds: 1.2,
    keys: [
      { t: 0, scaleX: 0.6, scaleY: 0.6 },
      { t: 1.2, y: 70, scaleX: 1.15, scaleY: 1.15 },
    ],
    alpha: [
      [0, 0],
      [0.2, 1],
      [0.7, 1],
      [1.2, 0],
    ],
  },
  glow: {
    seconds: 1.4,
    keys: [{ t: 0 }, { t: 0.7, scaleX: 1.12, scaleY: 1.12 }, { t: 1.4 }],
    alpha: [
      [0, 0.7],
      [0.7, 1],
      [1.4, 0.7],
    ],
  },
} satisfies Record<string, ThingMove>;

export type ThingMoveName = keyof typeof THING_MOVES;

/** Any drawing as a figure that can be played. */
export function rigOf(drawing: Drawing, names: Readonly<Record<string, ThingMoveName>>): Rig {
  // The level's own name becomes the key, so two names may play the same move.
  const moves = Object.entries(names).map(([key, name]): [string, MoveData] => {
    const move: ThingMove | undefined = THING_MOVES[name];
    if (!move) throw new Error(`no move "${name}"; there are: ${Object.keys(THING_MOVES).join(', ')}`);
    const shown: SlotKey[] = (move.alpha ?? [[0, 1]]).map(([t, alpha]) => ({ t, alpha }));
    // The word 'thing' ties the bone, the slot and the part below together; it has to be the same
    // in all three places.
    return [key, { seconds: move.seconds, bones: { thing: move.keys }, slots: { thing: shown } }];
  });
  // The only bone sits at 0, 0, so the drawing turns and scales about its own origin. To move the
  // pivot, shift the drawing beforehand, as `tooling` does.
  return {
    parts: { thing: drawing },
    figure: {
      width: Math.round(drawing.width),
      height: Math.round(drawing.height),
      bones: [{ name: 'thing', x: 0, y: 0 }],
      slots: [{ name: 'thing', bone: 'thing', picture: 'thing' }],
      moves: Object.fromEntries(moves),
      first: Object.keys(names)[0] ?? '',
    },
  };
}

/**
 * Corners alternate between the two radii, so a star has twice as many corners as points.
 * `star(46, 14, 4)` has eight, 45 degrees apart: the first at 0, -46, straight up because y runs
 * downward, the next on the inner radius at about 9.9, -9.9, and the third at 46, 0.
 */
const star = (outer: number, inner: number, points: number): string =>
  polygon(
    ...Array.from({ length: points * 2 }, (_, i): [number, number] => {
      const r = i % 2 ? inner : outer;
      const turn = (i * Math.PI) / points;
      return [Math.sin(turn) * r, -Math.cos(turn) * r];
    }),
  );

/**
 * Places and radii are shares of `size`: at 90 the side lobes sit 37.8 to the left and right with
 * radius 30.6. The last disc has no outline and covers the lines of the lobes that cross in the
 * middle, so they read as one cloud.
 */
const puff = (colour: string, size: number): Drawing =>
  stack(
    ...[
      [-0.42, 0.1, 0.34],
      [0.42, 0.1, 0.34],
      [0, -0.22, 0.44],
      [0, 0.22, 0.4],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x * size, y * size, r * size), colour, { line: 3 })),
    fill(ellipse(0, 0, size * 0.4), colour),
  );

/**
 * Functions and not finished drawings, so that only the effect asked for is drawn.
 */
export const EFFECTS = {
  explosion: () =>
    stack(cel(star(120, 70, 11), C.orange), fill(star(84, 48, 11), C.yellow), fill(star(48, 26, 9), '#FFF6E3')),
  smoke: () => puff('#D9D3EC', 90),
  dust: () => puff('#E8D5B5', 70),
  sparks: () => stack(cel(star(46, 14, 4), C.yellow), fill(star(22, 8, 4), '#FFFFFF')),
  stars: () => prop('dizzy', 90),
  hearts: () => prop('two-hearts', 90),
  water: () => prop('sweat-droplets', 90),
  // The smaller, stronger disc lies over the wider, fainter one, which makes the light fall off in
  // two steps toward the edge.
  glow: () =>
    stack(fill(ellipse(0, 0, 110), '#FFF2B0', { opacity: 0.5 }), fill(ellipse(0, 0, 70), '#FFF8D8', { opacity: 0.7 })),
  anger: () => prop('anger-symbol', 80),
} satisfies Record<string, () => Drawing>;

/** An effect with its usual move under the level's animation name. */
export function effect(name: keyof typeof EFFECTS, animation = 'animation'): Rig {
  // These two pulse between alpha 0.7 and 1 and end as they began; the moves for the other effects
  // fade out to 0.
  const loops = name === 'glow' || name === 'stars';
  // Smoke and hearts drift upward, and what is left, such as the explosion or the dust, bursts. As
  // the only name it also becomes `first` of the figure.
  return rigOf(EFFECTS[name](), {
    [animation]: loops ? 'glow' : name === 'smoke' || name === 'hearts' ? 'rise' : 'burst',
  });
}
