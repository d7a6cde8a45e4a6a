import { actor, findScene, spot } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const seated = (name: string, x: number) => actor(name, spot(x, 620), { scale: 0.82 });

export default findScene({
  id: -18783,
  level,
  texts,
  scenery: [
    seated('a', 260),
    seated('b', 390),
    seated('c', 520),
    seated('d', 650),
    actor('doctor', spot(800, 716), { scale: 0.82 }),
  ],
  finds: {
    1: spot(214, 420),
    2: spot(400, 456),
    3: spot(560, 520),
    4: spot(650, 350),
    5: { at: spot(520, 430), size: [80, 70], painted: true },
    6: spot(346, 540),
    7: spot(260, 350),
    8: spot(760, 560),
    9: spot(700, 440),
    10: spot(450, 570),
    11: spot(640, 690),
    12: spot(100, 400),
  },
  last: [actor('dentist', spot(900, 716), { scale: 0.9 })],
});
