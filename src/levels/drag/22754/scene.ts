import { actor, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pileScene({
  id: -22754,
  level,
  texts,
  outlines: true,
  equal: [[51, 52, 53]],
  scenery: [actor('keeper', [254, -90], { scale: 0.27 })],
  front: [sprite('neck=neck', { at: [-196, 350], active: false })],
  pieces: {
    1: { at: [-288, 250], in: 11, turns: true },
    2: { at: [-144, 322], in: 1, turns: true },
    3: { at: [0, 336], in: 7, turns: true },
    4: { at: [216, 330], in: 51, turns: true },
    5: { at: [-144, 204], in: 10, turns: true },
    6: { at: [0, 210], in: 53, turns: true },
    51: { at: [144, 210], in: 4, turns: true },
    7: { at: [288, 210], in: 3, turns: true },
    8: { at: [-288, 86], in: 52, turns: true },
    52: { at: [-144, 88], in: 2, turns: true },
    9: { at: [0, 80], in: 12, turns: true },
    10: { at: [216, 84], in: 5, turns: true },
    11: { at: [-216, -40], in: 6, turns: true },
    12: { at: [0, -34], in: 9, turns: true },
    53: { at: [144, -34], in: 8, turns: true },
  },
});
