import {
  actor,
  closeUp,
  findScene,
  node,
  painted,
  shape,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where each treasure ends up, when all of them are in here. */
const KEPT: readonly [id: number, picture: string, x: number, y: number, scale: number, angle?: number][] = [
  [5, '5', 238, 560, 1.15, 8],
  [11, '11', 742, 290, 0.76],
  [10, '10', 724, 664, 1],
  [4, '4', 724, 562, 1],
  [12, 'gagged', 244, 706, 1.1],
  [8, '8b', 620, 186, 0.9],
  [2, '2', 646, 740, 1],
  [1, '1', 352, 716, 1],
  [7, '7', 440, 726, 1],
  [9, '9', 340, 180, 0.8],
  [6, '6', 524, 738, 1.1],
  [3, '3', 594, 734, 1],
];

export default findScene({
  id: -21886,
  level,
  texts,
  scenery: [
    thing('window', spot(480, 280)),
    thing('curls', spot(450, 318)),
    standing('sill', spot(480, 376)),
    standing('line', spot(566, 196)),
    thing('plant', spot(262, 600)),
    actor('xuKe', spot(532, 660), { scale: 0.78 }),
    node(
      'node_man',
      { at: spot(412, 670) },
      actor('man1=img_1', [0, 0], { scale: 0.78 }),
      actor('man2=img_2', [0, 0], { scale: 0.78, active: false }),
    ),
    node('node_zhuozi', { at: spot(690, 630) }, sprite('table1=img_1'), sprite('table2=img_2', { active: false })),
  ],
  innocent: [thing('crack', spot(748, 452)), thing('bill', spot(526, 268), { scale: 0.8 })],
  finds: {
    1: spot(532, 512),
    2: spot(762, 566),
    3: painted(spot(690, 644), [80, 70]),
    4: spot(640, 352),
    5: spot(250, 490),
    6: spot(262, 596),
    7: {
      at: spot(318, 664),
      size: [110, 100],
      painted: true,
      looks: [sprite('7a=img'), sprite('7b=img_1', { active: false }), sprite('7c=img_2', { active: false })],
    },
    8: {
      at: spot(680, 246),
      size: [80, 90],
      painted: true,
      looks: [sprite('8=img_1'), sprite('8b=img_2', { active: false })],
    },
    9: { at: spot(412, 530), size: [120, 250], painted: true, mark: { at: spot(470, 500), size: [70, 70] } },
    10: { at: spot(664, 520), size: [130, 110] },
    11: spot(296, 284),
    12: {
      at: spot(726, 350),
      painted: true,
      size: [90, 80],
      looks: [sprite('12=radio'), sprite('notes=img', { at: [20, 70], active: false })],
    },
  },
  taps: [node('13_touchShowNode', { at: spot(612, 652), size: [60, 100] })],
  things: { '101_touchShowNode': { at: spot(718, 650), size: [150, 84] } },
  front: [
    standing('wardrobe', spot(0, 0)),
    ...KEPT.map(([id, picture]) =>
      sprite(`${picture}=kept${id}`, {
        at: spot(162 + id * 52, 172),
        scale: ['5', '10', '11'].includes(picture) ? 0.36 : 0.56,
        active: false,
      }),
    ),
    node(
      'crammed',
      { at: spot(500, 390), active: false, z: 3 },
      standing('doors', [-500, 390]),
      ...KEPT.map(([id, picture, x, y, scale, angle = 0]) =>
        sprite(`${picture}=in${id}`, { at: [x - 500, 390 - y], scale, angle }),
      ),
    ),
  ],
  above: [
    closeUp(
      'node_show',
      sprite(
        'phone=img_phone',
        {},
        shape('findNode', { active: false }, (g) =>
          g.ellipse(0, 20, 120, 70).stroke('#FFFFFF', 15).ellipse(0, 20, 120, 70).stroke('#FF5C6A', 8),
        ),
      ),
    ),
  ],
  last: [
    standing('seat', spot(596, 676)),
    actor('nuoLast', spot(548, 590), { scale: 0.75, by: 'lap' }),
    actor('keLast', spot(640, 590), { scale: 0.75, by: 'lap' }),
    actor('fang', spot(394, 690), { scale: 0.88 }),
  ],
});
