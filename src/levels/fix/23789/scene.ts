/*
 * Seats three guests around one table and ties their parts to the names that the fixes use. Each
 * guest shares a group with a chair, so a step that moves left, middle or right takes both along.
 * The last scene sets fresh figures on the party picture.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  photoScene,
  poser,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Where the lap of a seated guest goes inside its group; the three share it, so they sit alike on
 * their chairs.
 */
const lap = [0, 98] as const;
/**
 * A chair under a name of its own, since the same picture is used three times.
 */
const seat = (name: string) => sprite(`chair=${name}`, { ownOrigin: true, inner: true });

/**
 * The picture walker goes by the name of plant1, so the steps can treat it as a plant until it
 * moves. The thing far_foot has no drawing of that name: it is a second place to touch, 90 by 76,
 * and the level gives it the same repair as gl_foot_box.
 */
export default photoScene({
  id: -23789,
  level,
  texts,
  zooms: true,
  innocent: [-262, 0, 262].map((x, i) => sprite(`sign=sign${i}`, { at: [x, 262] })),
  people: [
    standing('plant=plant0', [-131, -170]),
    // The larger one is no plant.
    standing('walker=plant1', [140, -176], { scale: 1.55 }),
    sprite('peek=peek', { at: [150, 22], scale: 1.7 }),
    node(
      'middle',
      { at: [0, -230], scale: 0.86 },
      seat('chair1'),
      poser('m', 'hood', lap, ['cap=nohair_box', 'leftArm=m_hand_box', 'rightLeg=m_foot_box', 'cup=m_finger_box'], {
        by: 'lap',
      }),
    ),
    node(
      'left',
      { at: [-226, -400] },
      seat('chair2'),
      poser('gl', 'yellow', lap, ['head=gl_face_box', 'thumb=gl_finger_box', 'leftLeg=gl_foot_box', 'shoe=gl_shoe'], {
        by: 'lap',
      }),
      thing('far_foot', [-106, 14], [90, 76]),
    ),
    node(
      'right',
      { at: [232, -400] },
      seat('chair3'),
      poser('gr', 'blue', lap, ['body=gr_cloth_san_box', 'head=gr_bad_face', 'belly=gr_body', 'leftArm=gr_hand'], {
        by: 'lap',
        angle: -13,
      }),
    ),
    standing('table', [0, -450]),
    ...[-50, 50].map((x, i) => sprite(`tea=tea${i}`, { at: [x, -300] })),
    thing('shoe', [-210, 12]),
    sprite('shawl=gr_cloth_san', { at: [180, -424] }),
    bubbleOf('黄裙子:woman', [-250, 36], { size: [236, 116], tail: 10 }),
    bubbleOf('戴帽衫的:youngMan', [0, 130], { tail: 20 }),
    bubbleOf('蓝裙子:girl', [250, 36], { size: [236, 116], tail: -10 }),
  ],
  above: [
    lastScene(
      'party',
      actor('gl2', screenSpot(270, 1430), { scale: 1.2 }),
      actor('gr2', screenSpot(730, 1430), { scale: 1.2 }),
      actor('m2', screenSpot(500, 1400), { scale: 1.2 }),
      sprite('cups=cups', { at: screenSpot(500, 860), ownOrigin: true }),
      standing('table=table2', screenSpot(500, 1420), { scale: 1.7 }),
    ),
  ],
});
