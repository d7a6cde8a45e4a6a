import { actor, bubbleOf, closeUp, findScene, label, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const piece = (n: number, x: number, y: number) => [`piece${n}`, { picture: `piece${n}`, at: spot(x, y) }] as const;

export default findScene({
  id: -21912,
  level,
  texts,
  scenery: [
    sprite('trash=trash', { at: spot(215, 540) }),
    sprite('stand=item_waiter', { at: spot(330, 440) }),
    sprite('freezer=item_freezer', { at: spot(770, 560) }),
    sprite('hole=item3_0', { at: spot(500, 640), active: false }),
    ...[1, 2, 3, 4, 5].map((n) =>
      sprite(`piece${n}=item3_${n}`, { at: spot(500 + (((n - 1) % 3) - 1) * 54, n < 4 ? 616 : 666), active: false }),
    ),
  ],
  finds: {
    1: { at: spot(215, 540), size: [90, 90], painted: true },
    2: { at: spot(500, 560), size: [120, 100], painted: true },
    3: { at: spot(500, 640), size: [170, 100], painted: true },
    4: { at: spot(770, 540), hidden: true },
    5: spot(690, 230),
    6: { at: spot(520, 470), size: [100, 90], painted: true },
    7: { at: spot(235, 520), size: [90, 90], painted: true },
    8: { at: spot(330, 440), hidden: true },
  },
  taps: [
    sprite('cooler=106_touchShowNode', { at: spot(640, 410) }, sprite('drops=drips', { at: [0, -10], active: false })),
  ],
  things: {
    mop: { picture: 'mop', at: spot(600, 520), active: false },
    seal: { picture: 'seal', at: spot(480, 520), active: false },
    item_zaji: { picture: 'pile', at: spot(510, 560) },
    ...Object.fromEntries([
      piece(1, 330, 590),
      piece(2, 430, 674),
      piece(3, 600, 674),
      piece(4, 668, 596),
      piece(5, 334, 664),
    ]),
    bones: { picture: '1', at: spot(235, 660) },
    papers: { picture: '7', at: spot(730, 680) },
    towel: { picture: 'towel', at: spot(420, 330) },
    bag: { picture: '2', at: spot(215, 330) },
  },
  front: [
    sprite('4=4_found', { at: spot(770, 540), active: false }),
    actor('dasao', spot(860, 690), { scale: 0.84, active: false }),
    bubbleOf('宿管阿姨:woman', spot(620, 190), { size: [420, 92] }),
  ],
  above: [
    closeUp(
      'dayNode',
      sprite('list=list'),
      ...[1, 2, 3, 4, 5].map((n) => sprite(`line${n}=line${n}`, { at: [0, 190 - n * 84 + 30] })),
    ),
    sprite(
      'submit',
      { picture: 'common/answer', at: [266, 404], size: [180, 76], z: 10 },
      label('lbl', '提交', { at: [0, 4], size: [160, 56], fontSize: 34 }),
    ),
  ],
});
