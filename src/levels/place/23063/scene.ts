/*
 * Sets out two seats side by side, at x 322 and x 678, and hands them to placeScene. The gleams,
 * the face tools, the oops pictures and the snore share the FACE point, so moving it moves them
 * together. Deeds and their traces start inactive, and nothing here switches them on. Depth
 * decides what covers what: oops 9, cap 22, gleam 23, tool 24.
 */
import { actor, lastScene, node, type Place, placeScene, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** His face, on which everything is done; what has been used lies on the table before him. */
const FACE = [322, 352] as const;
/**
 * Both sitters and what lies on the face share this scale; changing it for one alone would make
 * cap and head disagree.
 */
const SIZE = 1.7;
const FEET = 896;
/**
 * The ids become object keys, so this order is lost: integer keys are listed ascending, 1 before
 * 52.
 */
const IDS = [52, 2, 47, 5, 1, 6, 7, 8, 9, 11, 10];
/** What has been used stays where it was put down: the pencil in the jar. */
const USED = [
  [2, 204, 692],
  [8, 276, 634],
  [47, 258, 694],
  [1, 486, 690],
  [9, 560, 690],
] as const;
/**
 * The rolling pin does without this helper, since it belongs at the other seat, x 678.
 */
const tool = (picture: string, name: string) => actor(`${picture}=${name}`, spot(...FACE), { z: 24, active: false });

export default placeScene({
  id: -23063,
  level,
  texts,
  places: Object.fromEntries(IDS.map((id): [number, Place] => [id, { at: [...FACE, 23], as: 'gleam' }])),
  scenery: [
    actor('he', spot(500, 545), { scale: 1.14 }),
    standing('chair', spot(322, 330)),
    actor('ma=groom', spot(322, FEET), { scale: SIZE }),
    node('face', { at: spot(...FACE), size: [320, 400] }),
    node('seat', { at: spot(678, 440), size: [320, 480] }),
    standing('table', spot(0, 0), { z: 6 }),
    ...USED.map(([id, x, y]) => standing(`used${id}`, spot(x, y), { z: 7, active: false })),
  ],
  innocent: [
    standing('reserved', spot(678, 330)),
    actor('second', spot(678, FEET), { scale: SIZE, active: false }),
    thing('bouquet', spot(345, 590), [150, 130]),
    thing('slip', spot(742, 686), { z: 6 }),
  ],
  front: [
    thing('cap', spot(328, 326), { scale: SIZE, z: 22 }),
    standing('snore', spot(...FACE), { scale: SIZE, z: 8 }),
    ...[2, 47, 1, 6, 7, 8, 9, 10].map((id) =>
      standing(`oops${id}`, spot(...FACE), { scale: SIZE, z: 9, active: false }),
    ),
    tool('doTowel', 'towel'),
    tool('doHair', 'hair'),
    tool('doPowder', 'powder'),
    tool('doSword', 'sword'),
    tool('doIce', 'ice'),
    tool('doBox', 'boxing'),
    tool('doMask', 'facialMask'),
    tool('doBrow', 'eyebrow'),
    tool('doLips', 'lipstick'),
    actor('doPin=rollingPin', spot(678, 352), { z: 24, active: false }),
    standing('bar', spot(678, 572), { z: 5, active: false }),
    standing('ending', spot(678, 352), { z: 21, active: false }),
  ],
  above: [lastScene('wedding')],
});
