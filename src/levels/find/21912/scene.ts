import { actor, bubbleOf, closeUp, findScene, label, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const piece = (n: number, x: number, y: number) => [`piece${n}`, { picture: `piece${n}`, at: spot(x, y) }] as const;

export default findScene({
  id: -21912,
  level,
  texts,
  scenery: [
    sprite('trash=trash', { at: spot(236, 580) }),
    sprite('stand=item_waiter', { at: spot(340, 430) }),
    sprite('freezer=item_freezer', { at: spot(774, 540) }),
    actor('student', spot(262, 330), { scale: 0.62 }),
    sprite('hole=item3_0', { at: spot(470, 640), active: false }),
    ...[1, 2, 3, 4, 5].map((n) =>
      sprite(`piece${n}=item3_${n}`, { at: spot(470 + (((n - 1) % 3) - 1) * 54, n < 4 ? 616 : 666), active: false }),
    ),
  ],
  finds: {
    1: { at: spot(236, 580), size: [100, 110], painted: true },
    2: { at: spot(470, 520), size: [240, 200], painted: true },
    3: { at: spot(470, 640), size: [170, 100], painted: true },
    4: { at: spot(774, 520), hidden: true },
    5: spot(700, 236),
    6: { at: spot(600, 420), size: [110, 200], painted: true },
    7: { at: spot(236, 580), size: [100, 110], painted: true },
    8: { at: spot(340, 430), hidden: true },
  },
  taps: [
    sprite('cooler=106_touchShowNode', { at: spot(600, 400) }, sprite('drops=drips', { at: [0, -10], active: false })),
  ],
  things: {
    mop: { picture: 'mop', at: spot(598, 590), active: false },
    seal: { picture: 'seal', at: spot(470, 510), active: false },
    item_zaji: { picture: 'pile', at: spot(480, 560) },
    ...Object.fromEntries([
      piece(1, 300, 600),
      piece(2, 392, 676),
      piece(3, 560, 676),
      piece(4, 640, 660),
      piece(5, 306, 664),
    ]),
    bones: { picture: '1', at: spot(226, 680) },
    papers: { picture: '7', at: spot(786, 664) },
    towel: { picture: 'towel', at: spot(404, 300) },
    bag: { picture: '2', at: spot(190, 400) },
  },
  front: [
    sprite('4=4_found', { at: spot(774, 520), active: false }),
    actor('dasao', spot(860, 690), { scale: 0.84, active: false }),
    bubbleOf('宿管阿姨:woman', spot(620, 190), { size: [420, 92] }),
  ],
  above: [
    closeUp(
      'dayNode',
      sprite('list=list'),
      ...[1, 2, 3, 4, 5].map((n) => sprite(`line${n}=line${n}`, { at: [0, 190 - n * 84 + 30] })),
    ),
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
