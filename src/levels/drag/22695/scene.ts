/*
 * Places the lion puzzle: the figures and the bare frame behind, the pieces in the middle, and in
 * front what the ending needs. The hole, the eater and the lap start inactive, until the closing
 * steps in index.ts show them in place of piece 13.
 */
import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The frame stands here too, so moving this point carries the frame and the head pieces along, but
 * not 8, 9, 10, 12 and 13.
 */
const HEAD: XY = [-180, 66];
/** What belongs to the lion's head is measured from its middle, y up. */
const head = (x: number, y: number): XY => [HEAD[0] + 1.4 * x, HEAD[1] + 1.4 * y];

/**
 * The five pieces with a from are the five that index.ts lists in around. The z values keep the
 * ears behind the face and the eyes before it; the eater, at 6, sits between hole and lap.
 */
export default pileScene({
  id: -22695,
  level,
  texts,
  pile: [-30, -400],
  // A cloth comes early, and only six legs show what it is for.
  order: [1, 13, 3, 2, 5, 4, 6, 7, 8, 9, 10, 11, 12],
  scenery: [
    actor('cold', [66, -104], { scale: 0.64 }),
    actor('inside', [88, -292], { scale: 0.86, active: false }),
    actor('chengNuo', [-188, -300], { scale: 0.96 }),
    actor('rider', [226, -300], { scale: 0.96 }),
    sprite('frame=frame', { at: HEAD, ownOrigin: true }),
    sprite('cushion=cushion', { at: [-304, -362], ownOrigin: true }),
    sprite('bracket=bracket', { at: [246, 296], ownOrigin: true }),
  ],
  innocent: [sprite('notice=notice', { at: [246, 396], ownOrigin: true })],
  front: [
    sprite('hole=hole', { at: [88, 26], ownOrigin: true, active: false, z: 5 }),
    actor('eats', [88, -194], { scale: 0.8, active: false, z: 6 }),
    sprite('lap=lap', { at: [88, 26], ownOrigin: true, active: false, z: 7 }),
    actor('boss', [272, -574], { scale: 0.82, z: 7 }),
    actor('counts', [272, -612], { scale: 0.82, z: 7, active: false }),
  ],
  pieces: {
    1: { at: head(0, 0), z: 2 },
    2: { at: head(-48, 32), z: 3 },
    3: { at: head(48, 32), z: 3 },
    4: { at: head(0, -72), from: [272, -436], z: 4 },
    5: { at: head(0, -104), from: [-30, 196], z: 3 },
    6: { at: head(-104, 86), z: 1 },
    7: { at: head(104, 86), z: 1 },
    8: { at: [150, 112], z: 0 },
    9: { at: [150, -54], z: 0 },
    10: { at: [312, 148], from: [-322, -6], z: -1, turns: true },
    11: { at: head(0, -138), from: [246, 256], z: 4 },
    12: { at: [-304, -300], from: [-300, 372], z: 4, turns: true },
    13: { at: [88, -168], z: 1 },
  },
});
