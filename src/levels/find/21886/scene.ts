/*
 * Sets out the starting state that the level's rules then change by node name. Pictures come from
 * the left of each `=`; the right side is what `show`, `hide` and `swap` address, and a path such
 * as `node_man/img_2` reaches a child through its parent. Things that appear later are already in
 * place with `active: false`. The close-up and the last scene lie above the play area until a rule
 * or the closing `cutTo('bare')` calls for them.
 */
import {
  actor,
  closeUp,
  findScene,
  lastScene,
  node,
  painted,
  screenSpot,
  shape,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** On a hanger of its own. */
const KEPT = ['1', '2', '3', '4', '5', '6', '7', 'money', '9', '10', '11', 'gagged'];

/**
 * Several spots are repeated on purpose and have to move together: `window` and `blind`, `ring`
 * and find 3, find 8 and `sock`, the watch and the `mark` of find 9. Find 4 is hidden at (532,
 * 470), away from the cup at (640, 352), because it counts when the cup is dropped on `xuKe`.
 * `KEPT` is ordered by find: find 8 shows `kept8`, which is `money`, since the sock stays behind
 * to be used. Its x is 214 + 7 * 52 = 578, the same steps as the hangers in `wardrobe`; change
 * both or neither.
 */
export default findScene({
  id: -21886,
  level,
  texts,
  scenery: [
    thing('window', spot(474, 252), { scale: 1.3 }),
    thing('curls', spot(446, 284), { scale: 1.34 }),
    thing('blind', spot(474, 252), { scale: 1.3, active: false }),
    standing('sill', spot(474, 377), { scale: 1.3 }),
    standing('line', spot(590, 192)),
    thing('plant', spot(280, 600)),
    actor('xuKe', spot(532, 668), { scale: 0.72 }),
    node(
      'node_man',
      { at: spot(412, 670) },
      actor('man1=img_1', [0, 0], { scale: 0.72 }),
      actor('man2=img_2', [0, 0], { scale: 0.72, active: false }),
    ),
    node('node_zhuozi', { at: spot(690, 630) }, sprite('table1=img_1'), sprite('table2=img_2', { active: false })),
    sprite('3=ring', { at: spot(690, 644), active: false }),
  ],
  innocent: [
    thing('crack', spot(748, 452)),
    thing('bill', spot(556, 196), { scale: 0.8 }),
    node('qipao', { at: spot(838, 190), size: [90, 190] }),
  ],
  finds: {
    1: spot(532, 530),
    2: spot(752, 566),
    3: painted(spot(690, 644), [80, 70]),
    4: { at: spot(532, 470), size: [90, 90], hidden: true, painted: true },
    5: spot(266, 490),
    6: spot(276, 596),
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
    9: { at: spot(412, 544), size: [120, 240], painted: true, mark: { at: spot(474, 448), size: [80, 80] } },
    10: { at: spot(664, 520), size: [130, 110] },
    11: spot(284, 276),
    12: {
      at: spot(726, 350),
      painted: true,
      size: [90, 80],
      looks: [sprite('12=radio'), sprite('notes=img', { at: [20, 70], active: false })],
    },
  },
  taps: [
    node('13_touchShowNode', { at: spot(612, 652), size: [60, 100] }),
    sprite('9=watch', { at: spot(474, 448), active: false }),
  ],
  things: {
    cup: { picture: '4', at: spot(640, 352) },
    cloth: { picture: 'fallen', at: spot(584, 664), active: false },
    sock: { picture: 'sock', at: spot(680, 246), active: false },
    '101_touchShowNode': { at: spot(728, 642), size: [174, 104] },
  },
  front: [
    standing('wardrobe', spot(0, 0)),
    ...KEPT.map((picture, i) =>
      sprite(`${picture}=kept${i + 1}`, {
        at: spot(214 + i * 52, 172),
        scale: ['5', '10', '11'].includes(picture) ? 0.36 : 0.56,
        active: false,
      }),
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
    lastScene(
      'bare',
      actor('keLast', screenSpot(718, 1256), { scale: 1.12, angle: -7 }),
      actor('nuoLast', screenSpot(446, 1250), { scale: 1.12, angle: 7 }),
      actor('fang', screenSpot(206, 1330), { scale: 1.2 }),
    ),
  ],
});
