/*
 * Hands tokenScene one object that places every picture of a single level. Things are keyed by the
 * numbers the level's moves use, while innocent, front and above hold what is drawn around them.
 * The closing scene gets its positions through screenSpot, the rest from plain pairs, so numbers
 * cannot be moved between the two unconverted.
 */
import { actor, lastScene, node, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The boy and torn share the spot [-16, -342] and the scale 1.14, and torn starts inactive, so one
 * can take the other's place without a jump; move both together. The guard list expands to watch7
 * up to watch10, each at [0, 0].
 */
export default tokenScene({
  id: -23554,
  level,
  texts,
  token: 'token',
  innocent: [
    sprite('stall=stall', { at: [244, -334], ownOrigin: true, z: 2 }),
    sprite('half=half', { at: [-186, -22], ownOrigin: true, scale: 0.74, z: 1 }),
    sprite('twins=twins', { at: [128, -196], ownOrigin: true, scale: 0.84 }),
    node('sign', { at: [0, 272], size: [300, 60] }),
    sprite('chopsticks=chopsticks', { at: [332, -224], z: 3 }),
  ],
  things: {
    1: { at: [244, -240], scale: 0.9, z: 3 },
    2: { at: [-290, -84], scale: 0.76 },
    3: { at: [-180, -286], scale: 0.7, z: 2 },
    4: { at: [272, -30], scale: 0.8 },
    5: { at: [104, -332], scale: 0.9, z: 2 },
    6: { at: [-276, 84], scale: 0.78, z: -1 },
    7: { at: [124, 366], scale: 0.64 },
    8: { at: [300, -310], scale: 0.6, z: 1 },
    9: { at: [0, 84], z: -1 },
    10: { at: [-318, -334], scale: 0.9, z: 3 },
    11: { at: [0, 46], z: -1 },
  },
  figures: ['8', '8new'],
  front: [
    sprite('counter=counter', { at: [0, 78] }),
    ...[7, 8, 9, 10].map((guard) => sprite(`watch${guard}=watch${guard}`, { at: [0, 0], ownOrigin: true })),
    actor('boy', [-16, -342], { scale: 1.14 }),
    actor('torn', [-16, -342], { scale: 1.14, active: false }),
  ],
  above: [
    lastScene(
      'night',
      actor('sale', screenSpot(500, 1180), { scale: 0.9 }),
      sprite('shelf=shelf', { at: screenSpot(500, 1042), ownOrigin: true }),
      sprite('ticket=ticket', { at: screenSpot(500, 1000) }),
      sprite('heart=heart', { at: screenSpot(500, 492), ownOrigin: true, scale: 0.82 }),
      actor('calm', screenSpot(314, 1286), { scale: 1.12 }),
      actor('girl', screenSpot(686, 1286), { scale: 1.12 }),
    ),
  ],
});
