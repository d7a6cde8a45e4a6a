/*
 * Sets out the photo of the six and the car, and the ride that follows it. The names given here
 * are the ones that the fixes in index.ts act on, so 'steering=blue_b_body' makes the wheel the
 * target of fix 6. Nodes with a size and no picture mark areas of something drawn elsewhere, such
 * as the gowns or the bonnet. The closing cuts to ride by its name.
 */
import { actor, bubbleOf, lastScene, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The node fist starts inactive and is shown by fix 4, when the razor is gone. The cap black_b_cap
 * hangs at 180 degrees and y 46 until fix 12 brings it to 0 and y 10. In tilted the order is the
 * depth: inside, rider, belts, learners, front. Its front stands at y -430 and the interior at
 * -130, which is 250 times the scale of 1.2 higher, so a new scale needs a new distance.
 */
export default photoScene({
  id: -23957,
  level,
  texts,
  zooms: true,
  innocent: [
    actor('coach', [294, -116], { scale: 0.5 }),
    sprite('charms=charms', { at: [300, -236], z: 3 }),
    node('light', { at: [-328, 30], size: [80, 200] }),
    node('hood', { at: [20, -280], size: [470, 130] }),
    node('plate', { at: [20, -372], size: [120, 60] }),
    node('mirror', { at: [284, -160], size: [76, 70] }),
  ],
  people: [
    node('brown_gown', { at: [20, 30], size: [130, 150] }),
    poser('brown_g', 'back', [20, -80], ['head=brown_g_face_box', 'rightArm=brown_blue_hand_g'], { scale: 0.9 }),
    sprite('square=brown_cap', { at: [20, 232], scale: 0.9 }),
    sprite('car=car', { at: [20, -430], ownOrigin: true }),
    poser('yellow_b', 'beard', [-148, -12], ['beard=razor_box', 'love=blue_b_love'], { by: 'lap', scale: 0.9 }),
    poser('blue_b', 'specs', [194, -12], ['leftArm=blue_hand'], { by: 'lap', scale: 0.9 }),
    node('fist', { at: [-80, 66], size: [80, 80], z: 1, active: false }),
    sprite('glasses=take_eyeglasses', { at: [194, 144], size: [96, 66] }),
    sprite('razor=razor', { at: [-84, 92] }),
    poser('black_g', 'shut', [-62, -212], ['head=black_g_face_box'], { by: 'lap', scale: 0.9 }),
    sprite('steering=blue_b_body', { at: [-62, -166] }),
    poser('black_b', 'belt', [106, -212], ['strap=black_b_body_box', 'rightLeg=black_b_foot'], {
      by: 'lap',
      scale: 0.9,
    }),
    sprite('square=black_b_cap', { at: [106, 46], angle: 180, scale: 0.9 }),
    node('red_gown', { at: [-290, -330], size: [140, 220] }),
    poser('red_g', 'red', [-290, -446], ['head=red_g_box', 'rightArm=red_g_body'], { scale: 0.84 }),
    sprite('cones=rubbish', { at: [120, -436], size: [280, 66] }),
    bubbleOf('胡子:man', [-150, 300]),
    bubbleOf('回头的:woman', [0, 320], { tail: 20 }),
    bubbleOf('戴眼镜的:youngMan', [150, 300]),
    bubbleOf('红头发:woman', [-150, -340], { under: true }),
    bubbleOf('闭眼的:girl', [-20, -330], { tail: -20, under: true }),
    bubbleOf('安全带:man', [100, -330], { tail: 10, under: true }),
    bubbleOf('教练:boss', [160, -330], { under: true }),
  ],
  above: [
    lastScene(
      'ride',
      sprite('over=over', { at: [236, -410] }),
      // One wheel is on the cone that it has run over, another cone has stayed on the roof.
      node(
        'tilted',
        { at: [-12, 0], angle: 4 },
        sprite('hat=hat', { at: [-110, 356] }),
        sprite('inside=inside', { at: [0, -130], ownOrigin: true, scale: 1.2 }),
        actor('rider', [0, -138], { scale: 1.1 }),
        sprite('belts=belts', { at: [0, 76], scale: 1.4 }),
        sprite('learners=learners', { at: [0, -130], ownOrigin: true, scale: 1.2 }),
        sprite('front=front', { at: [0, -430], ownOrigin: true, scale: 1.2 }),
      ),
    ),
  ],
});
