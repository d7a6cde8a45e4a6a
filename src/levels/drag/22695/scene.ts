import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The middle of the lion's head; what belongs to it is measured from there, y up. */
const head = (x: number, y: number): XY => [x - 178, y + 22];

export default pileScene({
  id: -22695,
  level,
  texts,
  outlines: true,
  pile: [0, -388],
  scenery: [
    actor('chengNuo', [-170, -262], { scale: 0.74 }),
    actor('rider', [206, -262], { scale: 0.74 }),
    sprite('third=third', { at: [22, -262], ownOrigin: true, active: false }),
    actor('boss', [282, -462], { scale: 0.6 }),
  ],
  pieces: {
    1: { at: head(0, 0), z: 2 },
    2: { at: head(-48, 32), z: 3 },
    3: { at: head(48, 32), z: 3 },
    4: { at: head(0, -66), z: 4 },
    5: { at: head(0, -112), z: 3 },
    6: { at: head(-112, 88), z: 1 },
    7: { at: head(112, 88), z: 1 },
    8: { at: [84, 40], z: 0 },
    9: { at: [84, -54], z: 0 },
    10: { at: [306, 66], z: -1 },
    11: { at: head(0, -168), z: 4 },
    12: { at: [-310, -236], z: 4 },
    13: { at: [96, -112], z: 1 },
  },
});
