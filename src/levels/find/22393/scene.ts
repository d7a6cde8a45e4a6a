import {
  actor,
  bubbleOf,
  findScene,
  label,
  lastScene,
  screenSpot,
  spot,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import { AT_ONCE, ORDER } from './order.ts';
import texts from './texts.ts';

/** Four things hang from the beam, four stand on the bench: what is stuck together makes room for the next two. */
const HOOKS = [236, 380, 620, 764];
const BENCH = [232, 352, 618, 744];
const pairs = ORDER.map((id, i) => {
  const slot = i % AT_ONCE;
  const active = i < AT_ONCE;
  return { id, active, hook: spot(HOOKS[slot] ?? 500, 262), stand: BENCH[slot] ?? 500 };
});

/** What has failed stays: the lunch under the roof, the sandal at the beam, the clock wherever it ran. */
const KEPT: readonly (readonly [id: number, x: number, y: number])[] = [
  [5, 212, 112],
  [6, 292, 196],
  [3, 372, 118],
  [10, 630, 118],
  [1, 708, 112],
  [8, 790, 116],
  [9, 430, 574],
  [7, 180, 570],
  [4, 262, 570],
  [11, 790, 582],
  [2, 772, 672],
  [12, 694, 592],
];

export default findScene({
  id: -22393,
  level,
  texts,
  scenery: [
    actor('zhenXing', spot(486, 664), { scale: 0.84 }),
    label('tally', '88', { at: spot(532, 229), size: [70, 40], fontSize: 30, weight: 900, colour: '#FFF3D0' }),
    ...KEPT.map(([id, x, y]) => thing(`kept${id}`, spot(x, y), { active: false, scale: 0.56 })),
    standing('bench', spot(500, 494)),
    ...pairs.map(({ id, active, stand }) => standing(`base${id}`, spot(stand, 484), { active })),
    actor('landlady', spot(604, 800), { scale: 0.78 }),
  ],
  innocent: [standing('glue', spot(232, 672)), standing('manual', spot(330, 676))],
  finds: Object.fromEntries(pairs.map(({ id, stand }) => [id, { at: spot(stand, 430), hidden: true }])),
  things: Object.fromEntries(
    pairs.map(({ id, active, hook }) => [`part${id}`, { picture: `part${id}`, at: hook, active }]),
  ),
  front: [
    bubbleOf('甄行:man', spot(500, 134), { tail: 0, size: [330, 104] }),
    bubbleOf('方冬梅', spot(640, 440), { name: 'nodeTalk', tail: -30, size: [330, 110] }),
  ],
  above: [
    lastScene(
      'dinner',
      actor('shares', screenSpot(290, 1270), { scale: 1.2 }),
      actor('eats', screenSpot(710, 1270), { scale: 1.2 }),
      standing('table', screenSpot(500, 1080)),
      standing('noodle', screenSpot(500, 948)),
      thing('vinegar', screenSpot(500, 1250), { scale: 1.1 }),
    ),
  ],
});
