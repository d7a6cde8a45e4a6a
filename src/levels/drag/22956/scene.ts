import { actor, lastScene, pileScene, screenSpot, standing, thing, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { TURNS } from './turns.ts';

/** Five above, four on both sides of the largest hollow, three at the water. */
const PRINTS: Readonly<Record<number, XY>> = {
  2: [-610, 300],
  3: [-330, 312],
  7: [-40, 304],
  9: [250, 312],
  10: [550, 300],
  13: [-600, 150],
  15: [-318, 156],
  16: [336, 150],
  18: [616, 154],
  19: [-500, -6],
  22: [350, -6],
  24: [626, -2],
};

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
    Object.entries(PRINTS).map(([id, at]) => [id, { at, angle: TURNS[Number(id)], scale: 1.2 }]),
  ),
});
