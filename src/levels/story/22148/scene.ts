import {
  actor,
  choice,
  highlight,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Everything happens on one couch: who lies on it, and who works behind it or sits on it. */
const COUCH = spot(500, 706);
/** The opening present. */
const magnet = (x: number, y: number) => thing('magnet', spot(x, y), { z: 6 });
const lies = (boss: string, x = 470): Prefab[] => [
  standing('bed', COUCH),
  actor(boss, spot(x, 578), { scale: 1.15 }),
  standing('towel', spot(x + 80, 566)),
];

export default storyScene({
  id: -22148,
  level,
  texts,
  backs: {
    scene1: 'scene0',
    scene2: 'scene0',
    scene3: 'scene0',
    end1: 'scene0',
    end2: 'scene0',
    end3: 'scene0',
  },
  scenes: {
    scene0: [
      ...lies('boss'),
      magnet(756, 590),
      actor('role1', spot(520, 724), { scale: 1.3, active: false }),
      thing('touch_tattoo', spot(400, 458), 'code', { active: false }, highlight(80)),
      thing('touch_box', spot(690, 494), '28', { active: false }, highlight(90)),
      thing('touch_face1', spot(520, 296), [150, 110], { active: false }, highlight(150)),
      thing('touch_phone', spot(556, 460), '23', { active: false }, highlight(90)),
      thing('phoneNode', spot(556, 476), 'pocket', { active: false }),
    ],
    scene1: [
      ...lies('bossBent=boss'),
      magnet(756, 590),
      actor('role2', spot(520, 724), { scale: 1.3, active: false }),
      thing('touch_hand', spot(612, 470), [80, 90], { active: false }, highlight(100)),
      thing('touch_sign', spot(520, 420), '27', { active: false }, highlight(90)),
      thing('touch_dirty', spot(474, 490), '26', { active: false }, highlight(90)),
    ],
    scene2: [
      ...lies('bossTired=boss', 400),
      magnet(786, 590),
      actor('role3', spot(650, 566), { scale: 1.1, by: 'lap', active: false }),
      thing('touch_clothes', spot(650, 540), [140, 60], { active: false }, highlight(160, 80)),
      thing('touch_face2', spot(650, 330), [110, 80], { active: false }, highlight(130)),
      thing('stuffed', spot(648, 412), 'bun', { active: false, scale: 0.56 }),
      thing('bun', spot(470, 566), { z: 6 }),
      thing('touch_finger', spot(740, 360), [80, 80], { active: false }, highlight(90)),
      thing('touch_recordingPen', spot(612, 470), '25', { active: false }, highlight(90)),
      thing('recordingPenNode', spot(614, 470), 'flap', { active: false }),
    ],
    scene3: [
      actor('stands1=a', spot(370, 706), { scale: 0.86 }),
      actor('stands2=b', spot(510, 706), { scale: 0.86 }),
      actor('stands3=c', spot(650, 706), { scale: 0.86 }),
      standing('bed', COUCH),
      actor('bossWaits', spot(240, 566), { scale: 0.95, by: 'lap' }),
      thing('touch_door', spot(782, 380), 'exit', { active: false }),
      thing('magnet', spot(728, 604), 'pulled', { z: 6 }),
      choice('touch_button1', spot(370, 290), '选他', [126, 92]),
      choice('touch_button2', spot(510, 290), '选他', [126, 92]),
      choice('touch_button3', spot(650, 290), '选她', [126, 92]),
    ],
    end1: [
      ...lies('bossTired=boss'),
      actor('eats', spot(520, 724), { scale: 1.3 }),
      sprite('lunch=lunch', { at: spot(430, 510) }),
    ],
    end2: [...lies('bossBent=boss'), actor('sleeps', spot(520, 520), { scale: 1.15 })],
    end3: [...lies('bossTired=boss', 400), actor('weeps', spot(650, 566), { scale: 1.1, by: 'lap' })],
    // The first in the queue stands before the couch, the last has come in by the door.
    door: [
      standing('doorway', spot(744, 524), { scale: 1.2 }),
      actor('tired1', spot(256, 500), { scale: 0.78 }),
      actor('tired2', spot(392, 486), { scale: 0.78 }),
      actor('tired3', spot(526, 500), { scale: 0.78 }),
      standing('bed', spot(390, 512), { scale: 0.66 }),
      standing('steel', spot(346, 434), { scale: 0.8 }),
      actor('bossQueues', spot(726, 590), { scale: 0.82 }),
      actor('stiff4', spot(668, 686), { scale: 0.74 }),
      actor('stiff3', spot(560, 724), { scale: 0.8 }),
      actor('stiff2', spot(424, 752), { scale: 0.84 }),
      actor('stiff1', spot(280, 772), { scale: 0.88 }),
    ],
  },
});
