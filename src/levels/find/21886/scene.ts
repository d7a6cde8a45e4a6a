import { actor, closeUp, findScene, node, shape, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21886,
  level,
  texts,
  scenery: [
    actor('xuKe', spot(550, 694), { scale: 0.8 }),
    node(
      'node_man',
      { at: spot(430, 700) },
      actor('man1=img_1', [0, 0], { scale: 0.8 }),
      actor('man2=img_2', [0, 0], { scale: 0.8, active: false }),
    ),
    node('node_zhuozi', { at: spot(690, 660) }, sprite('table1=img_1'), sprite('table2=img_2', { active: false })),
  ],
  finds: {
    1: spot(250, 452),
    2: spot(740, 590),
    3: { at: spot(690, 664), size: [70, 70], painted: true },
    4: spot(716, 232),
    5: spot(930, 470),
    6: spot(70, 520),
    7: {
      at: spot(300, 660),
      size: [110, 100],
      painted: true,
      looks: [sprite('7a=img'), sprite('7b=img_1', { active: false }), sprite('7c=img_2', { active: false })],
    },
    8: {
      at: spot(560, 330),
      size: [80, 90],
      painted: true,
      looks: [sprite('8=img_1'), sprite('8b=img_2', { active: false })],
    },
    9: {
      at: spot(450, 540),
      size: [170, 310],
      painted: true,
      mark: { at: spot(512, 520), size: [70, 70] },
    },
    10: { at: spot(800, 374), size: [140, 110], painted: true },
    11: spot(452, 180),
    12: {
      at: spot(866, 226),
      painted: true,
      size: [90, 80],
      looks: [sprite('12=radio'), sprite('notes=img', { at: [20, 70], active: false })],
    },
  },
  taps: [node('13_touchShowNode', { at: spot(612, 652), size: [60, 100] })],
  things: { '101_touchShowNode': { at: spot(718, 668), size: [150, 84] } },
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
  last: [actor('fang', spot(830, 730), { scale: 0.94 })],
});
