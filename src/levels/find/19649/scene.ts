import { actor, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19649,
  level,
  texts,
  scenery: [
    sprite('hole=hole', { at: spot(776, 540) }),
    sprite('door=door', { at: spot(110, 430) }),
    actor('hen', spot(620, 690), { scale: 0.78 }),
    actor('fox', spot(410, 690), { scale: 0.78 }),
  ],
  finds: {
    1: spot(260, 650),
    2: { at: spot(776, 540), hidden: true },
    3: spot(690, 640),
    4: spot(880, 470),
    5: spot(500, 660),
    6: spot(500, 190),
    7: spot(330, 330),
    8: spot(256, 440),
    9: spot(640, 210),
    10: { at: spot(110, 430), hidden: true },
    11: spot(790, 660),
    12: spot(380, 196),
    13: spot(740, 270),
    14: spot(536, 640),
    15: spot(130, 660),
    16: spot(900, 680),
  },
  things: { 200: { picture: 'planks', at: spot(350, 664) }, 201: { picture: 'cotton', at: spot(270, 560) } },
  front: [
    bubbleOf('母鸡:woman', spot(610, 330), { name: 'henTalk', tail: 10, size: [400, 100] }),
    bubbleOf('狐狸:youngMan', spot(410, 340), { name: 'foxTalk', tail: -10, size: [400, 100] }),
  ],
});
