import { actor, lastScene, node, placeScene, screenSpot, spot, sprite, thing } from '../../../common/place/index.ts';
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
    actor('boy', spot(500, 706), { scale: 0.8 }),
    node(
      'tower',
      { at: spot(500, 448) },
      sprite('tray=tray', { at: [0, -6] }),
      ...Array.from({ length: 12 }, (_, i) =>
        sprite(`load${i + 1}=load${i + 1}`, {
          at: [(i % 2 ? 40 : -40) + (i % 3) * 4 - 4, 36 + (i >> 1) * 54],
          angle: i % 2 ? 6 : -7,
        }),
      ),
    ),
  ],
  innocent: [thing('cheap', spot(264, 684)), thing('seat', spot(736, 684))],
  above: [
    lastScene(
      'lane',
      actor('boss', screenSpot(792, 1300), { scale: 1 }),
      actor('granny', screenSpot(208, 1300), { scale: 1 }),
      sprite('own=own', { at: screenSpot(500, 752), ownOrigin: true }),
      actor('sayer', screenSpot(500, 1310), { scale: 1.42 }),
    ),
  ],
});
