/*
 * Sets out the sofa scene and the picture at sea that follows it. Each sprite string names a
 * picture first and then the name it goes by here, so one picture can appear twice: waves is flood
 * in the room and waves at sea. The rules in index.ts reach the sprites through those second
 * names.
 */
import { actor, bubbleOf, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The flood and the breeze start inactive until the water and wind rules show them, while bath
 * starts visible above thing 7 and is hidden by the water rule. In the last scene the order of the
 * list is what seats the women in the boat: back half, figures, long johns, front half, then waves
 * over the hull. Only 3 and 4 are listed as figures, in both states, because they are drawn as
 * people and the other things are plain drawings.
 */
export default tokenScene({
  id: -23707,
  level,
  texts,
  token: 'token',
  scenery: [bubbleOf('许可', [178, 226]), sprite('stand=stand', { at: [322, -150] })],
  innocent: [
    actor('nuo', [40, -100], { scale: 0.74, z: -4.5 }),
    actor('ke', [206, -100], { scale: 0.8, z: -4 }),
    sprite('high=high', { at: [-122, 331], z: -6 }),
    sprite('low=low', { at: [102, 331], z: -6 }),
    sprite('fish=fish', { at: [322, -262], z: 3 }),
  ],
  things: {
    1: { at: [-20, -338], z: -3 },
    2: { at: [-282, -10], z: -4 },
    3: { at: [-176, -270], scale: 1.04 },
    4: { at: [136, -270], scale: 1.04 },
    5: { at: [-34, -34], to: [-34, -34], z: 1 },
    6: { at: [-20, -128], z: 2 },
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
      sprite('8new=palm', { at: screenSpot(200, 1010), ownOrigin: true, scale: 1.3 }),
      actor('groom', screenSpot(160, 1000), { scale: 0.52 }),
      actor('bride', screenSpot(232, 1010), { scale: 0.52 }),
      sprite('mast=mast', { at: screenSpot(540, 1160), ownOrigin: true }),
      sprite('boatBack=boatBack', { at: screenSpot(540, 1236), ownOrigin: true }),
      actor('grabs', screenSpot(318, 1180), { scale: 1.06 }),
      actor('grips', screenSpot(762, 1180), { scale: 1.06 }),
      sprite('johns=johns', { at: screenSpot(540, 910), ownOrigin: true, scale: 0.92 }),
      sprite('boatFront=boatFront', { at: screenSpot(540, 1236), ownOrigin: true }),
      sprite('waves=waves', { at: screenSpot(500, 1226), ownOrigin: true }),
    ),
  ],
});
