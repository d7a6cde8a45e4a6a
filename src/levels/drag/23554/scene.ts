import { actor, lastScene, node, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23554,
  level,
  texts,
  token: 'token',
  innocent: [
    sprite('stall=stall', { at: [244, -334], ownOrigin: true, z: 2 }),
    sprite('half=half', { at: [-171, -47], ownOrigin: true, scale: 0.74, z: 1 }),
    sprite('twins=twins', { at: [112, -200], ownOrigin: true, scale: 0.84 }),
    node('sign', { at: [0, 202], size: [300, 60] }),
    sprite('chopsticks=chopsticks', { at: [332, -224], z: 3 }),
  ],
  things: {
    1: { at: [244, -240], scale: 0.9, z: 3 },
    2: { at: [-290, -84], scale: 0.76 },
    3: { at: [-168, -280], scale: 0.7, z: 2 },
    4: { at: [272, -30], scale: 0.8 },
    5: { at: [92, -326], scale: 0.9, z: 2 },
    6: { at: [-276, 84], scale: 0.78, z: -1 },
    7: { at: [120, 296], scale: 0.74 },
    8: { at: [300, -310], scale: 0.6, z: 1 },
    9: { at: [0, 14], z: -1 },
    10: { at: [-318, -334], scale: 0.9, z: 3 },
    11: { at: [0, -24], z: -1 },
  },
  figures: ['8', '8new'],
  front: [
    sprite('counter=counter', { at: [0, 8] }),
    ...[7, 8, 9, 10].map((guard) => sprite(`watch${guard}=watch${guard}`, { at: [0, 0], ownOrigin: true })),
    actor('boy', [-16, -338], { scale: 0.98 }),
    actor('torn', [-16, -338], { scale: 0.98, active: false }),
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
