import { actor, bubbleOf, closeUp, findScene, mask, node, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import { CORNER, PILES } from './piles.ts';
import texts from './texts.ts';

const hidden = (x: number, y: number) => ({ at: spot(x, y), hidden: true });
const painted = (x: number, y: number, size: XY) => ({ at: spot(x, y), size, painted: true });

export default findScene({
  id: -21830,
  level,
  texts,
  scenery: [
    actor('role1', spot(370, 580), { scale: 0.9 }),
    actor('role2', spot(620, 580), { scale: 0.9 }),
    sprite('fog=fog', { at: spot(768, 320) }),
    ...PILES.map((at, i) => sprite(`pile=pile${i + 1}`, { at })),
  ],
  finds: {
    1: hidden(620, 268),
    2: hidden(686, 446),
    3: hidden(556, 452),
    4: hidden(700, 570),
    5: hidden(370, 200),
    6: painted(768, 320, [130, 130]),
    7: hidden(495, 382),
    8: spot(205, 150),
    9: painted(490, 620, [300, 70]),
    10: painted(370, 398, [80, 70]),
    11: hidden(500, 110),
    12: painted(620, 398, [80, 70]),
    13: hidden(620, 250),
    14: hidden(500, 470),
    15: hidden(420, 420),
  },
  taps: [
    sprite('tie=tie', { at: spot(370, 398), angle: 34 }),
    sprite('silk=silk', { at: spot(620, 398), angle: -38 }),
    sprite('unlit=lights', { at: spot(500, 110) }),
  ],
  things: {
    ring: { picture: '3', at: spot(790, 580), active: false },
    kitten: { picture: '4', at: spot(768, 330), active: false },
    rug: { picture: 'rug', at: spot(790, 590) },
    wig: { picture: '1', at: spot(205, 286) },
    hat: { picture: '5', at: spot(796, 160) },
    scarf: { picture: '7', at: spot(236, 618), scale: 0.86 },
    rose: { picture: '2', at: spot(184, 450) },
    dryer: { picture: '6', at: spot(268, 450), scale: 0.7 },
    broom: { picture: '9', at: CORNER },
    sale: { picture: '14', at: spot(720, 662) },
    duster: { picture: '15', at: spot(728, 474) },
  },
  front: [
    sprite('swapped=swapped', { at: spot(495, 424), active: false }),
    bubbleOf('模特先生:man', spot(370, 160), { size: [380, 88] }),
    bubbleOf('模特太太:woman', spot(620, 160), { size: [380, 88] }),
  ],
  above: [
    closeUp('dayNode', sprite('day=day'), node('btnClick_dayShow', { size: [360, 420] })),
    mask(
      'morning',
      { size: [1400, 692], at: [0, 105], active: false, z: 300 },
      sprite('shopDay=shopDay', { size: [1000, 780] }),
    ),
  ],
});
