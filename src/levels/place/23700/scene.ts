import {
  actor,
  lastScene,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where everything stands or hangs in the house, and how large. */
const STANDS: Readonly<Record<number, readonly [x: number, y: number, scale: number]>> = {
  7: [239, 172, 1.1],
  11: [470, 202, 1.12],
  10: [366, 298, 1.4],
  6: [478, 312, 1],
  12: [564, 300, 1],
  14: [622, 220, 1.16],
  8: [778, 230, 1],
  5: [398, 432, 1.2],
  15: [520, 424, 0.9],
  1: [398, 604, 1.45],
  2: [534, 590, 1.25],
  9: [610, 470, 0.8],
  4: [656, 586, 1.2],
  3: [776, 582, 1.2],
};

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
  innocent: [actor('selfie', spot(676, 350), { scale: 0.46 }), standing('mats', spot(698, 504), { scale: 0.7 })],
  front: [
    actor('man', spot(212, 750), { scale: 0.74, z: 4 }),
    actor('woman', spot(290, 716), { scale: 0.58, z: 2 }),
    thing('ears', spot(500, 740), { z: 3 }),
  ],
  above: [
    lastScene(
      'yard',
      standing('longRake=rake', screenSpot(402, 934), { angle: 45, scale: 0.7 }),
      actor('raker', screenSpot(240, 990), { scale: 0.74 }),
      standing('pour', screenSpot(684, 792), { scale: 0.72 }),
      actor('asker', screenSpot(758, 996), { scale: 0.72 }),
      standing('yoke', screenSpot(500, 1006), { scale: 1.12 }),
      actor('carrier', screenSpot(500, 1310), { scale: 1.15 }),
      actor('sitter', screenSpot(216, 1320), { scale: 0.85 }),
      sprite('scoop=hat', { at: screenSpot(216, 1060), scale: 1.27 }),
      actor('reaper', screenSpot(768, 1326), { scale: 0.95 }),
    ),
  ],
});
