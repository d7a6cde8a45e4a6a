import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23789,
  level,
  texts,
  zooms: true,
  people: [
    sprite('shy=shy', { at: [0, 30] }),
    sprite('hedge=hedge', { at: [0, 20] }),
    sprite('bench=bench', { at: [0, -290] }),
    poser(
      'gl',
      'yellow',
      [-226, -396],
      ['head=gl_face_box', 'thumb=gl_finger_box', 'leftLeg=gl_foot_box', 'shoe=gl_shoe'],
      { scale: 1.25 },
    ),
    poser('m', 'hood', [0, -396], ['cap=nohair_box', 'leftArm=m_hand_box', 'rightLeg=m_foot_box', 'cup=m_finger_box'], {
      scale: 1.25,
    }),
    poser(
      'gr',
      'blue',
      [222, -396],
      ['head=gr_bad_face', 'leftArm=gr_hand', 'belly=gr_body', 'body=gr_cloth_san_box'],
      { scale: 1.25, angle: -13 },
    ),
    sprite('shoe=shoe', { at: [312, -408] }),
    sprite('shawl=gr_cloth_san', { at: [110, -424] }),
    bubbleOf('黄裙子:woman', [-170, 110]),
    bubbleOf('戴帽衫的:youngMan', [0, 110], { tail: 20 }),
    bubbleOf('蓝裙子:girl', [170, 110]),
  ],
});
