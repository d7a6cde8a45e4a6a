import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24296,
  level,
  texts,
  zooms: true,
  people: [
    sprite('crowd=crowd', { at: [0, -60] }),
    poser(
      'p1',
      'duan',
      [-185, -420],
      ['tassel=lo', 'rip=p1_leg', 'powder=cosmetics_box', 'leftArm=loveHand', 'glasses=p1_glasses_box'],
      { scale: 1.16 },
    ),
    poser('p2', 'song', [-25, -420], ['sticky=acne', 'head=p2_face_box', 'mess=p2_hair', 'leftArm=p2_cover_hand'], {
      scale: 1.16,
    }),
    poser('p3', 'shi', [190, -420], ['head=p3_red_face', 'mess=p3_hair', 'zip=skin', 'bag=p3_right_hand_box'], {
      scale: 1.16,
    }),
    sprite('scarf=scarf', { at: [190, -146] }),
    sprite('handbag=handbag', { at: [47, -270] }),
    sprite('compact=cosmetics', { at: [-135, -284], active: false }),
    sprite('money=money', { at: [112, -424] }),
    sprite('shout=shout', { at: [0, 270], active: false, z: 9 }),
    bubbleOf('段安', [-170, 100]),
    bubbleOf('宋芬', [0, 110], { tail: 20 }),
    bubbleOf('施守', [170, 100]),
  ],
});
