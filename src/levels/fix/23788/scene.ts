/*
 * Sets the pictures around one basketball stand and joins them to the rules and the words. A pair
 * such as leftArm=lg_hand_left_box ties a part of a figure to the name that a fix acts on. The
 * things under innocent belong to no fix, though the closing lifts the cloth and swaps the score.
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

/** Size of everybody on the stand. */
const scale = 0.74;

/**
 * Heights grow upwards and follow from the foot of the stand at -440. The hoop, drawn 374 above
 * it, comes to -66, where m1 hangs by his right hand; the board's top, 600 above it, comes to 160,
 * just over the laps at 156. Move the stand and these must move too. The inactive score2 waits on
 * the very spot of score.
 */
export default photoScene({
  id: -23788,
  level,
  texts,
  zooms: true,
  innocent: [standing('stand', [0, -440]), standing('score', [0, 150]), standing('cloth', [0, 146])],
  people: [
    standing('score2', [0, 150], { active: false }),
    poser('lg1', 'song', [-226, 156], ['leftArm=lg_hand_left_box', 'rightArm=lg_hand_right_box'], { scale, by: 'lap' }),
    poser('rg1', 'mei', [222, 156], ['head=rg1_face', 'rightLeg=rg1_foot_box'], { scale, by: 'lap' }),
    poser('m1', 'ma', [40, -66], ['band=m1_hair_box'], { scale, by: 'rightHand' }),
    node('hircus1', { at: [-44, -142], size: [70, 70] }, standing('tuft=tuft1', [12, 0], { inner: true })),
    node(
      'hircus2',
      { at: [50, -142], size: [70, 70] },
      standing('tuft=tuft2', [-12, 0], { scale: [-1, 1], inner: true }),
    ),
    sprite('mud=dirty', { at: [24, -250] }),
    poser('lg2', 'yan', [-252, -326], ['whistle=harelip'], { scale, by: 'lap' }),
    poser('rg2', 'fang', [140, -326], ['head=rg2_face_box', 'rightLeg=rg2_foot_box'], { scale, by: 'lap' }),
    poser('m2', 'duan', [-104, -460], ['head=m2_head_box', 'ball=basketball_big'], { scale }),
    thing('bag', [322, -400]),
    sprite('razor=razor_move', { at: [322, -350] }),
    sprite('ball=clean', { at: [-262, -408] }),
    sprite('muddy=basketball', { at: [212, -410] }),
    bubbleOf('宋芬', [-170, 40], { under: true }),
    bubbleOf('马尚', [0, 20], { tail: 20 }),
    bubbleOf('梅诗', [170, 40], { under: true }),
    bubbleOf('段安', [-20, -386], { tail: -20, under: true }),
    bubbleOf('方冬梅', [170, -30]),
  ],
  above: [
    lastScene(
      'thanks',
      actor('coach', screenSpot(500, 1330), { scale: 0.8 }),
      actor('hero', screenSpot(696, 975), { scale: 1, angle: 86 }),
      actor('mate', screenSpot(706, 1346), { scale: 1 }),
      actor('captain', screenSpot(294, 1346), { scale: 1 }),
    ),
  ],
});
