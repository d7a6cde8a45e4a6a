import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23863,
  level,
  texts,
  zooms: true,
  people: [
    sprite('price=price', { at: [130, 330] }),
    sprite('price2=price2', { at: [130, 330], active: false }),
    poser('g1', 'aunt', [0, -316], ['head=g1_mask', 'body=g1_cloth_box', 'spoon=spoon_box'], { scale: 1.12 }),
    sprite('desk=desk', { at: [0, -296] }),
    sprite('heaped=heaped', { at: [0, -330], active: false }),
    sprite('flap=flap', { at: [0, -327] }),
    sprite('tray=tray', { at: [-92, -186] }),
    sprite('key=key', { at: [-92, -212] }),
    sprite('bun=food_bad', { at: [34, -190] }),
    sprite('greens=food_veg', { at: [122, -200] }),
    sprite('chair=g2_cloth_stay', { at: [-330, -330] }),
    sprite('coat=g2_cloth_move', { at: [-330, -280] }),
    poser('g2', 'song', [-236, -440], ['body=g2_cloth', 'stain=g2_stain', 'head=g2_face_box', 'plate=plate_box'], {
      scale: 1.08,
    }),
    poser('m1', 'guo', [246, -442], ['head=m1_red', 'box=m1_body_box'], { scale: 1.2 }),
    sprite('bag=bag', { at: [330, -400] }),
    sprite('ball=bag_open_box', { at: [330, -440] }),
    sprite('apron=g1_cloth_move', { at: [30, -420], angle: 14 }),
    sprite('hook=g1_mask_move', { at: [-250, 250] }),
    bubbleOf('掌勺阿姨:woman', [0, 238]),
    bubbleOf('宋芬', [-200, 70], { size: [300, 110] }),
    bubbleOf('程果', [200, -50], { size: [300, 110] }),
  ],
});
