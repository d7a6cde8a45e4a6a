/*
 * Lays out the board and the ending as data that goes to radicalScene with level, texts and
 * SPELLING. The neighbours are listed before the wall, so that it covers them, and the mist after
 * the seven pigs, so that it covers those.
 */
import {
  actor,
  lastScene,
  node,
  radicalScene,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/machine/index.ts';
import level, { NEIGHBOURS } from './index.ts';
import texts, { SPELLING } from './texts.ts';

/** The fog in which the pig stands; a finger wipes it away. */
const PUFFS = [
  [-80, 22, 1.1],
  [62, 12, 1.1],
  [-10, 10, 1.4],
  [-96, -34, 1.2],
  [84, -44, 1.15],
  [0, -48, 1.35],
] as const;

/**
 * At first pig1 is the active one of the seven. Puffs with an odd index get the tint; for the
 * others i % 2 is 0, which spreads to nothing.
 */
export default radicalScene({
  id: -22706,
  level,
  texts,
  spelling: SPELLING,
  lower: 28,
  orderRandom: true,
  people: [
    thing('pole', [-336, 96]),
    // Whoever has something to say looks over the wall for it.
    ...Object.values(NEIGHBOURS).map((name) => actor(name, [-48, -216], { scale: 0.96, active: false })),
    standing('wall', [0, -24]),
    ...[1, 2, 3, 4, 5, 6, 7].map((i) => standing(`pig${i}`, [176, -14], { scale: 1.42, active: i === 1 })),
    node(
      'mist',
      { at: [170, 88], size: [360, 250] },
      ...PUFFS.map(([x, y, scale], i) =>
        sprite('puff=puff', { at: [x, y], scale, inner: true, ...(i % 2 && { tint: 0xe6eaf8 }) }),
      ),
    ),
  ],
  last: [
    lastScene(
      'found',
      standing('village', screenSpot(0, 0)),
      sprite('pole=post', { at: screenSpot(190, 930), scale: [1.2, 1.9] }),
      actor('uncle', screenSpot(494, 1270), { scale: 1.08, angle: 38 }),
      standing('vest', screenSpot(476, 1152)),
      actor('pig', screenSpot(705, 1308), { scale: 0.66 }),
    ),
  ],
});
