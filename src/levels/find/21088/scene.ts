import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Feet of those before the upper wall, and before the lower one. */
const up = (x: number) => spot(x, 382 - 154);
const low = (x: number) => spot(x, 700 - 154);

export default findScene({
  id: -21088,
  level,
  texts,
  scenery: [actor('xuKe', spot(492, 702), { scale: 0.56 })],
  finds: {
    1: up(92),
    2: up(256),
    3: up(420),
    4: up(580),
    5: up(748),
    6: up(912),
    10: low(84),
    7: low(236),
    11: low(382),
    8: low(664),
    9: low(800),
    12: low(930),
  },
  last: [actor('late', spot(560, 740), { scale: 0.86 })],
});
