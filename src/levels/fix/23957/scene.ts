import { actor, bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23957,
  level,
  texts,
  zooms: true,
  people: [
    poser('yellow_b', 'beard', [-226, -196], ['beard=razor_box', 'love=blue_b_love']),
    poser('brown_g', 'back', [0, -196], ['head=brown_g_face_box']),
    actor('specs', [222, -196]),
    sprite('clasp=brown_blue_hand_g', { at: [112, -46], size: [120, 70] }),
    sprite('glasses=take_eyeglasses', { at: [222, 114], size: [100, 66] }),
    sprite('steps=steps', { at: [0, -290] }),
    poser('red_g', 'red', [-232, -440], ['head=red_g_box', 'rightArm=red_g_body'], { scale: 1.04 }),
    poser('black_g', 'shut', [0, -440], ['head=black_g_face_box'], { scale: 1.04 }),
    poser('black_b', 'belt', [208, -440], ['rightLeg=black_b_foot', 'strap=black_b_body_box'], { scale: 1.04 }),
    sprite('square=black_b_cap', { at: [208, -34], angle: 180, size: [150, 74] }),
    sprite('steering=blue_b_body', { at: [0, -236] }),
    sprite('cones=rubbish', { at: [-110, -436], size: [280, 66] }),
    sprite('razor=razor', { at: [336, -330] }),
    sprite('car=car', { at: [-600, -400], z: 9, active: false }),
    bubbleOf('胡子:man', [-170, 260]),
    bubbleOf('回头的:woman', [0, 260], { tail: 20 }),
    bubbleOf('戴眼镜的:youngMan', [170, 260]),
    bubbleOf('红头发:woman', [-170, -276], { under: true }),
    bubbleOf('闭眼的:girl', [0, -276], { tail: 20, under: true }),
    bubbleOf('安全带:man', [170, -276], { under: true }),
  ],
});
