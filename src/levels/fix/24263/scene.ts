import { actor, bubbleOf, node, photoScene, poser, ride, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24263,
  level,
  texts,
  zooms: true,
  people: [
    ride('bg', { speed: 150 }),
    sprite('screen=pingmu', { at: [0, 240] }),
    sprite('screen2=pingmu2', { at: [0, 240], active: false }),
    sprite('seat=seat', { at: [0, -250] }),
    poser('p1', 'p1', [-272, -380], ['sock=p1_stockings_right_box', 'bad=p1_bad_face'], { scale: 1.1 }),
    node('p2_sit_box', { at: [-92, -200], size: [150, 200] }),
    poser('p2_sit', 'p2sit', [-92, -380], ['glasses=p2_glasses_box', 'cake=snacks_box'], { scale: 1.1, active: false }),
    poser('p3', 'p3', [92, -380], ['open=p3_cloth', 'phones=p3_ears', 'head=p3_look_face_box', 'pocket=p3_pocket'], {
      scale: 1.1,
    }),
    poser('p4', 'p4', [272, -380], ['coat=p4_cloth', 'head=p4_lound_face'], { scale: 1.1 }),
    sprite('coat=p1_cloth_move', { at: [-272, -222] }),
    sprite('shoeB=p1_shoe_move', { at: [-312, -384] }),
    sprite('shoeA=p3_shoe_move', { at: [92, -382] }),
    sprite('rolls=rolls', { at: [20, -436] }),
    actor('p2=p2_stand', [-76, -446], { scale: 1.04 }),
    sprite('phones=earphone_box', { at: [110, -250], active: false }),
    sprite('peel=banana', { at: [170, -424] }),
    sprite('end=end', { at: [0, 256], active: false, z: 9 }),
    bubbleOf('双马尾:girl', [-170, 80]),
    bubbleOf('黑衣小伙:youngMan', [-60, 80], { tail: -10 }),
    bubbleOf('绿衣大叔:man', [80, 80], { tail: 10 }),
    bubbleOf('右边的姑娘:woman', [170, 80]),
  ],
});
