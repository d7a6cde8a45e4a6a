/*
 * Lays out one level for findScene: the standing scenery, twelve finds, and the things that cover
 * them or have to be dealt with before them. Everything is placed in one coordinate space, mostly
 * as an offset from three board heights, so moving a board moves what stands on it. A find and its
 * cover share a spot or nearly so, and the find is therefore in place when its cover goes. Entries
 * with active false are part of the scene but start switched off.
 */
import { actor, findScene, node, painted, spot, sprite, standing, thing, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The boards, as seen from inside: things stand on them. */
const [TOP, MIDDLE, LOW] = [216, 392, 558];
/** On the door, outside. */
const LETTER = spot(478, 590);
/**
 * Keyed by find id. One point serves both the find and its block, since things below makes ice1,
 * ice2 and ice10 from these entries. The points of bite and sweet repeat those of 2 and 10 by hand
 * and have to be moved with them.
 */
const ICE: Readonly<Record<number, XY>> = { 1: spot(262, TOP), 2: spot(382, MIDDLE), 10: spot(520, LOW - 2) };
/**
 * An id without an entry in ICE would land at 0,0 without an error; the calls below use 1, 2 and
 * 10, which are there. The result is spread where size and painted are added.
 */
const inIce = (id: number) => ({ at: ICE[id] ?? spot(0, 0), hidden: true });

/**
 * Covers can lie two deep: leaves and cabbage both stand at 262,392 with find 9, halves and melon
 * both at 752,552 with find 3 just above, at 550.
 */
export default findScene({
  id: -19464,
  level,
  texts,
  scenery: [
    sprite('home=homeView', { size: [1000, 780], active: false }),
    standing('waits', spot(664, 700), { active: false }),
    standing('sings', spot(664, 700), { active: false }),
    actor('grandma', spot(504, 580), { scale: 1, by: 'lap', active: false }),
    actor('plugsIn', spot(822, 756), { scale: 0.76, active: false }),
    thing('back', spot(500, 390)),
    thing('boards', spot(500, 367)),
    actor('grandpa', spot(516, 750), { scale: 1.1 }),
    node('mouth', { at: spot(516, 430), size: [90, 70] }),
    thing('inside', spot(500, 390)),
  ],
  innocent: [actor('boss', spot(676, 446), { scale: 0.6 })],
  finds: {
    1: inIce(1),
    2: { ...inIce(2), size: [110, 90], painted: true },
    3: { at: spot(752, LOW - 8), hidden: true },
    4: { at: spot(410, TOP + 12), hidden: true },
    5: spot(590, TOP + 6),
    6: { at: spot(738, TOP - 2), hidden: true },
    7: spot(640, LOW + 16),
    8: { at: spot(766, MIDDLE - 4), size: [90, 130], hidden: true, painted: true },
    9: { at: spot(262, MIDDLE), hidden: true },
    10: { ...inIce(10), size: [80, 110], painted: true },
    11: painted(LETTER, [120, 100]),
    12: { at: spot(404, LOW), hidden: true },
  },
  things: {
    bite: { picture: '2', at: spot(382, MIDDLE), active: false },
    sweet: { picture: 'lolly', at: spot(520, LOW - 2), active: false },
    ...Object.fromEntries(Object.entries(ICE).map(([id, at]) => [`ice${id}`, { picture: `ice${id}`, at }])),
    carton: { picture: '8', at: spot(766, MIDDLE - 4), active: false },
    crock: { picture: 'crock', at: spot(738, TOP - 2) },
    101: { picture: 'mooncakes', at: spot(766, MIDDLE + 4) },
    102: { picture: 'iceCream', at: spot(410, TOP + 6) },
    leaves: { picture: 'leaves', at: spot(262, MIDDLE) },
    cabbage: { picture: 'cabbage', at: spot(262, MIDDLE) },
    halves: { picture: 'halves', at: spot(752, LOW - 6) },
    melon: { picture: 'melon', at: spot(752, LOW - 6) },
    hammer: { picture: 'hammer', at: spot(276, LOW + 6) },
    lid: { picture: 'jarShut', at: spot(404, LOW) },
    leaf: { picture: 'leaf', at: spot(884, 386) },
    door: { picture: 'door', at: spot(500, 390) },
    letter: { picture: '11', at: LETTER },
  },
  front: [thing('fed', spot(690, 424), { active: false })],
  last: [thing('hum', spot(600, 74))],
});
