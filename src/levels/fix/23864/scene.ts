import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23864,
  level,
  texts,
  zooms: true,
  people: [
    sprite('feet=strangerMan_box', { at: [200, -92] }),
    sprite('curtain=curtain', { at: [200, 72] }),
    actor('buyer=strangerMan', [200, -140], { active: false, scale: 0.94 }),
    sprite('couch=couch', { at: [-110, -190] }),
    node('boyFri_pos', { at: [-120, -210], size: [260, 130] }),
    poser(
      'boyFri2',
      'jiaSits',
      [-120, -330],
      ['wind=bf_pants_box', 'head=bf_face_box2', 'rightArm=bf_hand_box2', 'vest=bf_white_box2'],
      { scale: 1.04, active: false },
    ),
    poser('girlFri', 'mei', [122, -392], ['pale=gf_white', 'nose=gf_face_box', 'hem=gf_cloth_out'], { scale: 1.06 }),
    node('pos', { at: [290, -200], size: [150, 330] }),
    poser('ladybro', 'zhong', [-20, -392], ['body=lb_cloth_box', 'rightArm=lb_hand_box'], { scale: 1.06 }),
    poser('boyFri', 'jia', [-262, -392], ['head=bf_face_box', 'vest=bf_white_box', 'rightArm=bf_hand_box'], {
      scale: 1.06,
    }),
    sprite('bag=bag1', { at: [40, -428] }),
    sprite('lotion=makeup', { at: [40, -350], active: false }),
    sprite('water=dirty', { at: [210, -432] }),
    sprite('mop=besom', { at: [-336, -384], scale: 0.9 }),
    actor('buyer2', [560, -560], { active: false, z: 9, scale: 1.06 }),
    bubbleOf('顾客:man', [170, 250]),
    bubbleOf('贾豪', [-170, 130]),
    bubbleOf('钟立', [-10, 130], { tail: 0 }),
    bubbleOf('梅诗', [120, 130], { tail: 0 }),
  ],
});
