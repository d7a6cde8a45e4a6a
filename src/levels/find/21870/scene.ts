import { actor, findScene, node, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21870,
  level,
  texts,
  scenery: [
    actor('yanLi', spot(374, 606), { scale: 0.88 }),
    standing('leaf', spot(198, 190)),
    standing('closet', spot(736, 600)),
    standing('whiff', spot(740, 420)),
    standing('opened', spot(736, 600), { active: false }),
    standing('chest', spot(528, 622)),
    actor('chengNuo', spot(284, 690), { scale: 0.8 }),
  ],
  innocent: [
    node('locks', { at: spot(320, 296), size: [80, 230] }),
    node('mum', { at: spot(376, 370), size: [70, 150] }),
    thing('blocks', spot(204, 680), { scale: 0.8 }),
    thing('clock', spot(596, 578)),
  ],
  finds: {
    3: spot(528, 484),
    4: { at: spot(684, 268), z: 0 },
    5: spot(464, 566),
    6: spot(530, 572),
    7: spot(736, 108),
    8: spot(482, 246),
    9: { at: spot(654, 648), z: 1 },
    10: spot(304, 128),
    11: spot(452, 676),
    12: { at: spot(528, 382), angle: 8 },
    13: spot(790, 650),
    14: { at: spot(780, 430), hidden: true },
  },
  things: { '101_touchShowNode': { picture: 'curtain', at: spot(482, 196) } },
  last: [
    standing('passage', spot(740, 612), { scale: 1.2 }),
    actor('grandma', spot(610, 652), { scale: 0.8 }),
    actor('mother', spot(876, 706), { scale: 0.88 }),
    actor('caught', spot(396, 716), { scale: 0.84 }),
  ],
});
