import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const machine = (column: number, row: number): XY => [(column - 3) * 144, 448 - row * 150];

export default pileScene({
  id: -22826,
  level,
  texts,
  outlines: true,
  scenery: [
    sprite('gym=gym', { at: [0, 148] }),
    actor('landlady', [290, -234], { scale: 0.42 }),
    sprite('guests=guests', { at: [-700, -300], active: false, ownOrigin: true }),
  ],
  pieces: {
    1: machine(1, 1),
    2: machine(2, 1),
    3: machine(3, 1),
    4: machine(4, 1),
    5: machine(5, 1),
    6: machine(1, 2),
    7: machine(2, 2),
    8: machine(3, 2),
    9: machine(4, 2),
    10: machine(5, 2),
    11: machine(1, 3),
    12: machine(2, 3),
    13: machine(3, 3),
    14: machine(4, 3),
    15: machine(5, 3),
  },
});
