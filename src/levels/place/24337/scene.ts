/*
 * Builds the street scene from the banner positions in signs.ts. PLACES feeds both the shop
 * pictures and the numbered landing places, so the two lists must keep the same order. The tray
 * holds six loads, tilted in turn to either side, and the twelfth item stays outside it as the
 * padding.
 */
import {
  actor,
  lastScene,
  node,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import { GAPS, PLACES } from './signs.ts';
import texts from './texts.ts';

/**
 * Keys count from 1. Place 1 starts from [196, 86], and its gap is (8 + 2 * 32 + 23) * 0.78 =
 * 74.1, so it lies at [196, 160.1].
 */
export default placeScene({
  id: -24337,
  level,
  texts,
  places: Object.fromEntries(
    PLACES.map(([x, y], i) => [i + 1, { at: [x, y + (GAPS[i] ?? 0), 3] as const, as: `on${i + 1}` }]),
  ),
  scenery: [
    ...PLACES.map(([x, y], i) => sprite(`s${i + 1}=shop${i + 1}`, { at: spot(x, y), ownOrigin: true })),
    standing('legs', spot(500, 340), { scale: 1.08 }),
  ],
  // What he wears on his chest is the twelfth.
  front: [
    node(
      'tower',
      { at: spot(500, 340), scale: 0.92 },
      sprite('tray=tray', { at: [0, -6] }),
      ...[32, 76, 112, 150, 186, 222].map((y, i) =>
        sprite(`load${i + 1}=load${i + 1}`, { at: [i % 2 ? 12 : -12, y], angle: i % 2 ? 5 : -5 }),
      ),
    ),
    thing('padding', spot(500, 563), { z: 4, scale: 1.33 }),
  ],
  innocent: [
    actor('boy', spot(500, 708), { scale: 1.34 }),
    thing('errands', spot(500, 220), [170, 220]),
    thing('cheap', spot(264, 684)),
    thing('seat', spot(736, 684)),
  ],
  above: [
    lastScene(
      'lane',
      actor('sayer', screenSpot(370, 1322), { scale: 1.75 }),
      thing('baby', screenSpot(370, 1140), { scale: 1.2 }),
      standing('again', screenSpot(370, 830)),
      actor('granny', screenSpot(744, 1322), { scale: 1.15 }),
    ),
  ],
});
