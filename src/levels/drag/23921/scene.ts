import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The boards under the ceiling, the floor along the wall, and the edge where the van is cut open. */
const [BOARD, FLOOR, EDGE] = [150, -126, -290];

export default tokenScene({
  id: -23921,
  level,
  texts,
  token: 'token',
  scenery: [sprite('sunny=sunny', { size: [1000, 1750], active: false })],
  innocent: [
    sprite('booth=booth', { at: [-112, EDGE + 38], ownOrigin: true }),
    actor('dog', [-8, EDGE], { scale: 0.62 }),
    sprite('wheel=wheel', { at: [322, BOARD + 2], ownOrigin: true }),
  ],
  things: {
    1: [0, FLOOR],
    2: [-312, EDGE],
    3: { at: [312, -14], scale: 0.9 },
    4: [150, BOARD],
    5: [226, EDGE],
    6: [-150, BOARD],
    7: [-196, EDGE],
    8: { at: [-306, FLOOR], scale: 0.84 },
    9: [4, -214],
    10: { at: [-208, FLOOR - 4], scale: 0.7 },
    11: { at: [208, FLOOR - 4], scale: 0.7 },
    12: { at: [128, EDGE + 46], scale: 0.56 },
    13: { at: [-112, EDGE + 56], scale: 0.56 },
    14: [0, 196],
    15: [330, EDGE],
  },
  figures: ['10', '10new', '11', '11new', '12', '12new', '13', '13new'],
  above: [
    lastScene(
      'peace',
      actor('father', screenSpot(404, 1230), { scale: 1.18, angle: -5 }),
      actor('mother', screenSpot(596, 1230), { scale: 1.18, angle: 5 }),
      actor('son', screenSpot(214, 1262), { scale: 1.1, angle: -12 }),
      actor('daughter', screenSpot(790, 1256), { scale: 1, angle: 12 }),
      sprite('shut=shut', { at: screenSpot(500, 1340), ownOrigin: true }),
    ),
  ],
});
