/*
 * Builds the scene from the table of windows: each gives a place for its person, a node to touch,
 * and two figures that stay inactive until the level shows them. Windows with an entry in
 * `HEIGHTS` get a second place, for what was saved. The ids have to agree with those the level
 * uses in its moves and its closing.
 */
import { actor, node, type Place, placeScene, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { WINDOWS } from './windows.ts';

/**
 * Turned into numbers, so that `id + 10` adds.
 */
const all = Object.entries(WINDOWS).map(([id, window]) => ({ id: Number(id), ...window }));
/** What was saved stands beside whoever saved it, on the sill. */
const HEIGHTS: Readonly<Record<number, number>> = { 1: 56, 2: 54, 3: 54, 4: 58, 5: 108, 8: 56, 9: 60 };

export default placeScene({
  id: -21292,
  level,
  texts,
  places: {
    ...Object.fromEntries(all.map(({ id, at }): [number, Place] => [id, { at, as: `lit${id}`, was: `dark${id}` }])),
    ...Object.fromEntries(
      all.flatMap(({ id, at: [x, y] }): [number, Place][] => {
        const height = HEIGHTS[id];
        // Things are placed by their middle: 11, beside window 1 at 260, 528 and 56 high, comes to
        // 293, 500.
        return height ? [[id + 10, { at: [x + 33, y - height / 2, 6], was: `trace${id + 10}` }]] : [];
      }),
    ),
  },
  scenery: all.map(({ id, at: [x, y], width, height }) =>
    node(`${id}_touchShowNode`, { at: spot(x, y - height / 2), size: [width + 30, height + 30] }),
  ),
  innocent: [
    actor('drillman', spot(500, 540), { z: 1 }),
    thing('drill', spot(500, 300)),
    thing('door', spot(590, 690)),
    actor('cat', spot(498, 704)),
    thing('extinguisher', spot(400, 672)),
  ],
  front: [
    ...all.flatMap(({ id, at: [x, y] }) => [
      actor(`who${id}`, spot(id === 7 ? x : x - 14, y), { z: 3, active: false }),
      actor(`gives${id}`, spot(id === 7 ? x : x - 14, y), { z: 3, active: false }),
    ]),
    thing('vacant', spot(500, 570), { z: 6 }),
    standing('rail', spot(500, 544), { z: 5 }),
    standing('searchlight', spot(0, 0), { z: 8, active: false }),
  ],
});
