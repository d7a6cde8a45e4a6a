import { actor, bubbleOf, findScene, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import { AT_ONCE, ORDER } from './order.ts';
import texts from './texts.ts';

/** Where each failure is made, and where its other half lies until then. */
const PLACES: Readonly<Record<number, readonly [base: XY, part: XY]>> = {
  1: [spot(330, 150), spot(290, 420)],
  2: [spot(236, 676), spot(684, 668)],
  3: [spot(176, 420), spot(430, 100)],
  4: [spot(216, 280), spot(60, 690)],
  5: [spot(790, 396), spot(640, 140)],
  6: [spot(784, 670), spot(694, 400)],
  7: [spot(906, 400), spot(740, 170)],
  8: [spot(716, 280), spot(856, 690)],
  9: [spot(146, 690), spot(600, 296)],
  10: [spot(516, 300), spot(90, 420)],
  11: [spot(924, 560), spot(850, 220)],
  12: [spot(516, 664), spot(946, 690)],
};
const pairs = Object.entries(PLACES);
const isLate = (id: string) => ORDER.indexOf(Number(id)) >= AT_ONCE;

export default findScene({
  id: -22393,
  level,
  texts,
  scenery: [
    ...pairs.map(([id, [at]]) => sprite(`base${id}=base${id}`, { at, active: !isLate(id) })),
    actor('zhenXing', spot(390, 690), { scale: 0.84 }),
    actor('landlady', spot(580, 690), { scale: 0.84 }),
    actor('despair', spot(380, 690), { scale: 0.84, active: false }),
    actor('sits', spot(590, 706), { scale: 0.84, active: false }),
  ],
  finds: Object.fromEntries(pairs.map(([id, [at]]) => [id, { at, hidden: true }])),
  things: Object.fromEntries(
    pairs.map(([id, [, at]]) => [`part${id}`, { picture: `part${id}`, at, active: !isLate(id) }]),
  ),
  front: [
    bubbleOf('甄行:man', spot(330, 270), { tail: 50, size: [330, 110] }),
    bubbleOf('方冬梅', spot(620, 270), { name: 'nodeTalk', tail: -30, size: [330, 110] }),
  ],
});
