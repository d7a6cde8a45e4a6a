import { actor, lastScene, screenSpot, sprite, standing, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24264,
  level,
  texts,
  token: ['old', 'new'],
  innocent: [
    sprite('table=table', { at: [0, -246], ownOrigin: true, z: 3 }),
    actor('yan', [-226, -296], { scale: 0.6, z: 2 }),
    sprite('seat=seat', { at: [0, -236], ownOrigin: true, scale: 0.9, z: -2 }),
    sprite('rockery=rockery', { at: [-104, -80], z: -2 }),
    sprite('wine=wine', { at: [332, -224], ownOrigin: true, scale: 0.96, z: 4 }),
  ],
  things: {
    1: { at: [322, -226], z: 2 },
    2: { at: [-250, -256], scale: 0.9, z: 4 },
    3: { at: [0, -40], z: -4 },
    4: { at: [-174, -70], scale: 0.62, z: -3 },
    5: { at: [150, -136], scale: 0.84, z: -3 },
    6: { at: [-110, -256], scale: 0.9, z: 4 },
    7: { at: [112, -256], scale: 0.9, z: 4 },
    8: { at: [-320, -300], scale: 0.62, z: 2 },
    9: { at: [316, 122], scale: 0.74, z: 0 },
    10: { at: [216, -256], scale: 0.8, z: 4 },
    11: { at: [0, -216], scale: 0.82, z: 1 },
  },
  figures: ['8', '8new', '8old', '11', '11new', '11old'],
  above: [
    lastScene(
      'end',
      sprite('9new=endScroll', { at: screenSpot(820, 700), scale: 0.74 }),
      sprite('4old=endPeacock', { at: screenSpot(352, 940), scale: 0.6 }),
      sprite('5old=endOpera', { at: screenSpot(650, 950), ownOrigin: true, scale: 0.56 }),
      sprite('3old=endArch', { at: screenSpot(500, 1050), ownOrigin: true, scale: 0.9 }),
      standing('feast', screenSpot(500, 1044)),
      sprite('seat=endSeat', { at: screenSpot(744, 1316), ownOrigin: true, scale: 1.2 }),
      thing('wheel', screenSpot(500, 1186)),
      actor('caught', screenSpot(270, 1320), { scale: 0.9 }),
      actor('stops', screenSpot(744, 1340), { scale: 1.1 }),
    ),
  ],
});
