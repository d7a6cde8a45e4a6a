import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The boards under the ceiling, the floor along the wall, and the edge where the van is cut open. */
const [BOARD, FLOOR, EDGE] = [150, -126, -290];

export default tokenScene({
  id: -23921,
  level,
  texts,
  token: ['dadSays', 'bothSay', 'mumSays'],
  tokens: 'heaps',
  scenery: [sprite('sunny=sunny', { size: [1000, 1750], active: false })],
  front: [sprite('tyres=tyres', { at: [0, EDGE - 64], ownOrigin: true })],
  innocent: [
    sprite('booth=booth', { at: [-112, EDGE + 38], ownOrigin: true }),
    actor('dog', [-8, EDGE], { scale: 0.62 }),
    sprite('wheel=wheel', { at: [306, BOARD - 16], ownOrigin: true }),
  ],
  things: {
    1: [0, FLOOR],
    2: { at: [-290, EDGE], scale: 0.9 },
    3: { at: [290, -20], scale: 0.8 },
    4: [100, 142],
    5: [250, EDGE],
    6: [-150, BOARD],
    7: { at: [-276, BOARD], scale: 0.76 },
    8: { at: [-280, FLOOR], scale: 0.72 },
    9: [4, -214],
    10: { at: [-208, FLOOR - 4], scale: 0.7 },
    11: { at: [208, FLOOR - 4], scale: 0.7 },
    12: { at: [128, EDGE + 46], scale: 0.56 },
    13: { at: [-112, EDGE + 56], scale: 0.56 },
    14: [0, 196],
    15: { at: [224, BOARD], scale: 0.8 },
  },
  figures: ['10', '10new', '11', '11new', '12', '12new', '13', '13new'],
  above: [
    lastScene(
      'peace',
      actor('hug', screenSpot(480, 1240), { scale: 1.3 }),
      actor('daughter', screenSpot(666, 1262), { scale: 1, angle: 12 }),
      sprite('earned=earned', { at: screenSpot(290, 1350), ownOrigin: true }),
      actor('son', screenSpot(270, 1270), { scale: 1, by: 'lap' }),
      sprite('shut=shut', { at: screenSpot(600, 1346), ownOrigin: true }),
    ),
  ],
});
