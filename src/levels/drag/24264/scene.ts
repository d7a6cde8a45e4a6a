/*
 * Lays the birthday out for tokenScene: a table with its dishes in the middle, the guests around
 * it, the garden behind. Depth does most of the work. The table is at z 3, the dishes 2, 6, 7 and
 * 10 and the wine at 4 stand before it, and the seated figure 11 at 1 comes between the table and
 * the seat at -2.
 */
import { actor, lastScene, screenSpot, sprite, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The last scene uses the pictures 4old, 5old and seat again under names of their own, such as
 * endPeacock, so they are separate from the sprites in play. The seat keeps its scale of 1.36 in
 * both places.
 */
export default tokenScene({
  id: -24264,
  level,
  texts,
  token: ['old', 'new'],
  innocent: [
    sprite('table=table', { at: [0, -246], ownOrigin: true, z: 3 }),
    actor('yan', [-222, -320], { scale: 0.6, z: 2 }),
    sprite('seat=seat', { at: [0, -322], ownOrigin: true, scale: 1.36, z: -2 }),
    sprite('rockery=rockery', { at: [-196, -70], scale: 1.1, z: -4 }),
    sprite('wine=wine', { at: [264, -228], ownOrigin: true, scale: 0.8, z: 4 }),
  ],
  things: {
    1: { at: [338, -240], scale: 1.1, z: 2 },
    2: { at: [-250, -256], scale: 0.9, z: 4 },
    3: { at: [0, -50], scale: 1.5, z: -5 },
    4: { at: [-204, -22], scale: 0.7, z: -3 },
    5: { at: [206, -120], scale: 1, z: -3 },
    6: { at: [-134, -256], scale: 0.9, z: 4 },
    7: { at: [104, -256], scale: 0.84, z: 4 },
    8: { at: [-320, -320], scale: 0.62, z: 2 },
    9: { at: [316, 122], scale: 0.74, z: 0 },
    10: { at: [186, -256], scale: 0.72, z: 4 },
    11: { at: [0, -296], scale: 1.24, z: 1 },
  },
  figures: ['8', '8new', '8old', '11', '11new', '11old'],
  above: [
    lastScene(
      'end',
      sprite('4old=endPeacock', { at: screenSpot(500, 890), scale: 0.7 }),
      sprite('5old=endOpera', { at: screenSpot(650, 940), ownOrigin: true, scale: 0.56 }),
      sprite('seat=endSeat', { at: screenSpot(738, 1316), ownOrigin: true, scale: 1.36 }),
      actor('aged', screenSpot(226, 1290), { scale: 1.06 }),
      actor('agedToo', screenSpot(392, 1346), { scale: 1.06 }),
      thing('wheel', screenSpot(536, 1232)),
      actor('stops', screenSpot(738, 1340), { scale: 1.26 }),
    ),
  ],
});
