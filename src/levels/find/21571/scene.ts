import { actor, choice, node, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** He is somewhere else in each room, and never looks innocent. */
const boy = (how: string, x = 450, scale = 0.95) => actor(how, spot(x, 704), { scale });

export default storyScene({
  id: -21571,
  mark: [268, 380],
  level,
  texts,
  scenes: {
    scene1: [actor('teacher', spot(640, 700), { scale: 0.85 }), boy('scared')],
    scene2: [
      boy('shy'),
      thing('touch_1', spot(290, 250), '1'),
      thing('touch_2', spot(236, 420), '2'),
      thing('touch_3', spot(640, 630), '3'),
      thing('touch_4', spot(760, 574), '4'),
    ],
    scene3: [
      boy('sweats', 520, 0.86),
      thing('touch_5', spot(270, 640), '5'),
      thing('touch_6', spot(660, 340), '6'),
      thing('touch_7', spot(796, 330), '7'),
      thing('touch_8', spot(300, 350), '8'),
    ],
    scene4: [
      boy('brave', 460, 1.06),
      thing('touch_9', spot(300, 440), '9'),
      thing('touch_10', spot(580, 410), '10'),
      thing('touch_11', spot(330, 190), '11'),
      thing('touch_12', spot(760, 150), '12'),
      node(
        'result',
        { active: false },
        sprite('dinner=bgresult', { size: [1000, 780] }),
        ...[310, 440, 560, 680].map((x, i) =>
          actor(`guest${i}`, spot(x, 690), { scale: i === 3 ? 0.9 : 0.8, active: false, z: i }),
        ),
        sprite('table=table', { at: spot(500, 736), ownOrigin: true, z: 4 }),
        sprite('guest4=guest4', { at: spot(500, 600), anchor: [0.5, 0], active: false, z: 5 }),
      ),
    ],
    exam: [
      actor('marks', spot(270, 650), { scale: 0.84 }),
      actor('pupil', spot(560, 640), { scale: 1.25 }),
      sprite('bench=bench', { at: spot(560, 716), ownOrigin: true }),
      boy('beaten', 770, 0.74),
    ],
    night: [
      boy('writes', 560, 0.9),
      sprite('unwritten=unwritten', { at: spot(590, 730), ownOrigin: true }),
      actor('feeds', spot(290, 710), { scale: 0.88 }),
    ],
    scene5: [actor('cross', spot(360, 690), { scale: 0.85 }), boy('carries', 620, 0.9)],
  },
  more: [
    node('buttonLayout', { z: 40 }, choice('btn0', [0, -316], '', [520, 92]), choice('btn1', [0, -424], '', [520, 92])),
  ],
});
