/*
 * Assembles a photo scene by handing photoScene the level's rules, its texts and two lists of
 * placed pieces, `innocent` and `people`. A piece written as `picture=name` answers to the name on
 * the right, and that is the name the moves in the solution use. Pieces with `active: false` are
 * placed from the start so that they need no position later.
 */
import { actor, bubbleOf, node, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `riddle` and `answer` share the spot [0, 190], as `grocer` and `grocer2` share [-270, 60], so
 * one can take the other's place without a jump. `p1_all` is a bare area with no picture of its
 * own, a target for the dragged `money`. `aubergine` and `bag` are children of `handbag`, so their
 * positions count from it.
 */
export default photoScene({
  id: -24296,
  level,
  texts,
  zooms: true,
  innocent: [standing('grocer', [-270, 60], { z: 1 }), thing('balloon', [300, 316])],
  people: [
    standing('riddle', [0, 190]),
    standing('answer', [0, 190], { active: false }),
    // In the dark until they may shout.
    thing('hush', [0, 0], { tint: 0xc6c0f0 }),
    thing('shout', [0, 0], { active: false }),
    standing('grocer2', [-270, 60], { active: false }),
    node('p1_all', { at: [-164, -250], size: [150, 360] }),
    poser(
      'p1',
      'duan',
      [-164, -434],
      ['tassel=lo', 'rip=p1_leg', 'powder=cosmetics_box', 'leftArm=loveHand', 'glasses=p1_glasses_box', 'hush=p1_hush'],
      { scale: 1 },
    ),
    poser('p2', 'song', [-26, -414], ['sticky=acne', 'head=p2_face_box', 'mess=p2_hair', 'leftArm=p2_cover_hand'], {
      scale: 1,
    }),
    poser('p3', 'shi', [170, -458], ['head=p3_red_face', 'mess=p3_hair', 'zip=skin', 'bag=p3_right_hand_box'], {
      scale: 1,
    }),
    thing('scarf', [170, -222]),
    node(
      'handbag',
      { at: [36, -305], size: [92, 84] },
      sprite('aubergine=aubergine', { at: [16, 56], angle: -62, scale: 1.15 }),
      sprite('bag=bag'),
    ),
    sprite('compact=cosmetics', { at: [-120, -316], active: false }),
    thing('money', [76, -424]),
    actor('shouter', [0, -470], { active: false, scale: 1.3 }),
    bubbleOf('段安', [-170, 56]),
    bubbleOf('宋芬', [0, 56], { tail: 20 }),
    bubbleOf('施守', [170, 56]),
  ],
});
