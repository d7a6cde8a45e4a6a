/*
 * Turns the six lists of things in CALLS into six pages of one layout, each with its own husband
 * and caller, and adds the closing view.
 */
import { actor, bubbleOf, lastScene, pagedScene, screenSpot, spot, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Read by page index, so keep it in the order of CALLS.
 */
const CALLERS = [
  '亲家母:grandma',
  '推销的:man',
  '组长:man',
  '大儿子:youngMan',
  '婆婆:grandma',
  '班主任:woman',
] as const;
/** What she puts on for each call. */
const CALLS = [
  [28, 33, 34],
  [29, 35],
  [30, 36, 37],
  [31, 38],
  [41, 42],
  [27, 43],
];

/**
 * Only page 5 gets the two laugh nodes that the rules in index.ts work on.
 */
export default pagedScene({
  id: -22281,
  level,
  texts,
  pages: CALLS.map((wears, i) => ({
    wears,
    at: [584, 994],
    scale: 2.05,
    innocent: [actor(`guo${i}`, spot(256, 736), { scale: 0.9, z: 2 })],
    front: [
      // The caller speaks out of the corner.
      bubbleOf(CALLERS[i] ?? CALLERS[0], spot(330, 126), { tail: -50, size: [380, 92], name: `caller${i}` }),
      ...(i === 5
        ? [
            thing('hahaNode', spot(584, 430), [190, 150], { z: 4 }),
            thing('puff', spot(764, 408), { z: 3, active: false }),
          ]
        : []),
    ],
  })),
  spare: [32, 39, 40],
  above: [lastScene('joy', actor('both', screenSpot(424, 1440)))],
});
