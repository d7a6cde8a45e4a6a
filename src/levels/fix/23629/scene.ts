import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level, { SHOES } from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23629,
  level,
  texts,
  zooms: true,
  people: [
    poser('gl', 'zhong', [-228, -390], ['head=gl_face_box', 'scarf=gl_slik', 'love=gl_hand_box'], {
      scale: 1.12,
    }),
    poser('gm', 'ke', [0, -380], ['hair=gm_hair_box', 'head=gm_face', 'mace=mace_box', 'collar=gm_cloth_box'], {
      scale: 1.12,
    }),
    poser('man', 'nuo', [222, -390], ['body=man_cloth', 'cap=man_cap', 'love=man_hand_box', 'rightLeg=man_foot_box'], {
      scale: 1.12,
    }),
    sprite('coat=gl_cloth', { at: [-228, -146] }),
    sprite('scarf=man_silk', { at: [222, -128] }),
    sprite('shoeRight=gm_foot_left', { at: [-62, SHOES] }),
    sprite('shoeLeft=gm_foot_right', { at: [8, SHOES] }),
    sprite('table=table', { at: [112, -424] }),
    sprite('cupL=cupL', { at: [62, -332] }),
    sprite('cupR=cupR', { at: [162, -332] }),
    sprite('treaty=treaty', { at: [176, 236], active: false, z: 9 }),
    bubbleOf('钟立', [-170, 130]),
    bubbleOf('许可', [0, 140], { tail: 20 }),
    bubbleOf('程诺', [170, 130]),
  ],
});
