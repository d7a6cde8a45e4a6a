/*
 * Places the pictures of pictures.ts under the names that the rules in index.ts and the moves in
 * solution.ts work with. The scenes up to the choice carry a magnet, and those with the boss on
 * the couch get couch, boss and towel from one helper. Robots and clues start inactive in the
 * first three scenes and are brought in by the enter steps or by a rule. The mall lies above the
 * scenes as a last picture, to which the door of scene3 cuts.
 */
import {
  actor,
  choice,
  highlight,
  lastScene,
  type Prefab,
  screenSpot,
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
/**
 * The order is couch, boss, towel, so that the towel covers him. It hangs on his x: at 470 it goes
 * to 550, and at 400 to 480, so moving him moves it along. Scene2 and end3 pass 400 to leave room
 * on the couch for the robot sitting at 650.
 */
const lies = (boss: string, x = 470): Prefab[] => [
  standing('bed', COUCH),
  actor(boss, spot(x, 578), { scale: 1.15 }),
  standing('towel', spot(x + 80, 566)),
];

/**
 * Only scene0 has a background drawn, so backs lends it to all the other scenes. In names such as
 * bossBent=boss the picture changes while the node stays boss; stands2=b is likewise why
 * solution.ts drags to b. phoneNode and recordingPenNode lie almost on top of the clues they hide,
 * which are shown once the cover is pulled away. In scene3 the magnet is placed without the
 * helper, because its picture is pulled, but it keeps its name so that the rules still find it.
 */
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
  above: [
    // As at the beginning, only that the one who lies there is real. Who lay there before waits his turn.
    lastScene(
      'mall',
      actor('bossQueues', screenSpot(488, 1160), { scale: 0.86 }),
      standing('queue3', screenSpot(610, 1170), { scale: 1.16 }),
      standing('queue4', screenSpot(738, 1180), { scale: 1.16 }),
      standing('bed', screenSpot(500, 1330)),
      actor('steel', screenSpot(350, 1290), { scale: 1.24 }),
      actor('tired1', screenSpot(330, 1312), { scale: 1.3 }),
    ),
  ],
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
      choice('touch_button1', spot(370, 290), '选她', [126, 92]),
      choice('touch_button2', spot(510, 290), '选她', [126, 92]),
      choice('touch_button3', spot(650, 290), '选她', [126, 92]),
    ],
    end1: [
      ...lies('bossTired=boss'),
      actor('eats', spot(520, 724), { scale: 1.3 }),
      sprite('lunch=lunch', { at: spot(430, 510) }),
    ],
    end2: [...lies('bossBent=boss'), actor('sleeps', spot(520, 520), { scale: 1.15 })],
    end3: [...lies('bossTired=boss', 400), actor('weeps', spot(650, 566), { scale: 1.1, by: 'lap' })],
  },
});
