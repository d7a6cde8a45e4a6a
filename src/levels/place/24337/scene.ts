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
    actor('boy', spot(500, 704), { scale: 0.72 }),
    node(
      'tower',
      { at: spot(500, 478) },
      ...Array.from({ length: 12 }, (_, i) =>
        sprite(`load${i + 1}=load${i + 1}`, { at: [i % 2 ? 16 : -14, i * 33], angle: i % 2 ? 6 : -7 }),
      ),
    ),
  ],
  innocent: [thing('cheap', spot(264, 684)), thing('seat', spot(736, 684))],
  above: [
    lastScene(
      'lane',
      actor('granny', screenSpot(776, 1290), { scale: 1.15 }),
      actor('sayer', screenSpot(450, 1270), { scale: 1.6 }),
      thing('basket', screenSpot(606, 1080)),
    ),
  ],
});
