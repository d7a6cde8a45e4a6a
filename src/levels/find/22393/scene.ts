/*
 * Works out where each pair hangs, stands and is found, and builds the attic and the closing
 * dinner from that. Both halves of a pair, its find and its runaway sprite take their places from
 * the same slot, so they stay together when the order changes. The rules next door switch pairs on
 * and off by the names made here.
 */
import {
  actor,
  bubbleOf,
  findScene,
  label,
  lastScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import { AT_ONCE, FLEE, ORDER } from './order.ts';
import texts from './texts.ts';

/** Four things hang from the beam, four stand on the bench: what is stuck together makes room for the next two. */
const HOOKS = [236, 380, 620, 764];
/**
 * The gap between 352 and 618 keeps the middle of the bench free for the score.
 */
const BENCH = [232, 352, 618, 744];
const pairs = ORDER.map((id, i) => {
  // A pair takes the slot of the one four places before it, which is just the pair whose find
  // brings it in. Slot 0 goes to 2, then 8, then 4, so no newcomer lands on an occupied hook.
  const slot = i % AT_ONCE;
  const active = i < AT_ONCE;
  return { id, active, hook: spot(HOOKS[slot] ?? 500, 262), stand: BENCH[slot] ?? 500 };
});

/** What has failed stays: under the roof, on his shelf, or wherever it ran. */
const KEPT: readonly (readonly [id: number, x: number, y: number])[] = [
  [5, 236, 114],
  [3, 336, 118],
  [1, 664, 114],
  [6, 766, 116],
  [8, 196, 566],
  [11, 264, 566],
  [9, 332, 568],
  [4, 398, 566],
  [7, 352, 662],
  [10, 412, 664],
  [2, 520, 682],
  [12, 576, 590],
];

export default findScene({
  id: -22393,
  level,
  texts,
  scenery: [
    actor('zhenXing', spot(486, 690)),
    standing('bench', spot(500, 494)),
    label('tally', '88', { at: spot(546, 555), size: [70, 40], fontSize: 30, weight: 900, colour: '#FFF3D0' }),
    ...KEPT.map(([id, x, y]) => thing(`kept${id}`, spot(x, y), { active: false, scale: 0.56 })),
    ...pairs.map(({ id, active, stand }) => standing(`base${id}`, spot(stand, 484), { active })),
    standing('hatch', spot(708, 676)),
    actor('landlady', spot(716, 812), { scale: 0.84 }),
  ],
  innocent: [standing('glue', spot(200, 694)), standing('manual', spot(278, 694))],
  finds: Object.fromEntries(pairs.map(({ id, stand }) => [id, { at: FLEE[id] ?? spot(stand, 430), hidden: true }])),
  things: Object.fromEntries(
    pairs.map(({ id, active, hook }) => [`part${id}`, { picture: `part${id}`, at: hook, active }]),
  ),
  front: [
    ...pairs
      .filter(({ id }) => FLEE[id])
      .map(({ id, stand }) => sprite(`${id}=flee${id}`, { at: spot(stand, 430), active: false })),
    bubbleOf('甄行:man', spot(500, 134), { tail: 0, size: [330, 104] }),
    bubbleOf('方冬梅', spot(440, 610), { name: 'nodeTalk', tail: -30, size: [300, 104] }),
  ],
  above: [
    lastScene(
      'dinner',
      actor('shares', screenSpot(252, 1304), { scale: 1.42 }),
      actor('eats', screenSpot(748, 1304), { scale: 1.42 }),
      standing('table', screenSpot(500, 1080), { scale: 1.18 }),
      standing('noodle', screenSpot(500, 924), { scale: 1.18 }),
    ),
  ],
});
