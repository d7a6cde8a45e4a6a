/*
 * Builds the strip scene in which photos are dragged to their evenings while a ladder loses its
 * rungs. The board carries the wall, the rails and one rung per evening; each evening is linked to
 * a spot in the girl's pile, where its rung ends up. The dinner that closes the level lies above
 * all this.
 */
import {
  actor,
  grid,
  lastScene,
  screenSpot,
  sprite,
  standing,
  stripScene,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level, { EVENINGS } from './index.ts';
import texts from './texts.ts';

/**
 * Row by row this is the order of DAYS in pictures.ts, from id 4 on the first evening to 15 on the
 * last.
 */
const days = grid(
  [
    [4, 13, 12, 11, 10],
    [9, 8, 7, 6, 5],
    [14, 3, 2, 1, 15],
  ],
  [144, 154],
  -16,
);
/** The fourteen rungs of the ladder that he carries, and the one that each evening costs. */
const rungAt = (evening: number): XY => [88 - evening * 32, 354];

/**
 * Rungs start at x 88 and go left by 32, so fourteen of them end at -328, each end 18 inside the
 * rails. The pile fills two columns, left then right, 13 lower for each pair: evening index 5
 * lands at [96, 142], turned 90 degrees to lie flat. Each grandparent shares an x with a seat, so
 * move them together.
 */
export default stripScene({
  id: -22951,
  level,
  texts,
  board: [
    thing('wall', [0, 0]),
    thing('rails', [-120, 354]),
    ...EVENINGS.map((_, i) => sprite(`rung=rung${i + 1}`, { at: rungAt(i), ownOrigin: true })),
  ],
  start: -86,
  innocent: [
    actor('young', [-130, 108], { scale: 0.72 }),
    actor('girl', [216, 108], { scale: 0.74 }),
    standing('sawdust', [-262, 106]),
  ],
  above: [
    lastScene(
      'dinner',
      standing('seat=seatLeft', screenSpot(290, 1250), { scale: 1.15 }),
      standing('seat=seatRight', screenSpot(700, 1250), { scale: 1.15 }),
      actor('grandpa', screenSpot(290, 1136), { by: 'lap', scale: 1.18 }),
      actor('grandma', screenSpot(700, 1136), { by: 'lap', scale: 1.18 }),
      standing('table', screenSpot(500, 1300)),
      thing('stub', screenSpot(250, 1306)),
    ),
  ],
  frame: 'own',
  size: [130, 147],
  plates: false,
  // She keeps what she has sawn off, in a pile at her feet.
  links: Object.fromEntries(
    EVENINGS.map((id, i) => [
      id,
      { at: [26 + (i % 2) * 70, 116 + Math.floor(i / 2) * 13] as const, angle: 90, picture: 'rung' },
    ]),
  ),
  spots: days,
});
