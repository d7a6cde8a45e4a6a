/*
 * Places the shop window's people and things under the names that the rules in index.ts act on.
 * Four of them start inactive and wait for a show or a swap: strangerMan, boyFri2, makeup and
 * coat. Bare nodes draw no picture of their own and serve as areas to tap or to drop onto. The
 * list under above belongs to soldOut, which the closing cuts to.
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
 * Icicles and sun are painted into the background, so they need nodes with a size to be tapped at
 * all. The seated boyFri2 shares x -170 with the couch and boyFri_pos, so he appears where he was
 * dropped. Bag and makeup share x -176 and both move by -130 to -306, which keeps the bottle above
 * its bag.
 */
export default photoScene({
  id: -23864,
  level,
  texts,
  zooms: true,
  innocent: [
    node('icicles', { at: [0, 286], size: [500, 50] }),
    node('sun', { at: [60, 185], size: [130, 130] }),
    thing('lolly', [214, -262], { angle: -10 }),
    thing('snowman', [110, -400]),
  ],
  people: [
    thing('feet', [257, -86]),
    standing('curtain', [257, -96]),
    // Whoever stands before his feet leaves the curtain to be tapped.
    node('strangerMan_box', { at: [257, 56], size: [164, 340] }),
    actor('buyer=strangerMan', [230, -150], { active: false, scale: 0.8 }),
    thing('couch', [-170, -120]),
    node('boyFri_pos', { at: [-170, -130], size: [240, 130] }),
    poser(
      'boyFri2',
      'jiaSits',
      [-170, -250],
      ['wind=bf_pants_box', 'head=bf_face_box2', 'rightArm=bf_hand_box2', 'vest=bf_white_box2'],
      { scale: 0.94, active: false },
    ),
    poser('girlFri', 'mei', [124, -290], ['pale=gf_white', 'nose=gf_face_box', 'hem=gf_cloth_out'], { scale: 0.94 }),
    node('pos', { at: [270, -120], size: [140, 300] }),
    poser('ladybro', 'zhong', [-22, -262], ['body=lb_cloth_box', 'rightArm=lb_hand_box'], { scale: 0.94 }),
    poser('boyFri', 'jia', [-268, -300], ['head=bf_face_box', 'vest=bf_white_box', 'rightArm=bf_hand_box'], {
      scale: 0.94,
    }),
    sprite('bag=bag1', { at: [-176, -262] }),
    sprite('lotion=makeup', { at: [-176, -200], active: false }),
    sprite('water=dirty', { at: [-92, -296] }),
    sprite('mop=besom', { at: [-270, -388], scale: 0.8 }),
    sprite('coat=coat', { at: [40, -286], active: false, angle: -8 }),
    thing('flakes', [0, -40], { opacity: 200, inner: true }),
    bubbleOf('顾客:man', [170, 250]),
    bubbleOf('贾豪', [-170, 130]),
    bubbleOf('钟立', [-10, 130], { tail: 0 }),
    bubbleOf('梅诗', [120, 130], { tail: 0 }),
  ],
  above: [
    lastScene(
      'soldOut',
      standing('carton', screenSpot(296, 1190), { scale: 0.78 }),
      sprite('pool=pool', { at: screenSpot(630, 1288) }),
      actor('holiday', screenSpot(630, 1284), { scale: 1.66 }),
      sprite('sweat=sweat', { at: screenSpot(630, 940) }),
    ),
  ],
});
