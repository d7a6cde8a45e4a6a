import { actor, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19649,
  level,
  texts,
  scenery: [
    sprite('hole=hole', { at: spot(780, 430) }),
    sprite('door=door', { at: spot(84, 470) }),
    actor('hen', spot(620, 684), { scale: 0.9 }),
    actor('fox', spot(390, 690), { scale: 0.9 }),
  ],
  finds: {
    1: spot(470, 620),
    2: { at: spot(780, 430), hidden: true },
    3: spot(724, 656),
    4: spot(910, 560),
    5: spot(250, 660),
    6: spot(640, 186),
    7: spot(250, 236),
    8: spot(70, 264),
    9: spot(380, 180),
    10: { at: spot(84, 470), hidden: true },
    11: spot(914, 690),
    12: spot(152, 150),
    13: spot(908, 300),
    14: spot(890, 166),
    15: spot(84, 690),
    16: spot(950, 170),
  },
  things: { 200: { picture: 'planks', at: spot(812, 556) }, 201: { picture: 'cotton', at: spot(220, 560) } },
  front: [
    sprite('chicks=chicks', { at: spot(390, 640), active: false }),
    bubbleOf('母鸡:woman', spot(640, 256), { name: 'henTalk', tail: 10, size: [400, 100] }),
    bubbleOf('狐狸:youngMan', spot(400, 256), { name: 'foxTalk', tail: -10, size: [400, 100] }),
  ],
});
