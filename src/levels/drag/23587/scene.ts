/*
 * Lays out the stall: guests behind the bar, trays and bowl before it, and the closing scene
 * above. The level finds its nodes by the names given here, and seats come from the level itself,
 * so that guests, plates and bubbles agree with the place where it expects a bag. Each food has
 * three nodes, one in the tray, one that flies and one in the bowl.
 */
import {
  actor,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
  standing,
  talkBubble,
  type XY,
} from '../../../common/drag/index.ts';
import { button } from '../../../engine/parts/prefabs.ts';
import level, { SEATS } from './index.ts';
import texts from './texts.ts';

/**
 * The order decides the place in the trays and in the bowl. The level reads the id from the node's
 * name after its first letter.
 */
const FOODS = [4, 6, 2, 7, 8, 5, 11, 3, 13, 44, 49, 59, 12, 9];
/**
 * Seven to a row: index 0 is at [-309, -274], index 7 right under it at [-309, -394].
 */
const tray = (i: number): XY => [((i % 7) - 3) * 103, i < 7 ? -274 : -394];
/**
 * Odd places are 16 higher, so the heap looks loose: index 0 is at [-118, -138], index 1 at [-84,
 * -122].
 */
const bowl = (i: number): XY => [((i % 5) - 2) * 34 - 50, -138 + (i % 2) * 16];
/** Who sits farther away is smaller. */
const size = (i: number): number => [0.78, 0.9, 0.78, 0.9, 1][i] ?? 1;
/**
 * Same names in the same order as in the level, since the index also picks seat and size.
 */
const guests = ['nan', 'jianshen', 'zhuixing', 'pan', 'gou'];

export default levelScene(
  {
    id: -23587,
    level,
    texts,
    above: [
      lastScene(
        'home',
        actor('found', screenSpot(226, 1300), { scale: 1.3 }),
        sprite('finder=finder', { at: screenSpot(622, 1270), ownOrigin: true, scale: 2 }),
      ),
    ],
  },
  sprite('bg=back', { size: [1000, 1750] }),
  ...SEATS.slice(0, 4).map(([x, y], i) => standing(`stool=stool${i + 1}`, [x, y + 4], { scale: size(i) })),
  standing('piano', [286, -40], { active: false }),
  standing('ears', [0, -76]),
  ...guests.map((name, i) => {
    const [x, y] = SEATS[i] ?? [0, 0];
    // The drop of 136 shrinks with the guest, so each shows the same part of himself above the
    // bar. For nan that is 14 - 136 * 0.78, about -92. The dog is drawn with his paws at zero and
    // needs none.
    return actor(name, [x, name === 'gou' ? y : y - 136 * size(i)], { scale: size(i), active: false });
  }),
  node('guest_box', { at: [0, 60], size: [210, 330] }),
  standing('bar', [0, 0]),
  standing('trays', [0, 0]),
  ...SEATS.flatMap(([x, y], i) => [
    standing(`plate${i + 1}`, [x * 0.98, y - 46], { active: false }),
    standing(`bag=bag${i + 1}`, [x * 0.98, y - 50], { scale: 0.66, active: false }),
  ]),
  standing('sauce', [0, -24]),
  // The whole tray answers to a finger, not only what lies in it.
  node(
    'food',
    {},
    ...FOODS.map((id, i) => node(`f${id}`, { at: tray(i), size: [102, 118] }, sprite(`${id}=lies${id}`))),
  ),
  standing('bowlBack', [-50, -150]),
  node('food_select', {}, ...FOODS.map((id, i) => sprite(`${id}=in${id}`, { at: bowl(i), scale: 0.7 }))),
  standing('bowl', [-50, -150]),
  node('food_fixed', { z: 20 }, ...FOODS.map((id) => sprite(`${id}=fly${id}`, { active: false }))),
  actor('yanwu', [-50, -140], { z: 21 }),
  sprite('bag=packing_tape', { at: [-50, -140], z: 22 }),

  button('packing_btn', { at: [140, -164], size: [130, 96], z: 23 }, sprite('pack=packing')),
  ...SEATS.map(([x], i) => talkBubble(`talk${i + 1}`, [0, 352], x * 0.8, [560, 104])),
);
