import { actor, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21268,
  level,
  texts,
  scenery: [
    sprite('melted=node_ice', { at: spot(160, 600), active: false }),
    sprite('block=13', { at: spot(160, 560) }),
    sprite('cabinet=cabinet', { at: spot(300, 486) }),
    ...[
      { name: 'node_1', area: '14', side: 'Left', x: 268 },
      { name: 'node_2', area: '15', side: 'Right', x: 332 },
    ].flatMap(({ name, area, side, x }) => [
      node(name, { at: spot(x, 486) }, sprite(`door${side}=img_1`), sprite(`open${side}=img_2`, { active: false })),
      node(area, { at: spot(x, 486), size: [62, 112] }),
    ]),
    node('node_3', { at: spot(850, 560) }, sprite('cover=img_1'), sprite('coverOff=img_2', { active: false })),
    node('16', { at: spot(850, 560), size: [130, 150] }),
    node('node_man', { at: spot(470, 560), size: [120, 300] }),
    actor('caveman', spot(470, 716), { scale: 0.88 }),
    actor('keeper', spot(700, 716), { scale: 0.8 }),
    actor('hammer=sk_chuizi', spot(530, 330), { active: false }),
  ],
  finds: {
    1: { at: spot(130, 540), hidden: true },
    2: spot(590, 640),
    3: { at: spot(850, 570), hidden: true },
    4: { at: spot(200, 640), hidden: true },
    5: spot(350, 640),
    6: spot(560, 500),
    7: spot(330, 330),
    8: spot(470, 590),
    9: spot(500, 130),
    10: spot(608, 300),
    11: { at: spot(300, 486), hidden: true },
    12: { at: spot(470, 372), hidden: true },
  },
  things: { 101: { picture: 'hammerTool', at: spot(730, 640) } },
  front: [sprite('helmetIce=frozenHelmet', { at: spot(470, 366) })],
  last: [sprite('wife=wife', { at: spot(880, 480) })],
});
