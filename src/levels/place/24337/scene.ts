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

export default placeScene({
  id: -24337,
  level,
  texts,
  places: Object.fromEntries(
    PLACES.map(([x, y], i) => [i + 1, { at: [x, y + (GAPS[i] ?? 0), 3] as const, as: `on${i + 1}` }]),
  ),
  scenery: [
    ...PLACES.map(([x, y], i) => sprite(`s${i + 1}=shop${i + 1}`, { at: spot(x, y), ownOrigin: true })),
    standing('legs', spot(500, 420)),
    actor('boy', spot(500, 706), { scale: 0.92 }),
    node(
      'tower',
      { at: spot(500, 424) },
      sprite('tray=tray', { at: [0, -6] }),
      ...Array.from({ length: 12 }, (_, i) =>
        sprite(`load${i + 1}=load${i + 1}`, {
          at: [(i % 2 ? 40 : -40) + (i % 3) * 4 - 4, 34 + (i >> 1) * 48],
          angle: i % 2 ? 6 : -7,
        }),
      ),
    ),
  ],
  innocent: [thing('cheap', spot(264, 684)), thing('seat', spot(736, 684))],
  above: [
    lastScene(
      'lane',
      standing('own', screenSpot(500, 664), { scale: 0.9 }),
      actor('sayer', screenSpot(500, 1320), { scale: 1.32 }),
      thing('baby', screenSpot(500, 1186), { scale: 0.98 }),
      actor('boss', screenSpot(818, 1328), { scale: 0.84 }),
      actor('granny', screenSpot(182, 1328), { scale: 0.84 }),
    ),
  ],
});
