import { actor, bubbleOf, closeUp, findScene, on, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20410,
  level,
  texts,
  scenery: [
    sprite('beauty=beauty', { at: spot(500, 462) }),
    sprite('lianzi=lianzi', { at: spot(130, 230) }),
    sprite('tvoff=tv', { at: spot(888, 600) }),
    sprite('tvon=tvOn', { at: spot(888, 600), active: false }),
    actor('witch', spot(786, 706), { scale: 0.72 }),
    actor('prince', spot(226, 706), { scale: 0.74 }),
  ],
  finds: {
    1: spot(258, 134),
    2: spot(346, 604),
    3: spot(676, 620),
    4: { at: spot(130, 230), hidden: true },
    5: spot(560, 622),
    6: spot(640, 410),
    7: { at: spot(888, 596), hidden: true },
    8: spot(430, 490),
    9: spot(110, 480),
    10: spot(140, 640),
    11: spot(500, 262),
    12: spot(850, 300),
    13: on('prince', 'rightHand'),
  },
  front: [
    bubbleOf('女巫:grandma', spot(786, 256), { name: 'witchTalk', tail: 20, size: [330, 120] }),
    bubbleOf('王子:youngMan', spot(226, 300), { name: 'princeTalk', tail: -20, size: [330, 120] }),
  ],
  above: [closeUp('tvNode', sprite('tvBig=btnClick_tvShow'))],
  last: [sprite('five=five', { at: spot(436, 396) })],
});
