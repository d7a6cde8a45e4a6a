/*
 * Lays out the figures, touch areas, choices and speech bubbles of a story in five numbered scenes
 * and one called meeting. The names given here are what solution.ts plays by. touch_1 to touch_10
 * are numbered on from scene 3 into scene 4, while touch_choose1 comes back in scenes 2, 3 and 4,
 * so which button it means depends on the scene being played.
 */
import { actor, bubbleOf, choice, spot, sprite, standing, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * In scene 3 a touch area shares its x with the ghost it belongs to: touch_3 and ghost1 at 236,
 * touch_2, taken and ghost2 at 374, touch_4 and ghost3 at 628, touch_5 and ghost4 at 766. Move
 * them together.
 */
export default storyScene({
  id: -21703,
  level,
  texts,
  holder: 'scene',
  backs: { 2: '1' },
  innocent: {
    3: [thing('ring', spot(420, 170)), thing('hammer', spot(678, 178))],
  },
  scenes: {
    1: [],
    2: [choice('touch_choose1', spot(500, 640), '上车', [250, 92])],
    3: [
      actor('boss', spot(505, 480), { scale: 0.72 }),
      thing('breath', spot(576, 284)),
      actor('ghost1', spot(236, 540), { by: 'lap', scale: 0.95 }),
      actor('ghost2', spot(374, 540), { by: 'lap', scale: 0.95 }),
      actor('ghost3', spot(628, 540), { by: 'lap', scale: 0.95 }),
      actor('ghost4', spot(766, 690), { scale: 0.98 }),
      thing('touch_1', spot(716, 500), '19'),
      thing('touch_2', spot(374, 330), [120, 110]),
      thing('touch_3', spot(236, 330), [120, 110]),
      thing('touch_4', spot(628, 660), '13'),
      thing('touch_5', spot(766, 680), [150, 66]),
      thing('torch', spot(480, 610)),
      thing('taken', spot(374, 474), { active: false }),
      choice('touch_choose1', spot(480, 640), '坐下', [250, 92]),
    ],
    4: [
      actor('sitting', spot(340, 725), { scale: 1.35 }),
      actor('lady', spot(640, 725), { scale: 1.35 }),
      thing('sheet', spot(420, 446), { angle: 8 }),
      thing('front4', spot(500, 390)),
      thing('touch_6', spot(640, 315), [130, 90]),
      thing('touch_7', spot(640, 388), [120, 66]),
      thing('touch_8', spot(645, 455), [120, 70]),
      thing('touch_9', spot(340, 470), [150, 100]),
      thing('touch_10', spot(770, 520), '12'),
      choice('touch_choose1', spot(330, 650), '下车'),
      choice('touch_choose2', spot(670, 650), '留下'),
      sprite('dead=dead', { size: [1000, 780], active: false, z: 20 }),
      bubbleOf('老太太:grandma', spot(560, 140), { size: [480, 90] }),
    ],
    meeting: [],
    5: [
      actor('leaning', spot(760, 658), { scale: 0.92 }),
      standing('board', spot(512, 768)),
      actor('copying=boss', spot(340, 772), { scale: 0.92 }),
      bubbleOf('老太太:grandma', spot(560, 62), { size: [480, 84] }),
    ],
  },
});
