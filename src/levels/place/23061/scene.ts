/*
 * Builds the eight pages of the level and the closing picture above them. PAGES says who wears
 * what and where each figure stands; the export adds the guard's bubble to each page, and
 * pagedScene joins this with the wording from texts.ts. The two sides meet by page index and by
 * thing id, so both must keep the same order.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  type PageParts,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Entry i goes with page i of texts.ts: `wears` and `places` together hold the ids of that page's
 * parts, 25 in all. 41 and 59 are placed beside the wearer, not worn.
 */
const PAGES: readonly PageParts[] = [
  { wears: [35, 36, 37], at: [640, 648], scale: 1.06, innocent: [thing('water', spot(512, 598))] },
  { wears: [38, 39, 40], at: [350, 716], scale: 1.12 },
  { wears: [42, 43], places: { 41: [508, 606, 2] }, at: [650, 716], scale: 1.12 },
  { wears: [44, 45, 46], at: [350, 648], scale: 1.12 },
  { wears: [47, 48, 49], at: [650, 648], scale: 1.06, innocent: [thing('bank', spot(512, 616))] },
  { wears: [50, 51, 52], at: [350, 648] },
  { wears: [53, 54, 55], at: [650, 716], scale: 1.12 },
  { wears: [56, 57, 58], places: { 59: [220, 570, 2] }, at: [390, 648], scale: 1.04 },
];

/**
 * The bubble takes the side away from the figure: page 0 stands at x 640 and gets its bubble at
 * 360, page 1 at 350 and 640. A page put in between would upset this alternation.
 */
export default pagedScene({
  id: -23061,
  level,
  texts,
  // She speaks below her screen: what she says is about the picture on it.
  pages: PAGES.map((page, i) => ({
    ...page,
    front: [bubbleOf('安检员:woman', spot(i % 2 ? 640 : 360, 446), { tail: i % 2 ? 110 : -110, name: `guard${i}` })],
  })),
  above: [
    lastScene(
      'sea',
      // The others are far out; one is beside us, and passes.
      actor('onFlute', screenSpot(236, 878), { scale: 0.16 }),
      actor('onCase', screenSpot(300, 884), { scale: 0.17 }),
      actor('onSword', screenSpot(372, 890), { scale: 0.18 }),
      actor('inBasket', screenSpot(700, 884), { scale: 0.17 }),
      actor('onFan', screenSpot(768, 892), { scale: 0.18 }),
      actor('onLotus', screenSpot(262, 1010), { scale: 0.3 }),
      actor('onGourd', screenSpot(752, 1000), { scale: 0.26 }),
      actor('onDonkey', screenSpot(510, 1130), { scale: 1.2 }),
      sprite('cabin=cabin', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});
