import { actor, bubbleOf, node, photoScene, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23722,
  level,
  texts,
  caption: '还差：',
  plain: true,
  people: [
    sprite('cloud=cloud2', { at: [-60, 290] }),
    sprite('cloud=cloud1', { at: [-270, 230] }),
    sprite('dark=bg_cloud1', { at: [-60, 270], active: false }),
    sprite('plane=feiji_top_box', { at: [240, 220] }),
    sprite('stand=stand', { at: [286, -64], scale: 0.9 }),
    sprite('boots=gold_shoes', { at: [286, 2], scale: 0.8 }),
    sprite('cactus=cactus_front', { at: [80, -56] }),
    node(
      'car',
      { at: [190, -250] },
      sprite('ring=ring', { at: [-152, 20], active: false }),
      sprite('car=carBody'),
      sprite('carGlad=carGlad', { active: false }),
      node('window_click', { at: [-20, 52], size: [90, 80] }),
      sprite('lid=che_wei_box', { at: [-142, 14], size: [84, 62] }),
      sprite('lid2=lid2', { at: [-166, 50], active: false }),
      sprite('tyre=luntai_top_box', { at: [-100, -62] }),
      sprite('tyre2=luntai2', { at: [-100, -66], active: false }),
      sprite('tyre=front', { at: [104, -62] }),
    ),
    node(
      'runner',
      { at: [-286, -308], scale: 0.58 },
      sprite('wings=wings', { at: [-6, 210], active: false }),
      actor('hao', [0, 0], { scale: 0.98 }),
      node('nan_top_box', { at: [0, 190], size: [150, 320] }),
      sprite('jacket=cloth_box', { at: [0, 196] }),
    ),
    sprite('juice=jizhi_box', { at: [150, -120], active: false }),
    node('ground', { at: [60, -436], size: [600, 70] }),
    sprite('papers=papers', { at: [-60, -170], active: false, z: 9, scale: 0.64 }),
    bubbleOf('郝尚良', [-170, 60]),
    bubbleOf('会计:girl', [150, 66], { tail: 10 }),
    bubbleOf('男友:youngMan', [170, 66], { tail: 70 }),
  ],
});
