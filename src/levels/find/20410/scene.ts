import { actor, findScene, spot, sprite, talkBubble } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20410,
  level,
  texts,
  scenery: [
    sprite('beauty=beauty', { at: spot(500, 478) }),
    sprite('lianzi=lianzi', { at: spot(130, 230) }),
    sprite('tvNode=tvNode', { at: spot(888, 600), active: false }),
    sprite('tvoff=btnClick_tvShow', { at: spot(888, 600) }),
    actor('witch', spot(700, 716), { scale: 0.72 }),
    actor('prince', spot(320, 716), { scale: 0.74 }),
  ],
  finds: {
    1: spot(214, 440),
    2: spot(440, 584),
    3: spot(580, 610),
    4: { at: spot(130, 230), hidden: true },
    5: spot(420, 506),
    6: spot(614, 520),
    7: { at: spot(888, 596), hidden: true },
    8: spot(516, 520),
    9: spot(110, 480),
    10: spot(140, 640),
    11: spot(500, 310),
    12: spot(850, 300),
  },
  front: [
    talkBubble('witchTalk', spot(700, 350), 20, [400, 100]),
    talkBubble('princeTalk', spot(320, 370), -20, [400, 100]),
  ],
});
