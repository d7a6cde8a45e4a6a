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
    actor('chengNuo', spot(276, 690), { scale: 0.8 }),
  ],
  innocent: [
    node('locks', { at: spot(320, 296), size: [80, 230] }),
    node('sign', { at: spot(250, 258), size: [90, 100] }),
    node('mum', { at: spot(376, 370), size: [70, 150] }),
    node('key', { at: spot(276, 522), size: [80, 66] }),
    node('box', { at: spot(540, 652), size: [180, 80] }),
    thing('paper', spot(726, 676), { angle: 8, scale: 0.78 }),
    thing('noodles', spot(806, 114), { scale: 0.86 }),
    thing('blocks', spot(204, 676), { scale: 0.9 }),
    thing('clock', spot(590, 578)),
  ],
  finds: {
    3: spot(528, 484),
    4: { at: spot(684, 268), z: 0 },
    5: spot(476, 560),
    6: { at: spot(462, 446), z: 2 },
    7: spot(736, 108),
    8: spot(482, 246),
    9: { at: spot(654, 648), z: 1 },
    10: spot(304, 128),
    11: spot(440, 672),
    12: { at: spot(528, 382), angle: 8 },
    13: spot(790, 650),
    // All of her is the proof.
    14: { at: spot(780, 430), touch: spot(780, 380), size: [120, 360], hidden: true },
  },
  things: { '101_touchShowNode': { picture: 'curtain', at: spot(482, 196) } },
  last: [
    standing('passage', spot(740, 612), { scale: 1.2 }),
    actor('grandma', spot(610, 652), { scale: 0.8 }),
    actor('mother', spot(876, 706), { scale: 0.88 }),
    actor('caught', spot(396, 716), { scale: 0.84 }),
  ],
});
