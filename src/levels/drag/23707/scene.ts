import { actor, bubbleOf, lastScene, screenSpot, sprite, thing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23707,
  level,
  texts,
  token: 'token',
  scenery: [bubbleOf('许可', [178, 226]), sprite('stand=stand', { at: [322, -150] })],
  innocent: [
    actor('nuo', [62, -130], { scale: 0.74, z: -4.5 }),
    actor('ke', [196, -130], { scale: 0.8, z: -4 }),
    sprite('high=high', { at: [-122, 331], z: -6 }),
    sprite('low=low', { at: [102, 331], z: -6 }),
    sprite('fish=fish', { at: [322, -262], z: 3 }),
  ],
  things: {
    1: { at: [-20, -338], z: -3 },
    2: { at: [-282, -10], z: -4 },
    3: { at: [-150, -262], scale: 0.84 },
    4: { at: [110, -262], scale: 0.84 },
    5: { at: [-34, -60], to: [-34, -60], z: 1 },
    6: { at: [-20, -150], z: 2 },
    7: { at: [150, -330], z: 4 },
    8: { at: [322, -70], z: -4 },
    9: { at: [-90, -10], to: [-90, -60], z: -5 },
    10: { at: [268, 300], z: -5 },
  },
  front: [
    sprite('fan=fan', { at: [-318, -240] }),
    sprite('breeze=breeze', { at: [-232, -160], active: false }),
    sprite('bath=bath', { at: [150, -286] }),
    sprite('waves=flood', { at: [0, -318], ownOrigin: true, active: false }),
  ],
  figures: ['3', '3new', '4', '4new'],
  above: [
    lastScene(
      'sea',
      sprite('8new=palm', { at: screenSpot(640, 1000), ownOrigin: true }),
      sprite('2new=camp', { at: screenSpot(250, 1010), ownOrigin: true }),
      sprite('mast=mast', { at: screenSpot(470, 1130), ownOrigin: true }),
      sprite('boatBack=boatBack', { at: screenSpot(470, 1220), ownOrigin: true }),
      thing('tug', screenSpot(464, 978), { scale: 1.15 }),
      actor('grabs', screenSpot(332, 1150), { scale: 0.9 }),
      actor('grips', screenSpot(608, 1150), { scale: 0.9 }),
      sprite('boatFront=boatFront', { at: screenSpot(470, 1220), ownOrigin: true }),
      actor('bride', screenSpot(776, 1060), { scale: 0.86 }),
      sprite('waves=waves', { at: screenSpot(500, 1226), ownOrigin: true }),
    ),
  ],
});
