import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22375,
  level,
  texts,
  scenery: [
    sprite('men=men', { at: spot(186, 420) }),
    sprite('box=box', { at: spot(836, 640), active: false }),
    sprite('boxTouchNode=boxTouchNode', { at: spot(836, 640) }),
    sprite('daiziNode1=daiziNode1', { at: spot(836, 590), active: false }),
    sprite('chuangPoTouchNode=chuangPoTouchNode', { at: spot(786, 400) }),
    sprite('diqiTouchNode=diqiTouchNode', { at: spot(880, 420), active: false }),
  ],
  innocent: [
    sprite('muji=muji', { at: spot(660, 640) }),
    actor('grandma', spot(540, 560), { scale: 0.7 }),
    actor('girl', spot(420, 660), { scale: 0.8 }),
  ],
  finds: {
    1: spot(300, 560),
    2: spot(170, 580),
    3: { at: spot(720, 672), hidden: true },
    4: spot(250, 670),
    5: spot(640, 500),
    6: spot(130, 676),
    7: { at: spot(836, 586), hidden: true },
    8: spot(340, 440),
    9: spot(690, 290),
    10: { at: spot(884, 500), hidden: true },
    11: { at: spot(786, 400), hidden: true },
    12: { at: spot(290, 470), hidden: true },
  },
  front: [sprite('sea=sea', { size: [1000, 780], active: false, z: 30 })],
  things: { yumi: { picture: 'yumi', at: spot(590, 606) }, baba: { picture: 'baba', at: spot(420, 330) } },
});
