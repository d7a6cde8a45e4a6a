import {
  actor,
  bubbleOf,
  lastScene,
  photoScene,
  poser,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23863,
  level,
  texts,
  zooms: true,
  innocent: [actor('duty', [288, 0], { scale: 0.4 }), thing('clang', [6, -230], { z: 2 })],
  people: [
    thing('price', [270, 330]),
    thing('price2', [270, 330], { active: false }),
    sprite('hook=g1_mask_move', { at: [-290, 130] }),
    poser('g1', 'aunt', [-80, -196], ['head=g1_mask', 'body=g1_cloth_box', 'spoon=spoon_box'], { scale: 1.28 }),
    thing('flying', [112, 110]),
    thing('tray', [-112, 14]),
    thing('key', [-106, 16]),
    sprite('bun=food_bad', { at: [40, 16] }),
    sprite('greens=food_veg', { at: [196, 24] }),
    standing('counter', [0, 0]),
    sprite('peg=g2_cloth_stay', { at: [-98, -130] }),
    standing('coat=g2_cloth_move', [-98, -134], { scale: 0.9 }),
    poser('g2', 'song', [-250, -452], ['body=g2_cloth', 'stain=g2_stain', 'head=g2_face_box', 'plate=plate_box'], {
      scale: 1.04,
    }),
    poser('m1', 'guo', [170, -446], ['head=m1_red', 'box=m1_body_box'], { scale: 1.1 }),
    thing('bag', [306, -400]),
    sprite('ball=bag_open_box', { at: [306, -440] }),
    sprite('apron=g1_cloth_move', { at: [20, -410], angle: 14 }),
    bubbleOf('掌勺阿姨:woman', [-20, 330]),
    bubbleOf('宋芬', [-200, 70], { size: [300, 110] }),
    bubbleOf('程果', [200, -50], { size: [300, 110] }),
  ],
  above: [
    lastScene(
      'closed',
      actor('peeps', screenSpot(330, 1134), { scale: 1 }),
      standing('counter=shutCounter', screenSpot(500, 875)),
      standing('heaped', screenSpot(600, 830)),
      thing('eraser', screenSpot(720, 1312)),
      standing('stool=stool1', screenSpot(600, 1330)),
      actor('last', screenSpot(600, 1226), { scale: 1.1 }),
      actor('witness', screenSpot(270, 1330), { scale: 1.1 }),
    ),
  ],
});
