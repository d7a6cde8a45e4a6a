/*
 * Lays out the sick room: beds and patients, the excuses to be found, the things that can be
 * moved, and the figures and papers for the end. Positions are on the same 1000 by 780 field as
 * the other rooms' pictures. The rules it passes on refer to the names given here, so renaming a
 * node means changing both.
 */
import { actor, findScene, node, spot, sprite, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The text given to `sprite` is picture, equals sign, name. That lets one picture stand in several
 * places: `bedBack` is used three times, and `bed1` to `bed3` tell them apart. Height and scale
 * are fixed here so that the back and front of a bed meet.
 */
const bed = (part: string, name: string, x: number) =>
  sprite(`${part}=${name}`, { at: spot(x, 640), ownOrigin: true, scale: 1.1 });

/**
 * Backs, then children, then quilts: the patients have to come between the two halves of their
 * beds. Some finds have a `touch` spot away from the picture's own, such as 4, where it lies 29 to
 * the left. Finds 8 and 11 start hidden behind `beizi` and `lianzi`, so each pair belongs
 * together.
 */
export default findScene({
  id: -20844,
  level,
  texts,
  scenery: [
    bed('bedBack', 'bed1', 262),
    bed('bedBack', 'bed2', 738),
    bed('bedBack', 'bed3', 940),
    actor('girl', spot(262, 580), { scale: 1.05 }),
    actor('boy', spot(738, 580), { scale: 1.05 }),
    bed('bedFront', 'quilt1', 262),
    bed('bedFront', 'quilt2', 738),
    bed('bedFront2', 'quilt3', 940),
    actor('guo', spot(886, 716), { z: 1 }),
    sprite('frame=frame', { at: spot(611, 640), ownOrigin: true }),
  ],
  innocent: [
    actor('doctor', spot(478, 626), { scale: 0.82 }),
    sprite('bones=bones', { at: spot(92, 734), ownOrigin: true, scale: 0.76, z: 2 }),
    thing('fever', spot(509, 414)),
    // The sun, as far as it comes.
    node('sun', { at: spot(500, 190), size: [210, 200] }),
  ],
  finds: {
    1: spot(306, 492),
    2: spot(657, 444),
    3: spot(738, 366),
    4: { at: spot(883, 560), z: 2, touch: spot(854, 564), size: [72, 68] },
    5: spot(566, 266),
    6: { at: spot(964, 590), z: 2, touch: spot(928, 572), size: [112, 92] },
    7: { at: spot(818, 626), z: 2, touch: spot(820, 644), size: [84, 84] },
    8: { at: spot(936, 400), hidden: true },
    9: spot(262, 280),
    10: spot(744, 612),
    11: { at: spot(44, 490), hidden: true },
    12: spot(262, 396),
  },
  front: [
    sprite('papers=exam', { at: spot(500, 662), ownOrigin: true, scale: 0.8, active: false }),
    sprite('trolley=trolley', { at: spot(500, 806), ownOrigin: true }),
    sprite('flash=flash', { at: spot(60, 470), active: false }),
  ],
  things: {
    fries: { picture: 'fries', at: spot(800, 446) },
    lid: { picture: 'lid', at: spot(500, 658), ownOrigin: true, scale: 1.2 },
    lianzi: { picture: 'lianzi', at: spot(36, 440) },
    beizi: { picture: 'beizi', at: spot(936, 410), scale: 0.88 },
  },
  last: [
    actor('teacher', spot(500, 700)),
    sprite('lid=raised', { at: spot(500, 366), ownOrigin: true, scale: 0.9 }),
    actor('writes', spot(748, 716)),
    sprite('papers=papers', { at: spot(500, 668), ownOrigin: true }),
    sprite('trolley=trolley2', { at: spot(500, 806), ownOrigin: true }),
    sprite('finished=finished', { at: spot(252, 712), ownOrigin: true, scale: 0.86 }),
  ],
});
