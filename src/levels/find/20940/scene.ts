import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -20940,
  level,
  texts,
  scenery: [actor('photographer', spot(130, 722), { scale: 0.8 })],
  finds: {
    1: spot(258, 660),
    2: spot(372, 660),
    3: spot(486, 660),
    4: spot(600, 660),
    5: spot(714, 660),
    6: spot(820, 666),
    7: spot(300, 400),
    8: spot(420, 400),
    9: spot(540, 400),
    10: { at: spot(912, 440), hidden: true },
    11: spot(660, 400),
    12: { at: spot(940, 690), hidden: true },
  },
  front: [
    ...['boss', 'woman', 'jiaHao', 'old', 'girl'].map((name, i) =>
      sprite(`${name}=top_${name}`, { at: spot(258 + i * 114, 606), ownOrigin: true }),
    ),
    ...['man', 'aunt', 'kid', 'long'].map((name, i) =>
      sprite(`${name}=top_${name}`, { at: spot(300 + i * 120, 346), ownOrigin: true }),
    ),
  ],
  things: { bujing: { picture: 'bujing', at: spot(912, 400) }, xiangzi: { picture: 'xiangzi', at: spot(940, 690) } },
  last: [sprite('photo=developed', { at: spot(500, 400) })],
});
