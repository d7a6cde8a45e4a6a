import { actor, lastScene, pagedScene, screenSpot, spot, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** What she puts on for each call. */
const CALLS = [
  [28, 33, 34],
  [29, 35],
  [30, 36, 37],
  [31, 38],
  [41, 42],
  [27, 43],
];

export default pagedScene({
  id: -22281,
  level,
  texts,
  pages: CALLS.map((wears, i) => ({
    wears,
    at: [584, 994],
    scale: 2.05,
    innocent: [actor(`guo${i}`, spot(252, 730), { scale: 0.84, z: 2 })],
    front:
      i === 5
        ? [
            thing('hahaNode', spot(584, 430), [190, 150], { z: 4 }),
            thing('puff', spot(764, 408), { z: 3, active: false }),
          ]
        : [],
  })),
  spare: [32, 39, 40],
  above: [lastScene('joy', actor('both', screenSpot(480, 1600)))],
});
