/*
 * Builds one level's scene out of a table of positions. Each row of STANDS becomes a place with
 * two pictures, and the fixed figures, the front row and the closing scene are set around these
 * places. The ids are also the endings of the picture names, so a new row needs its own old and
 * new picture.
 */
import { actor, lastScene, placeScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where everything stands or hangs in the house, and how large. */
const STANDS: Readonly<Record<number, readonly [x: number, y: number, scale: number]>> = {
  7: [239, 172, 1.06],
  11: [470, 190, 1],
  10: [358, 304, 1.2],
  6: [478, 312, 1],
  12: [562, 304, 0.94],
  14: [618, 204, 1.3],
  8: [778, 230, 1],
  5: [398, 432, 1.2],
  15: [520, 424, 0.9],
  1: [420, 604, 1.36],
  2: [556, 604, 1],
  9: [610, 470, 0.8],
  4: [676, 598, 0.98],
  3: [786, 594, 0.98],
};

/**
 * Row 7 comes out as old7 and new7 at [239, 172], scale 1.06. Numeric keys are listed in ascending
 * order, however the table is written.
 */
export default placeScene({
  id: -23700,
  level,
  texts,
  places: Object.fromEntries(
    Object.entries(STANDS).map(([id, [x, y, scale]]) => [
      id,
      { at: [x, y] as const, was: `old${id}`, as: `new${id}`, acts: true, scale },
    ]),
  ),
  innocent: [actor('selfie', spot(684, 350), { scale: 0.54 }), standing('mats', spot(698, 504), { scale: 0.7 })],
  front: [
    actor('man', spot(238, 776), { scale: 0.74, z: 4 }),
    actor('woman', spot(318, 706), { scale: 0.5, z: 2 }),
    thing('ears', spot(500, 740), { z: 3 }),
  ],
  above: [
    lastScene(
      'yard',
      standing('yoke=his', screenSpot(270, 788), { scale: 0.76 }),
      actor('learner', screenSpot(270, 1000), { scale: 0.82 }),
      standing('yoke=hers', screenSpot(730, 788), { scale: 0.76 }),
      actor('hostess', screenSpot(730, 1000), { scale: 0.82 }),
      standing('yoke', screenSpot(500, 950), { scale: 1.36 }),
      actor('carrier', screenSpot(500, 1318), { scale: 1.4 }),
    ),
  ],
});
