/*
 * Builds the photo scene of this level from its rules, its texts and three groups of nodes: what
 * is innocent, the people with the things to be mended, and the closing view `six` above them.
 * Where a name has an equals sign, the first half is the key of a picture or of a body part, and
 * the second is the name by which the solution reaches the node.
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

/**
 * `shut` repeats the place and scale of `car`, because that door is drawn in the car's own
 * coordinates; move both together. The yard shrinks its children once more, so the car appears at
 * 0.8 × 0.94 = 0.752.
 */
export default photoScene({
  id: -24453,
  level,
  texts,
  innocent: [
    thing('place', [200, -392], { z: 0 }),
    node('dial', { at: [290, 252], size: [136, 130] }),
    standing('sparrow', [290, 318]),
    standing('tyres', [-316, -440], { z: 3 }),
  ],
  people: [
    // The whole car is in the yard.
    node(
      'yard',
      { at: [-30, 0], scale: 0.8 },
      sprite('legs=p1_body_lie', { at: [-146, -346], scale: 0.86 }),
      standing('car', [-84, -330], { scale: 0.94 }),
      standing('shut', [-84, -330], { scale: 0.94, active: false }),
      standing('door=car_door', [-230, -330], { scale: 0.94 }),
      standing('flat', [112, -334]),
      node('silk', { at: [2, -14], size: [150, 120] }),
      sprite('dent=broken_box', { at: [-30, -206], scale: 1.14 }),
      sprite('print=hircus', { at: [-18, -108], angle: -60, size: [104, 92] }),
      thing('plate', [-348, -194], { angle: -34, scale: 1.42 }),
      sprite('bow=silk2', { at: [10, 0], active: false }),
      poser('p1', 'master', [-136, -46], ['strap=p1_shoulder_box'], { by: 'lap', active: false }),
    ),
    poser('p2', 'jia', [234, -370], ['flower=flower2', 'head=p2_face', 'tag=p2_tag'], { scale: 1.12 }),
    poser('ma', 'ma', [76, -134], ['rightArm=p2_right_hand'], { by: 'lap', scale: 0.84 }),
    sprite('bow=silk_box', { at: [-236, 168], scale: 0.9 }),
    sprite('flower=flower_move', { at: [-316, -350], z: 4 }),
    thing('pump', [-30, -330], { scale: 0.84 }),
    bubbleOf('马尚', [60, 190]),
    bubbleOf('贾豪', [160, 150]),
    bubbleOf('女师傅:woman', [-130, 230]),
  ],
  above: [
    lastScene(
      'six',
      actor('clerk', screenSpot(786, 1006), { scale: 0.54 }),
      standing('waits', screenSpot(466, 850), { scale: 1.36 }),
      standing('own', screenSpot(450, 1080), { scale: 0.9 }),
      standing('sparrow=guest', screenSpot(466, 556), { active: false }),
    ),
  ],
});
