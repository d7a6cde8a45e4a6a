/*
 * Lays out the picture that the level is played on and hands it, with the level's rules and texts,
 * to photoScene. Signed offsets place whatever stands in people, while the closing picture under
 * above takes its places from screenSpot, so numbers cannot be carried from one list to the other.
 * In a pair such as 'hook=g1_mask_move' the right-hand name is the one that solution.ts drags, so
 * a renaming has to reach both files.
 */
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

/**
 * The tags price and price2 share [270, 330] and only price2 starts inactive, so one can take the
 * other's place without a jump.
 */
export default photoScene({
  id: -23863,
  level,
  texts,
  zooms: true,
  innocent: [actor('duty', [300, -76], { scale: 1.04 }), thing('clang', [166, -104], { z: 2 })],
  people: [
    thing('price', [270, 330]),
    thing('price2', [270, 330], { active: false }),
    sprite('hook=g1_mask_move', { at: [-290, 130] }),
    poser('g1', 'aunt', [-80, -196], ['head=g1_mask', 'body=g1_cloth_box', 'spoon=spoon_box'], { scale: 1.28 }),
    thing('flying', [112, 110]),
    thing('tray', [-112, 14]),
    sprite('bun=food_bad', { at: [40, 16] }),
    sprite('greens=food_veg', { at: [196, 24] }),
    standing('counter', [0, 0]),
    standing('fumes', [-336, -350]),
    standing('key', [30, -230]),
    standing('coat=g2_cloth_move', [-104, -99], { scale: 0.84 }),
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
      actor('peeps', screenSpot(372, 1130), { scale: 1.16 }),
      standing('shut=shutCounter', screenSpot(500, 875)),
      thing('eraser', screenSpot(826, 874)),
      standing('stool=stool1', screenSpot(676, 1336), { scale: 1.16 }),
      actor('last', screenSpot(676, 1206), { scale: 1.4 }),
      thing('extra', screenSpot(530, 940)),
      actor('witness', screenSpot(250, 1330), { scale: 1.1 }),
    ),
  ],
});
