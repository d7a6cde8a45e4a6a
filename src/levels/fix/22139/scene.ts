import { bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -22139,
  level,
  texts,
  people: [
    sprite('giant=giant', { at: [0, 150] }),
    sprite('camera=camera', { at: [150, 60], angle: -8 }),
    node(
      'groomsman',
      { at: [-256, -392], angle: 14 },
      poser('gm', 'gm', [0, 0], ['head=gm_face', 'belly=gm_body_box', 'rightArm=gm_hand', 'v=gm_finger_box'], {
        scale: 0.98,
      }),
    ),
    node(
      'bride',
      { at: [-92, -392], size: [150, 400], anchor: [0.5, 0] },
      sprite('peanut=b_stone2', { at: [0, -6], active: false }),
      poser('b', 'bride', [0, 0], ['head=b_face2', 'flower=b_headwear', 'feet=b_stone', 'rightArm=b_hand'], {
        scale: 0.98,
      }),
    ),
    poser(
      'bridegroom',
      'groom',
      [92, -392],
      ['cream=br_mustache', 'folds=br_cloth_box', 'left=br_hair_box_L', 'right=br_hair_box_R'],
      { scale: 0.98 },
    ),
    poser('bridesmaid', 'maid', [278, -392], ['skirt=dress_box', 'leftArm=bm_hand', 'rightArm=bm_hand2'], {
      scale: 0.98,
    }),
    sprite('flower=headwear_top', { at: [312, -12] }),
    sprite('cotton=cotton', { at: [278, -340], active: false }),
    node(
      'shaver_top',
      { at: [40, -434], size: [90, 70] },
      sprite('razorShut=shaver_shut'),
      sprite('razor=shaver_open', { active: false }),
    ),
    sprite('blush=makeup', { at: [180, -434] }),
    sprite('peanut=stone_top', { at: [-180, -430] }),
    sprite('fish=fish', { at: [0, -250], active: false, z: 9 }),
    bubbleOf('伴郎:boy', [-170, 70]),
    bubbleOf('老鼠新娘:girl', [-60, 70], { tail: 0 }),
    bubbleOf('老鼠新郎:youngMan', [180, 96], { tail: -110 }),
    bubbleOf('伴娘:girl', [170, 70]),
  ],
});
