import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23788,
  level,
  texts,
  zooms: true,
  people: [
    poser('lg1', 'song', [-226, -214], ['leftArm=lg_hand_left_box', 'rightArm=lg_hand_right_box']),
    poser('m1', 'ma', [0, -214], ['band=m1_hair_box']),
    poser('rg1', 'mei', [210, -214], ['head=rg1_face', 'rightLeg=rg1_foot_box']),
    sprite('fluff=hircus1', { at: [-52, 26], size: [70, 70] }),
    sprite('fluff=hircus2', { at: [52, 26], size: [70, 70] }),
    sprite('mud=dirty', { at: [24, -84] }),
    sprite('steps=steps', { at: [0, -296] }),
    poser('lg2', 'yan', [-222, -424], ['whistle=harelip'], { scale: 1.05 }),
    poser('m2', 'duan', [-62, -470], ['head=m2_head_box', 'ball=basketball_big'], { scale: 0.98 }),
    poser('rg2', 'fang', [190, -424], ['head=rg2_face_box', 'rightLeg=rg2_foot_box'], { scale: 1.05 }),
    sprite('ball=basketball', { at: [92, -424] }),
    sprite('razor=razor_move', { at: [-330, -424] }),
    sprite('others=others', { at: [560, -300], z: 9, active: false }),
    bubbleOf('宋芬', [-170, 250]),
    bubbleOf('马尚', [0, 250], { tail: 20 }),
    bubbleOf('梅诗', [170, 250]),
    bubbleOf('严丽', [-170, -276], { under: true }),
    bubbleOf('段安', [-20, -276], { tail: -20, under: true }),
    bubbleOf('方冬梅', [170, -276], { under: true }),
  ],
});
