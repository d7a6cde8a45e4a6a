/*
 * Lays out a drag level in which the tokens old and new can be brought to eleven numbered things.
 * The rules come from index.ts and the wording from texts.ts, while this object adds where
 * everything stands. The finish brings back 5old, 3old and 7new, the states these things have when
 * the winning run in solution.ts ends.
 */
import { actor, lastScene, screenSpot, sprite, standing, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Play positions count from the middle and may be negative; the finish gives screen coordinates
 * and passes them through screenSpot.
 */
export default tokenScene({
  id: -24338,
  level,
  texts,
  token: ['old', 'new'],
  innocent: [
    sprite('podium=podium', { at: [-10, -338], ownOrigin: true, z: 1, scale: 1.24 }),
    sprite('hush=hush', { at: [0, 292], ownOrigin: true, z: -5 }),
    sprite('goat=goat', { at: [-300, 24], z: -5 }),
  ],
  things: {
    1: { at: [182, -96], scale: 0.76, z: -3 },
    2: { at: [-284, -206], scale: 0.84, z: 0 },
    3: { at: [286, -92], scale: 0.86, z: -4 },
    4: { at: [-290, -336], scale: 0.9, z: 1 },
    5: { at: [-262, -92], scale: 0.9, z: -4 },
    6: { at: [176, -200], scale: 1.2, z: 0 },
    7: { at: [0, -490], z: -5 },
    8: { at: [250, -214], scale: 1.1, z: 1 },
    9: { at: [232, -338], scale: 1.1, z: 2 },
    10: { at: [326, -330], scale: 0.64, z: 1 },
    11: { at: [-10, -222], scale: 1.08, z: 3 },
  },
  figures: ['10', '10old', '11', '11new', '11old'],
  above: [
    lastScene(
      'finish',
      sprite('5old=fans', { at: screenSpot(238, 967), ownOrigin: true }),
      sprite('3old=food', { at: screenSpot(790, 967), ownOrigin: true, scale: 0.86 }),
      sprite('7new=lanes', { at: screenSpot(500, 1365), ownOrigin: true }),
      standing('steps', screenSpot(500, 1364)),
      actor('second', screenSpot(260, 1152), { scale: 0.9 }),
      actor('first', screenSpot(500, 1066), { scale: 0.9 }),
      actor('third', screenSpot(742, 1172), { scale: 1.2 }),
    ),
  ],
});
