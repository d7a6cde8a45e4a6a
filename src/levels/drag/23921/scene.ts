/*
 * Lays out the camper van: where the things hang or stand, what merely decorates, and who appears
 * in the last scene. The numbers of the things are the keys of the rules in the level, and the
 * sprite names are keys of the pictures. Positions count from the middle with y growing upwards,
 * while the last scene converts from the 1000 by 1750 coordinates in which its background is
 * drawn.
 */
import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The boards under the ceiling, the floor along the wall, and the edge where the van is cut open. */
const [BOARD, FLOOR, EDGE] = [150, -126, -290];

/**
 * Three things have a second place in addition to their first: the tape and both parents. He goes
 * from x = -80 on his chair to -208 at the wall, and she mirrors him. The sunny picture starts
 * inactive, because the run of 14 shows it. The figures list needs both states of a person, the
 * plain number and the one with new.
 */
export default tokenScene({
  id: -23921,
  level,
  texts,
  token: ['dadSays', 'bothSay', 'mumSays'],
  tokens: 'heaps',
  scenery: [sprite('sunny=sunny', { size: [1000, 1750], active: false })],
  front: [sprite('tyres=tyres', { at: [0, EDGE - 64], ownOrigin: true })],
  innocent: [
    sprite('booth=booth', { at: [0, EDGE + 10], ownOrigin: true, scale: 1.2, z: 3 }),
    actor('dog', [-136, EDGE], { scale: 0.6, z: 3 }),
    sprite('wheel=wheel', { at: [306, BOARD - 16], ownOrigin: true }),
  ],
  // Back to back, and the line runs up the wall between them.
  things: {
    1: { at: [0, -184], scale: 1.2, z: -1 },
    2: { at: [-286, EDGE], scale: 0.9 },
    3: { at: [296, 10], scale: 0.8, z: -2 },
    4: { at: [112, 150], z: -2 },
    5: { at: [148, EDGE], scale: 0.8, z: 3 },
    6: { at: [-192, BOARD], z: -2 },
    7: { at: [-290, BOARD], scale: 0.76, z: -2 },
    8: { at: [-290, FLOOR], scale: 0.72, z: -2 },
    9: { at: [0, 24], to: [4, -214], z: -2 },
    10: { at: [-80, -184], to: [-208, FLOOR - 4], scale: 1.04, z: 1 },
    11: { at: [80, -184], to: [208, FLOOR - 4], scale: 1.04 },
    12: { at: [280, EDGE + 20], scale: 0.7, z: 2 },
    13: { at: [0, EDGE + 40], scale: 0.72, z: 2 },
    14: { at: [0, 214], z: -3 },
    15: { at: [224, BOARD], scale: 0.8, z: -2 },
  },
  figures: ['10', '10new', '11', '11new', '12', '12new', '13', '13new'],
  above: [
    lastScene(
      'peace',
      actor('his', screenSpot(392, 1290), { scale: 1.3 }),
      actor('hers', screenSpot(608, 1290), { scale: 1.3 }),
      actor('son', screenSpot(216, 1310), { scale: 1.15, angle: -12 }),
      actor('daughter', screenSpot(790, 1310), { scale: 1.1, angle: 12 }),
      sprite('shut=shut', { at: screenSpot(500, 1326), ownOrigin: true }),
    ),
  ],
});
