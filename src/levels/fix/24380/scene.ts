import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24380,
  level,
  texts,
  people: [
    poser('p1', 'fang', [-232, -384], ['head=p1_face_turn', 'buttons=p1_cloth', 'rightArm=p1_hand', 'fangs=p1_mouth'], {
      scale: 1.14,
    }),
    poser('p2', 'old', [10, -384], ['head=p2_face', 'cheeks=p2_cheeks', 'leftArm=p2_left_hand'], { scale: 1.14 }),
    poser('p3', 'bai', [236, -374], ['blush=p3_white', 'head=p3_old_face', 'lamp=p3_pregnancy'], { scale: 1.14 }),
    sprite('badge=p2_suit', { at: [10, -156], angle: 180 }),
    sprite('jaw=p2_jaw', { at: [10, -100] }),
    sprite('ribbon=p1_silk', { at: [-232, -200] }),
    sprite('puff=puff', { at: [120, -420] }),
    sprite('mosquito=mosquito', { at: [-250, 290] }),
    sprite('full=full', { at: [-250, 280], active: false }),
    sprite('print=print', { at: [-150, 236], active: false, z: 9 }),
    bubbleOf('新同事:girl', [-170, 130]),
    bubbleOf('老同事:grandpa', [0, 160], { tail: 20 }),
    bubbleOf('白帕', [170, 130]),
  ],
});
