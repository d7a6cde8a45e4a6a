import { actor, choice, highlight, spot, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const boss = actor('boss', spot(230, 700), { scale: 0.8 });
const ROBOT = { at: spot(560, 722), scale: 0.98 };

export default storyScene({
  id: -22148,
  level,
  texts,
  backs: { scene1: 'scene0', scene2: 'scene0', scene3: 'scene0' },
  scenes: {
    scene0: [
      boss,
      actor('role1', ROBOT.at, { scale: ROBOT.scale, active: false }),
      thing('touch_tattoo', spot(508, 500), '18', { active: false }, highlight(80)),
      thing('touch_box', spot(522, 612), '28', { active: false }, highlight(90)),
      thing('touch_face1', spot(560, 396), [120, 90], { active: false }, highlight(140)),
      thing('touch_phone', spot(606, 560), '23', { active: false }, highlight(90)),
      thing('phoneNode', spot(606, 590), 'pocket', { active: false }),
    ],
    scene1: [
      boss,
      actor('role2', ROBOT.at, { scale: ROBOT.scale, active: false }),
      thing('touch_hand', spot(646, 512), [80, 90], { active: false }, highlight(100)),
      thing('touch_sign', spot(560, 508), '27', { active: false }, highlight(90)),
      thing('touch_dirty', spot(596, 604), '26', { active: false }, highlight(90)),
    ],
    scene2: [
      boss,
      actor('role3', ROBOT.at, { scale: ROBOT.scale, active: false }),
      thing('touch_clothes', spot(560, 624), [140, 60], { active: false }, highlight(160, 80)),
      thing('touch_face2', spot(560, 410), [110, 80], { active: false }, highlight(130)),
      thing('touch_finger', spot(650, 430), [80, 80], { active: false }, highlight(90)),
      thing('touch_recordingPen', spot(520, 536), '25', { active: false }, highlight(90)),
      thing('recordingPenNode', spot(522, 536), 'flap', { active: false }),
    ],
    scene3: [
      actor('role1=a', spot(420, 716), { scale: 0.78 }),
      actor('role2=b', spot(560, 716), { scale: 0.78 }),
      actor('role3=c', spot(700, 716), { scale: 0.78 }),
      actor('bossWaits', spot(230, 716), { scale: 0.78 }),
      thing('touch_door', spot(820, 362), 'exit', { active: false }),
      choice('touch_button1', spot(420, 330), '选他', [126, 92]),
      choice('touch_button2', spot(560, 330), '选他', [126, 92]),
      choice('touch_button3', spot(700, 330), '选她', [126, 92]),
    ],
    end1: [],
    end2: [],
    end3: [],
    door: [],
  },
});
