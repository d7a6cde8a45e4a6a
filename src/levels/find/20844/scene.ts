import { actor, findScene, node, spot, sprite, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const bed = (part: string, name: string, x: number) =>
  sprite(`${part}=${name}`, { at: spot(x, 640), ownOrigin: true, scale: 1.1 });

export default findScene({
  id: -20844,
  level,
  texts,
  scenery: [
    bed('bedBack', 'bed1', 285),
    bed('bedBack', 'bed2', 715),
    bed('bedBack', 'bed3', 965),
    actor('girl', spot(285, 580), { scale: 1.05 }),
    actor('boy', spot(715, 580), { scale: 1.05 }),
    bed('bedFront', 'quilt1', 285),
    bed('bedFront', 'quilt2', 715),
    bed('bedFront2', 'quilt3', 965),
    actor('guo', spot(934, 716)),
    sprite('frame=frame', { at: spot(588, 640), ownOrigin: true }),
  ],
  innocent: [
    actor('doctor', spot(462, 612), { scale: 0.78 }),
    sprite('bones=bones', { at: spot(218, 706), ownOrigin: true, scale: 0.86 }),
    thing('fever', spot(492, 410)),
    // The sun, as far as it comes.
    node('sun', { at: spot(500, 190), size: [210, 200] }),
  ],
  finds: {
    1: spot(352, 466),
    2: spot(634, 444),
    3: spot(715, 366),
    4: { at: spot(931, 560), touch: spot(902, 564), size: [72, 68] },
    5: spot(566, 266),
    6: { at: spot(1012, 590), touch: spot(960, 566), size: [84, 76] },
    7: { at: spot(866, 626), touch: spot(862, 644), size: [84, 84] },
    8: { at: spot(965, 400), hidden: true },
    9: spot(285, 280),
    10: spot(314, 600),
    11: { at: spot(44, 490), hidden: true },
    12: spot(285, 396),
  },
  front: [
    sprite('papers=exam', { at: spot(500, 662), ownOrigin: true, scale: 0.8, active: false }),
    sprite('trolley=trolley', { at: spot(500, 806), ownOrigin: true }),
    sprite('flash=flash', { at: spot(60, 470), active: false }),
  ],
  things: {
    fries: { picture: 'fries', at: spot(778, 446) },
    lid: { picture: 'lid', at: spot(500, 658), ownOrigin: true },
    lianzi: { picture: 'lianzi', at: spot(36, 440) },
    beizi: { picture: 'beizi', at: spot(965, 410) },
  },
  last: [
    actor('teacher', spot(500, 700)),
    sprite('lid=raised', { at: spot(500, 288), ownOrigin: true, scale: 0.9 }),
    actor('writes', spot(748, 716)),
    sprite('papers=papers', { at: spot(500, 668), ownOrigin: true }),
    sprite('trolley=trolley2', { at: spot(500, 806), ownOrigin: true }),
    sprite('finished=finished', { at: spot(252, 706), ownOrigin: true, scale: 0.86 }),
  ],
});
