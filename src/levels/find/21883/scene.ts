/*
 * Describes a whole scene as one object and hands it to `findScene` together with the `level` and
 * `texts` modules. Small helpers turn the shared column and height constants into people and
 * railings, so the upper part stays on one grid, while the loose sprites below it carry their own
 * coordinates. In a sprite name such as `room=node_window_open` the picture stands before the `=`
 * and the node name after it. The solution moves things by such node names, so `hook`, `eater` and
 * `rider` have to stay in step with it.
 */
import { actor, findScene, node, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Balconies, two columns of each house; `y` is where one leans on. */
const [FOURTH, THIRD, SECOND] = [205, 375, 545];
/**
 * With `LEFT` and `RIGHT` these make the four columns; they lie symmetrically about x 500, which
 * is also the border where `rail` changes its picture.
 */
const [FAR_LEFT, LEFT, RIGHT, FAR_RIGHT] = [70, 238, 762, 930];
/**
 * People are placed 94 below the height they lean at: one on `FOURTH` (205) gets y 299. Pass the
 * rail's height and not that of the feet.
 */
const upstairs = (name: string, x: number, y: number) => actor(name, spot(x, y + 94), { scale: 0.52 });
/**
 * The side of x 500 picks the picture: 70 and 238 get `parapet`, 762 and 930 get `parapet2`. `i`
 * only makes the node name unique, so no number may be used twice.
 */
const rail = (i: number, x: number, y: number) =>
  sprite(`${x < 500 ? 'parapet' : 'parapet2'}=rail${i}`, { at: spot(x, y), ownOrigin: true });
/**
 * A find that lies over something drawn by a sprite of its own: find 11 at (70, 546) covers the
 * `knocker` at (70, 540). If that sprite moves, the find has to move with it.
 */
const painted = (at: XY, size: XY) => ({ at, size, painted: true });

/**
 * What starts with `active: false` waits for a change of state. The two windows share (70, 140)
 * and the two bins (782, 656), so exchanging them causes no jump; move both of a pair together.
 * The rails count on through both rows: `i * 4 + k + 1` gives 1 to 4 for `FOURTH` and 5 to 8 for
 * `THIRD`, then 9 and 10 are written out. Hidden finds 2 and 4 lie close to the knob and the lid
 * that the solution swipes before it seeks them.
 */
export default findScene({
  id: -21883,
  level,
  texts,
  scenery: [
    sprite('door=door', { at: spot(70, 640), ownOrigin: true }),
    sprite('room=node_window_open', { at: spot(FAR_LEFT, 140), active: false }),
    sprite('blind=node_window_close', { at: spot(FAR_LEFT, 140) }),
    upstairs('girl', LEFT, FOURTH),
    upstairs('boy', RIGHT, FOURTH),
    upstairs('granddad', LEFT, THIRD),
    upstairs('auntie', RIGHT, THIRD),
    upstairs('angler', LEFT + 18, SECOND),
    upstairs('eater', RIGHT, SECOND),
    upstairs('barber', FAR_RIGHT, FOURTH),
    upstairs('client', FAR_RIGHT, THIRD),
    upstairs('gardener', FAR_LEFT, THIRD),
    ...[FOURTH, THIRD].flatMap((y, i) => [FAR_LEFT, LEFT, RIGHT, FAR_RIGHT].map((x, k) => rail(i * 4 + k + 1, x, y))),
    rail(9, LEFT, SECOND),
    rail(10, RIGHT, SECOND),
    sprite('letters=letters', { at: spot(500, 112), ownOrigin: true }),
    sprite('shuttle=shuttle', { at: spot(470, 186), ownOrigin: true, active: false }),
    sprite('plate=plate', { at: spot(706, 356), ownOrigin: true }),
    sprite('chopsticks=chopsticks', { at: spot(492, 350), ownOrigin: true }),
    sprite('rod=rod', { at: spot(292, 528), ownOrigin: true }),
    sprite('leash=leash', { at: spot(408, 552), ownOrigin: true }),
    sprite('hook=hook', { at: spot(408, 640), ownOrigin: true, active: false }),
    sprite('bag=bag', { at: spot(408, 526), ownOrigin: true, active: false }),
    sprite('dog=dog', { at: spot(408, 660) }),
    sprite('leg=leg', { at: spot(690, 350), active: false }),
    sprite('crane=crane', { at: spot(664, 474), ownOrigin: true }),
    sprite('flowers=flowers', { at: spot(196, 508) }),
    sprite('hose=hose', { at: spot(130, 372), ownOrigin: true }),
    sprite('knocker=knocker', { at: spot(70, 540), ownOrigin: true }),
    sprite('hung=hung', { at: spot(930, 520), ownOrigin: true }),
    sprite('shears=shears', { at: spot(958, 216), ownOrigin: true }),
    sprite('binopen=node_laji_open', { at: spot(782, 656), active: false }),
    sprite('bin=node_laji_close', { at: spot(782, 656) }),
    actor('student', spot(282, 704), { scale: 0.52 }),
  ],
  innocent: [
    // The players, rackets and all.
    node('lady', { at: spot(264, 140), size: [200, 190] }),
    node('lad', { at: spot(736, 140), size: [200, 190] }),
    sprite('noodles=noodles', { at: spot(652, 608), ownOrigin: true }),
    sprite('sun=sun', { at: spot(500, 268) }),
    actor('rider', spot(528, 704), { scale: 0.78 }),
    actor('cat', spot(930, 690), { scale: 0.5 }),
  ],
  finds: {
    1: painted(spot(408, 654), [104, 100]),
    2: { at: spot(FAR_LEFT + 22, 178), hidden: true },
    3: painted(spot(958, 228), [90, 90]),
    4: { at: spot(782, 596), hidden: true },
    5: painted(spot(500, 118), [300, 66]),
    6: painted(spot(476, 184), [100, 62]),
    7: painted(spot(500, 350), [300, 66]),
    8: { at: spot(596, 318), hidden: true },
    9: painted(spot(408, 526), [100, 100]),
    10: painted(spot(196, 476), [90, 110]),
    11: painted(spot(70, 546), [100, 100]),
    21: painted(spot(930, 540), [100, 90]),
  },
  things: {
    parcel: { picture: 'parcel', at: spot(548, 576) },
    fallen: { picture: '6', at: spot(606, 676) },
    satchel: { picture: '9', at: spot(204, 668) },
    '102_touchShowNode': { picture: 'knob', at: spot(36, 150) },
    '101_touchShowNode': { picture: 'lid', at: spot(782, 614) },
  },
  last: [
    actor('crowd2', spot(296, 622), { scale: 0.72 }),
    actor('crowd1', spot(236, 716), { scale: 0.74 }),
    actor('crowd3', spot(350, 706), { scale: 0.74 }),
    sprite('iceBox=iceBox', { at: spot(480, 772), ownOrigin: true }),
    sprite('iceFront=iceFront', { at: spot(480, 772), ownOrigin: true }),
    actor('seller', spot(742, 760), { scale: 0.92 }),
    actor('happy', spot(470, 660), { scale: 1.24 }),
  ],
});
