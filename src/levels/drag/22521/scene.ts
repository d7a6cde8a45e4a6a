import { type Piece, pileScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A third of a turn is left to do when they are put down. */
const bed = (x: number, y: number): Piece => ({ at: [x, y], angle: -30, scale: 0.84, turns: true });

export default pileScene({
  id: -22521,
  level,
  texts,
  outlines: true,
  front: [sprite('awake=awake', { at: [0, 120], active: false, z: 30 })],
  pieces: {
    1: bed(-262, -24),
    2: bed(-68, 112),
    3: bed(-262, 344),
    4: bed(100, 78),
    5: bed(296, 262),
    6: bed(-276, -166),
    7: bed(-92, -176),
    8: bed(98, -178),
    9: bed(288, -172),
    10: bed(-100, 206),
    11: bed(214, 386),
    12: bed(-20, 396),
    13: bed(296, 44),
    14: bed(118, 246),
    15: bed(196, -60),
  },
});
