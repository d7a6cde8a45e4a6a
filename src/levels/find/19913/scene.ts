/*
 * Sets out the desk level and joins the rules, the texts and the drawings. One table gives each
 * good a place on his side and one on hers; the finds, the things to drag and the hidden heap
 * sprites are all derived from it, so their numbers cannot drift apart. The node names given here
 * are the ones the rules in index.ts show, hide and move, so renaming one means changing both.
 */
import {
  actor,
  bubbleOf,
  findScene,
  lastScene,
  node,
  type Prefab,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/find/index.ts';
import { bill } from './bill.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Used for `dusty` and for good 4 alike, because the clean globe has to appear exactly where the
 * dusty one stood.
 */
const DUSTY = spot(780, 352);
/** Where each thing is on his side, and where it lands on hers. */
const GOODS: Readonly<Record<number, readonly [from: XY, to: XY]>> = {
  1: [spot(456, 508), spot(386, 484)],
  2: [spot(444, 198), spot(194, 512)],
  3: [spot(544, 502), spot(386, 454)],
  4: [DUSTY, spot(196, 450)],
  5: [spot(542, 206), spot(388, 522)],
  6: [spot(622, 658), spot(240, 536)],
  7: [spot(782, 230), spot(206, 336)],
  8: [spot(778, 502), spot(200, 396)],
  9: [spot(650, 200), spot(288, 312)],
  10: [spot(770, 642), spot(386, 402)],
};
/**
 * `Object.entries` turns the numbers into strings, which is why the checks below compare with '4'
 * and '7'.
 */
const LIST = Object.entries(GOODS);

/** What she has taken is hers: the ring is drawn around her. */
const TAKEN = { at: spot(288, 440), size: [190, 330] as XY };

/**
 * Skips the first spot and takes the second, the one on her side. The sprite starts inactive; the
 * rule that hides `goods3`, for instance, shows `heap3`.
 */
const heaped = ([id, [, at]]: (typeof LIST)[number]): Prefab =>
  sprite(`${id}=heap${id}`, { at, scale: 0.8, active: false });

/**
 * Good 4 starts inactive because `dusty` stands in its place until it is wiped. `eraser` and
 * `node_hammer` wait in the same way for the closing steps.
 */
export default findScene({
  id: -19913,
  level,
  texts,
  scenery: [
    actor('debtor', spot(650, 646), { scale: 1.04 }),
    actor('creditor', spot(288, 690), { scale: 0.92 }),
    standing('desk', spot(500, 540)),
    ...LIST.map(heaped),
    bill(spot(288, 600)),
  ],
  innocent: [sprite('glass=glassBox', { at: spot(650, 458), scale: 1.2 })],
  taps: [
    node('carving', { at: spot(480, 614), size: [120, 60] }),
    node('redLine', { at: spot(400, 600), size: [64, 190] }),
    node('wallLine', { at: spot(400, 290), size: [44, 420] }),
  ],
  finds: Object.fromEntries(LIST.map(([id, [at]]) => [id, { at, painted: true, mark: TAKEN }])),
  things: {
    ...Object.fromEntries(
      LIST.map(([id, [at]]) => [`goods${id}`, { picture: id, at, active: id !== '4', scale: id === '7' ? 0.84 : 1 }]),
    ),
    dusty: { picture: 'dusty', at: DUSTY },
    duster: { picture: 'duster', at: spot(318, 176) },
    cash: { picture: 'cash', at: spot(431, 350) },
    mobile: { picture: 'mobile', at: spot(476, 344) },
    radio: { picture: 'radio', at: spot(526, 350) },
    cap: { picture: 'cap', at: spot(686, 668) },
    party: { picture: 'party', at: spot(782, 126), scale: 0.84 },
  },
  front: [
    sprite('rolling=rolling', { at: spot(444, 240), active: false }),
    thing('eraser', spot(650, 460), { active: false }),
    sprite('hammer=node_hammer', { at: spot(780, 420), active: false }),
    bubbleOf('纪璋:woman', spot(282, 256), { name: 'node_woman_talk_top', size: [232, 104] }),
    bubbleOf('莫欢:youngMan', spot(650, 126), { name: 'node_man_talk', tail: 58, size: [340, 94] }),
  ],
  above: [
    lastScene(
      'sold',
      actor('he', screenSpot(728, 1356), { scale: 1.72 }),
      actor('she', screenSpot(504, 1356), { scale: 1.72 }),
      standing('bench', screenSpot(0, 0)),
      standing('heap', screenSpot(236, 1092), { scale: 1.08 }),
      standing('scarf', screenSpot(0, 0)),
      standing('whole', screenSpot(612, 1190)),
    ),
  ],
});
