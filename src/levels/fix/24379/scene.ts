/*
 * Sets out the studio: three models on blocks, their small clay copies on a board, and the loose
 * things around them. A name such as `boy=p3` or `head=p3_look_girl` ties a picture or part to the
 * name under which the level's fixes find it. Play then runs through those names, and the hidden
 * `museum` waits for the closing to show it above the rest.
 */
import { actor, bubbleOf, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Each model stands 92 above the origin of its block, as -208 is over -300, so a block and its
 * model must move together. The copies keep their models' x positions. `cat` and `blank` belong to
 * no fix.
 */
export default photoScene({
  id: -24379,
  level,
  texts,
  innocent: [thing('cat', [108, 226]), thing('blank', [106, -386], { z: 3 })],
  people: [
    standing('block=block1', [-200, -300]),
    standing('block=block2', [0, -274]),
    standing('block=block3', [205, -318]),
    poser('p3', 'boy', [205, -226], ['head=p3_look_girl', 'rightArm=p3_hand']),
    poser('p2', 'girl', [0, -182], ['head=p2_face', 'loose=p2_hair', 'melon=p2_pregnant', 'rightArm=p2_shoulder'], {
      scale: 0.92,
    }),
    poser(
      'p1',
      'man',
      [-200, -208],
      ['head=p1_face_look', 'leftArm=p1_hand', 'belly=p1_right_hand_box', 'rightArm=p3_hand_box'],
      { scale: 0.92, angle: 6 },
    ),
    thing('bread', [-318, 46]),
    standing('board', [0, -426]),
    actor('boy2=c3', [205, -420], { scale: 0.46 }),
    actor('girl2=c2', [0, -420], { scale: 0.46 }),
    actor('man2=c1', [-200, -420], { scale: 0.46, angle: 6 }),
    sprite('knife=pen_move', { at: [-96, -410], angle: 16 }),
    sprite('pot=pen_stay', { at: [322, -386] }),
    standing('museum', [0, 0], { active: false, z: 9 }),
    bubbleOf('大胡子:man', [-170, 250]),
    bubbleOf('舞女:woman', [0, 250], { tail: 20 }),
    bubbleOf('小伙计:boy', [170, 250]),
  ],
});
