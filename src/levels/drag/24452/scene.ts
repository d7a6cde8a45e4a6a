/*
 * Sets out the room in layers and gives each picture its place, while the rules in `level` decide
 * what is seen when. Pictures that are swapped for one another share one spot, with the later ones
 * inactive, so a swap does not make the figure jump. The names here have to match those in the
 * rules: each sold `m_` has its `load` on the cart, and the things numbered 9 to 18 are the ones
 * that want something.
 */
import {
  actor,
  lastScene,
  screenSpot,
  sprite,
  standing,
  thing,
  tokenScene,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What is sold lies on the cart, and is taken off it again. */
const load = (id: number, x: number, y: number, angle = 0) =>
  sprite(`m_${id}=load${id}`, { at: [x, y], scale: 0.5, angle, active: false });

/** So many side by side on the cart. */
const heap = (count: number, y: number): XY[] =>
  Array.from({ length: count }, (_, i) => [236 + (i - (count - 1) / 2) * 68, y]);

/**
 * `tokens` has ten places, 4 + 3 + 2 on the cart and one in his arms, as many as the rules have
 * wants; `card` and `paper` are each wanted twice, which is why eight kinds need ten places. The
 * row of four lies at x 134, 202, 270 and 338. `tendril` starts at 0.06 and grows by 0.105 nine
 * times, which makes 1.005 and is capped at 1.
 */
export default tokenScene({
  id: -24452,
  level,
  texts,
  token: ['tyre', 'pan', 'card', 'paper', 'wool', 'glass', 'brolly', 'yam'],
  // On the cart, and the last one in his arms.
  tokens: [...heap(4, -346), ...heap(3, -282), ...heap(2, -218), [-112, -104]],
  scenery: [
    standing('kai', [318, -118], { active: false }),
    standing('gui', [318, -118]),
    actor('grandma', [-236, -50], { scale: 0.62, by: 'lap' }),
    standing('pre', [56, -300]),
    actor('ye', [-112, -276], { scale: 0.94 }),
    actor('hugging', [-112, -276], { scale: 0.94, active: false }),
    actor('offering', [-112, -276], { scale: 0.94, active: false }),
    actor('glad', [-112, -276], { scale: 0.94, active: false }),
    load(7, 186, -348),
    load(2, 250, -352),
    load(1, 216, -326),
    load(6, 286, -350),
    load(5, 300, -320, 60),
    load(4, 240, -318),
    load(3, 176, -310),
    standing('cart', [236, -440]),
  ],
  innocent: [
    standing('mug', [-226, -36], { z: 1 }),
    thing('wedding', [-88, 262]),
    actor('man', [214, -262], { scale: 0.78, z: -1 }),
  ],
  front: [
    actor('robbed', [214, -262], { scale: 0.78, active: false }),
    standing('tendril', [-104, -128], { scale: 0.06, active: false }),
    thing('cap', [76, 236], { scale: 1.1, active: false }),
    thing('btn', [56, -130]),
    thing('m_1', [-236, 250]),
    thing('m_2', [-128, -444]),
    thing('m_3', [-236, 152]),
    thing('m_4', [-316, -30]),
    thing('m_5', [216, 246]),
    thing('m_6', [-290, -330]),
    thing('m_7', [-322, -184]),
    thing('m_8', [318, -10], { active: false }),
  ],
  above: [
    lastScene(
      'office',
      actor('proud', screenSpot(446, 1158), { scale: 1.06 }),
      actor('weighed', screenSpot(640, 1196), { scale: 1.3, by: 'lap' }),
      standing('grip', screenSpot(640, 1092), { scale: 0.9 }),
      standing('chief', screenSpot(296, 1330)),
    ),
  ],
  things: {
    9: { at: [-236, 158], z: -3 },
    10: { at: [56, 256], z: -2 },
    11: { at: [-236, 118], z: -1 },
    12: { at: [-320, -50], z: 1 },
    13: { at: [222, 200], z: -1 },
    14: { at: [-290, -440], z: 3 },
    15: { at: [-216, -216], z: 2, scale: 0.9 },
    16: { at: [-130, -432], z: 3, scale: 1.1 },
    17: { at: [-92, 130], z: 0 },
    18: { at: [56, -300], z: 3 },
  },
});
