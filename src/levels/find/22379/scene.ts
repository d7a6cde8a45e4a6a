import {
  actor,
  breathing,
  bubbleOf,
  findScene,
  lastScene,
  node,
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
const flat = (column: number, storey: number, up = 44): XY => spot(105 + column * 155, 256 + storey * 164 - up);

export default findScene({
  id: -22379,
  level,
  texts,
  scenery: [
    ...WISHES.map(([id], i) => thing(`wish${id}`, spot(500, 100), { active: !i })),
    thing('guizi2', flat(1, 2, 62), { scale: 0.74, active: false }),
  ],
  innocent: [
    standing('frame', flat(5, 1, 0)),
    standing('washboard', flat(0, 2, 0)),
    standing('cat', flat(4, 2, 0)),
    node('case', { at: spot(584, 684), size: [140, 70] }),
    actor('grandpa', spot(800, 726), { scale: 0.66 }),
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
    9: flat(2, 1, 42),
    12: flat(3, 1, 44),
    4: flat(4, 1, 48),
    7: { at: flat(1, 2, 50), hidden: true },
  },
  things: {
    stone: { picture: 'stone', at: flat(4, 1, 96) },
    coin: { picture: 'coin', at: spot(230, 672) },
    smoveNode: { picture: 'guizi1', at: flat(1, 2, 62), scale: 0.74 },
  },
  front: [
    sprite('genie=genie', { at: spot(500, 580) }, breathing(3)),
    bubbleOf('灯神:man', spot(470, 652), { name: 'nodeTalk', tail: -20, size: [430, 96], under: true }),
  ],
  above: [lastScene('home')],
});
