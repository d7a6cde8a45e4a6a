/*
 * Joins two tables by id, the places in PRINTS and the angles in TURNS, into the pieces of one
 * pile scene. The level's rules and texts go to pileScene along with them, and the closing picture
 * `evening` brings its own two actors.
 */
import { actor, lastScene, pileScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { TURNS } from './turns.ts';

/** Four above, and four on either side of the largest hollow: all of them are seen at once. */
const PRINTS: Readonly<Record<number, XY>> = {
  2: [-282, 334],
  3: [-94, 342],
  7: [94, 334],
  9: [282, 342],
  10: [-282, 238],
  13: [282, 244],
  15: [-276, 148],
  16: [276, 152],
  18: [-282, 58],
  19: [282, 62],
  22: [-270, -32],
  24: [270, -30],
};

/**
 * PRINTS decides which ids become pieces. An id without an entry in TURNS would get an undefined
 * angle, so both tables have to keep the same twelve ids, and solution.ts lays twelve.
 */
export default pileScene({
  id: -22956,
  level,
  texts,
  wide: 'bg2',
  outlines: true,
  pile: [0, -350],
  innocent: [
    standing('largest', [0, 110]),
    standing('rock', [-80, -232]),
    thing('crab', [168, -172]),
    standing('castle', [288, -176]),
  ],
  above: [
    lastScene(
      'evening',
      actor('boy', screenSpot(196, 1290), { scale: 0.9 }),
      actor('boss', screenSpot(806, 1330), { scale: 0.84 }),
    ),
  ],
  pieces: Object.fromEntries(
    Object.entries(PRINTS).map(([id, at]) => [id, { at, angle: TURNS[Number(id)], scale: 0.96 }]),
  ),
});
