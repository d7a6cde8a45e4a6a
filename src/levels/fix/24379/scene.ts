import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24379,
  level,
  texts,
  people: [
    poser('p3', 'boy', [222, -390], ['head=p3_look_girl', 'rightArm=p3_hand'], { scale: 1.26 }),
    poser('p2', 'girl', [-30, -390], ['head=p2_face', 'loose=p2_hair', 'melon=p2_pregnant', 'rightArm=p2_shoulder'], {
      scale: 1.14,
    }),
    poser(
      'p1',
      'man',
      [-196, -390],
      ['head=p1_face_look', 'leftArm=p1_hand', 'belly=p1_right_hand_box', 'rightArm=p3_hand_box'],
      {
        scale: 1.14,
        angle: 6,
      },
    ),
    sprite('bread=bread', { at: [-330, -330] }),
    sprite('knife=pen_move', { at: [-110, -430], angle: 16 }),
    sprite('pot=pen_stay', { at: [326, -420] }),
    sprite('museum=museum', { at: [0, 0], ownOrigin: true, active: false, z: 9 }),
    bubbleOf('大胡子:man', [-170, 130]),
    bubbleOf('舞女:woman', [0, 150], { tail: 20 }),
    bubbleOf('小伙计:boy', [170, 130]),
  ],
});
