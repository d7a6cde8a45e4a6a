/*
 * Furnishes the block, with `flat` turning a column and a storey into a place that agrees with the
 * painted rooms. The height is multiplied by 0.84 because the things are drawn at that scale:
 * `flat(1, 2, 63)` gives x 332 and y about 531. What is swapped in later waits inactive where its
 * counterpart stands.
 */
import {
  actor,
  bubbleOf,
  findScene,
  lastScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  type XY,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { WISHES } from './wishes.ts';

/** Flats by column and storey, from the upper left one; `up` is the middle of the thing above the floor. */
const flat = (column: number, storey: number, up = 44): XY => spot(220 + column * 112, 256 + storey * 164 - up * 0.84);

/**
 * `active: !i` shows only the first wish; from then on the rules swap one for the next. The lamp,
 * 7, lies hidden within the cupboard at column 1 of the lowest storey.
 */
export default findScene({
  id: -22379,
  level,
  texts,
  scenery: [
    thing('guizi2', flat(1, 2, 63), { scale: 0.56, active: false }),
    thing('snowing', flat(0, 0, 48), { active: false }),
  ],
  innocent: [
    standing('cat', flat(4, 2, 0)),
    thing('case', spot(668, 672), 'luggage'),
    actor('grandpa', spot(792, 726), { scale: 0.66 }),
  ],
  finds: {
    10: flat(0, 0, 48),
    2: flat(1, 0, 56),
    5: flat(2, 0, 90),
    1: flat(3, 0, 54),
    3: flat(4, 0, 42),
    11: flat(5, 0, 58),
    6: flat(0, 1, 46),
    8: flat(1, 1, 42),
    9: flat(0, 2, 42),
    12: flat(4, 1, 44),
    4: flat(5, 1, 48),
    7: { at: spot(320, 542), hidden: true },
  },
  things: {
    stone: { picture: 'stone', at: flat(5, 1, 96), scale: 0.84 },
    coin: { picture: 'coin', at: spot(230, 672) },
    smoveNode: { picture: 'guizi1', at: flat(1, 2, 63), scale: 0.56 },
  },
  front: [
    actor('genie', spot(500, 812), { scale: 1.25 }),
    standing('wisp', spot(0, 0), { z: 5 }),
    bubbleOf('灯神:man', spot(470, 662), { name: 'nodeTalk', size: [430, 96], under: true }),
  ],
  // His wish stays in sight wherever the picture goes.
  above: [
    ...WISHES.map(([id], i) => sprite(`wish${id}=wish${id}`, { at: screenSpot(500, 446), scale: 0.8, active: !i })),
    lastScene('home'),
  ],
});
