/*
 * Sets out the room, the things to be dragged and the layers above them as data for findScene. In
 * a name such as `hole=item3_0` the first part is the picture and the second the node, and the
 * rules of the imported level address the node, so the second part must agree with them. Much of
 * it starts inactive and waits for a rule to show it: the seal and the mop, for instance, until
 * the bag lands on the pile.
 */
import {
  actor,
  bubbleOf,
  closeUp,
  findScene,
  label,
  lastScene,
  node,
  on,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Gives a key and its value as a pair, for Object.fromEntries to turn into entries of `things`.
 * Without `as const` it would be typed as an array of mixed members and no longer as a pair.
 * piece(4, 456, 692) becomes `piece4` at spot(456, 692).
 */
const piece = (n: number, x: number, y: number) => [`piece${n}`, { picture: `piece${n}`, at: spot(x, y) }] as const;

/**
 * Some numbers here are tied to the rules. The list rows stand at 220 - 84n, so row 1 is at 136
 * and row 2 at 52, and the rules move the later rows by the same 84 to close a gap. `way` is
 * anchored at its left end, -135, half of the 270 of `stairs`, so it grows to the right: from 54
 * to 162 at half time. The laid tiles take three columns 54 apart: number 5 gets x 380 and y 666,
 * in the second row.
 */
export default findScene({
  id: -21912,
  tall: true,
  level,
  texts,
  scenery: [
    standing('climbing=hat', spot(634, 692), { scale: 0.86 }),
    actor('dasao', spot(634, 620), { scale: 0.84, active: false }),
    sprite('stand=item_waiter', { at: spot(786, 406) }),
    actor('student', spot(392, 290), { scale: 0.72, by: 'lap' }),
    sprite('hole=item3_0', { at: spot(380, 640), active: false }),
    ...[1, 2, 3, 4, 5].map((n) =>
      sprite(`piece${n}=item3_${n}`, { at: spot(380 + (((n - 1) % 3) - 1) * 54, n < 4 ? 616 : 666), active: false }),
    ),
    thing('floor', spot(380, 640), { active: false }),
    sprite('freezer=item_freezer', { at: spot(668, 600) }),
  ],
  finds: {
    1: painted(spot(214, 640), [100, 110]),
    2: painted(spot(326, 530), [290, 240]),
    3: painted(spot(380, 640), [170, 100]),
    4: { at: spot(668, 596), hidden: true },
    5: spot(768, 236),
    6: painted(spot(96, 446), [120, 220]),
    7: painted(spot(214, 640), [100, 110]),
    8: { at: spot(786, 406), hidden: true },
  },
  taps: [
    sprite(
      'cooler=106_touchShowNode',
      { at: spot(96, 452), scale: 0.94 },
      sprite('drops=drips', { at: [0, -10], active: false }),
    ),
  ],
  things: {
    pot: { picture: 'pot', at: spot(236, 236) },
    mop: { picture: 'mop', at: spot(470, 540), active: false },
    seal: { picture: 'seal', at: spot(326, 540), scale: 1.24, active: false },
    item_zaji: { picture: 'pile', at: spot(326, 540), scale: 1.3 },
    ...Object.fromEntries([
      piece(1, 250, 692),
      piece(2, 318, 692),
      piece(3, 386, 692),
      piece(4, 456, 692),
      piece(5, 452, 624),
    ]),
    bones: { picture: '1', at: spot(372, 608) },
    papers: { picture: '7', at: spot(556, 470) },
    towel: { picture: 'towel', at: spot(210, 378), scale: 0.84 },
    bag: { picture: '2', at: spot(440, 390), scale: 0.86 },
  },
  front: [
    sprite('4=lodger', { at: spot(668, 596), active: false }),
    sprite('fog=fog', { at: spot(668, 596), active: false, z: 1 }),
    thing('trash', spot(214, 640), { z: 1 }),
    bubbleOf('宿管阿姨:woman', spot(620, 190), { size: [420, 92] }),
  ],
  above: [
    lastScene(
      'berth',
      sprite('8=waiter', { at: screenSpot(212, 740), scale: 1.5 }),
      sprite('pot=hidden', { at: screenSpot(838, 790), scale: 1.1 }),
      actor('hides', screenSpot(746, 1060), { scale: 1.05 }),
      actor('bends', screenSpot(480, 1040), { scale: 1.36 }),
      standing('front', screenSpot(0, 0)),
      thing('pillow', screenSpot(240, 1180), { scale: 0.86 }),
      standing('patient', screenSpot(326, 1130), { scale: 0.88 }),
      sprite('fish=fish', { at: on('bends', 'rightHand'), ownOrigin: true }),
    ),
    closeUp('dayNode', sprite('list=list'), ...[1, 2, 3, 4, 5].map((n) => thing(`line${n}`, [0, 190 - n * 84 + 30]))),
    node(
      'progress',
      { at: [213, -412] },
      sprite('stairs', { picture: 'common/pill', size: [270, 54], tint: 0x5b4a72 }),
      sprite('way', { picture: 'common/pill', at: [-135, 0], anchor: [0, 0.5], size: [54, 54], tint: 0xe0445a }),
      label('lbl', '阿姨上楼', { size: [250, 44], fontSize: 28, weight: 900, colour: '#FFFFFF' }),
    ),
    sprite(
      'submit',
      { picture: 'common/answer', at: [266, 404], size: [180, 76], z: 10 },
      label('lbl', '提交', { at: [0, 4], size: [160, 56], fontSize: 34 }),
    ),
  ],
});
