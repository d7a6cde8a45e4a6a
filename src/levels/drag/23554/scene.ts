import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23554,
  level,
  texts,
  token: 'token',
  innocent: [
    sprite('stall=stall', { at: [244, -334], ownOrigin: true, z: 2 }),
    sprite('half=half', { at: [-159, -25], ownOrigin: true, scale: 0.7, z: 1 }),
    sprite('twins=twins', { at: [122, -214], ownOrigin: true }),
    sprite('chopsticks=chopsticks', { at: [332, -224], z: 3 }),
  ],
  things: {
    1: { at: [244, -240], scale: 0.9, z: 3 },
    2: { at: [-276, -104], scale: 0.9 },
    3: { at: [-130, -332], scale: 0.92, z: 2 },
    4: { at: [262, -44], scale: 0.9 },
    5: { at: [54, -332], z: 2 },
    6: { at: [-264, 84], scale: 0.86, z: -1 },
    7: { at: [120, 296], scale: 0.74 },
    8: { at: [300, -310], scale: 0.6, z: 1 },
    9: { at: [0, 14], z: -1 },
    10: { at: [-304, -332], z: 1 },
    11: { at: [0, -24], z: -1 },
  },
  figures: ['8', '8new'],
  front: [
    sprite('counter=counter', { at: [0, 8] }),
    actor('boy', [-20, -284], { scale: 0.82 }),
    actor('torn', [-20, -284], { scale: 0.82, active: false }),
  ],
  above: [
    lastScene(
      'night',
      actor('sale', screenSpot(500, 1180), { scale: 0.9 }),
      sprite('shelf=shelf', { at: screenSpot(500, 1042), ownOrigin: true }),
      sprite('ticket=ticket', { at: screenSpot(500, 1000) }),
      sprite('heart=heart', { at: screenSpot(500, 492), ownOrigin: true, scale: 0.82 }),
      actor('calm', screenSpot(290, 1320), { scale: 1.05 }),
      actor('girl', screenSpot(710, 1320), { scale: 1.05 }),
    ),
  ],
});
