/*
 * Describes the level's stage as plain data and hands it to basketScene together with the rules
 * and wording from its sibling modules. The basket's place is kept once and reused for its back
 * and its rope, so they move together. The pictures for the ending are kept apart from the playing
 * stage and placed through screenSpot.
 */
import {
  actor,
  basketScene,
  lastScene,
  screenSpot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the rope hangs down, and the basket at its end. */
const BASKET: XY = [-238, -64];

/**
 * All of them start inactive. Two spots are shared, [270, 191] and [286, 29], so two pictures of
 * one spot shown together would overlap.
 */
const NEIGHBOURS: readonly (readonly [name: string, at: XY, scale: number])[] = [
  ['dim', [270, 191], 0.7],
  ['burnt', [90, 191], 0.7],
  ['smeared', [270, 191], 0.7],
  ['torn', [286, 29], 0.86],
  ['single', [286, 29], 0.86],
];

/**
 * The goods are the ids 10 to 27, once each in mixed order.
 */
export default basketScene({
  id: -23588,
  level,
  texts,
  goods: [18, 13, 19, 25, 10, 22, 14, 20, 11, 24, 17, 21, 26, 15, 23, 12, 27, 16],
  shelves: { row: 9, top: -196, step: 108, across: 81, scale: 0.93 },
  basket: BASKET,
  scenery: [
    standing('window', [-250, 326], { scale: 0.76 }),
    actor('granny', [-250, 234], { scale: 0.52 }),
    standing('sill', [-250, 326], { scale: 0.76 }),
    thing('floor', [-334, 286]),
    ...NEIGHBOURS.map(([name, at, scale]) => standing(name, at, { active: false, scale })),
    thing('gust', [-122, 250]),
    actor('keeper', [42, -290], { scale: 0.98 }),
    standing('stall', [0, 0]),
    standing('back=basketBack', BASKET),
    standing('rope', [BASKET[0], BASKET[1] + 82]),
  ],
  above: [
    lastScene(
      'served',
      standing('window=pane', screenSpot(436, 660), { scale: 1.1 }),
      actor('cook', screenSpot(436, 794), { scale: 0.75 }),
      standing('sill=ledge', screenSpot(436, 660), { scale: 1.1 }),
      sprite('back=hamper', { at: screenSpot(436, 1190), ownOrigin: true, scale: 1.2 }),
      standing('line', screenSpot(436, 1092), { scale: 1.2 }),
      standing('meal', screenSpot(436, 1190), { scale: 1.2 }),
      sprite('basket=wicker', { at: screenSpot(436, 1190), ownOrigin: true, scale: 1.2 }),
      actor('fed', screenSpot(700, 1340), { scale: 1.04 }),
      standing('cat', screenSpot(212, 1330), { scale: 1.1 }),
    ),
  ],
});
