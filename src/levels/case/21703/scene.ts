import {
  actor,
  bubbleOf,
  choice,
  type Prefab,
  ride,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Seats of the bus, from left to right. */
const seated = (who: string, i: number): Prefab => actor(who, spot([250, 440, 625][i] ?? 0, 590), { scale: 0.92 });

export default storyScene({
  id: -21703,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [actor('boss', spot(420, 690), { scale: 0.9 })],
    2: [actor('boss', spot(330, 700), { scale: 0.9 }), choice('touch_choose1', spot(650, 640), '上车', [250, 92])],
    3: [
      ride('bg3'),
      seated('ghost1', 0),
      seated('ghost2', 1),
      seated('ghost3', 2),
      actor('ghost4', spot(780, 664), { scale: 0.9 }),
      thing('touch_1', spot(340, 640), '19'),
      thing('touch_2', spot(440, 345), [130, 110]),
      thing('touch_3', spot(250, 330), [130, 110]),
      thing('touch_4', spot(625, 590), '13'),
      thing('touch_5', spot(780, 666), '16'),
      choice('touch_choose1', spot(480, 640), '坐下', [250, 92]),
    ],
    4: [
      ride('bg4'),
      actor('sitting', spot(300, 650), { scale: 1.04 }),
      actor('lady', spot(610, 650), { scale: 1.04 }),
      thing('touch_6', spot(612, 380), [130, 100]),
      thing('touch_7', spot(690, 250), '20'),
      thing('touch_8', spot(610, 500), '18'),
      thing('touch_9', spot(410, 590), '15'),
      thing('touch_10', spot(760, 560), '12'),
      choice('touch_choose1', spot(330, 640), '下车'),
      choice('touch_choose2', spot(670, 640), '留下'),
      sprite('dead=dead', { size: [1000, 780], active: false, z: 20 }),
      bubbleOf('老太太:grandma', spot(600, 150), { size: [480, 90] }),
    ],
    meeting: [actor('speaker', spot(500, 700), { scale: 0.96 })],
    5: [
      actor('boss', spot(260, 700), { scale: 0.84 }),
      actor('leaning', spot(640, 690), { scale: 0.84 }),
      bubbleOf('老太太:grandma', spot(500, 180), { size: [600, 90] }),
    ],
  },
});
