/*
 * Lays out a timed level and default-exports the finished scene, joining the rules from index.ts
 * with the words from texts.ts. In names of the form a=b the left side picks the picture and the
 * right side is the name the moves use, so solution.ts taps man and not seller. Plain nodes such
 * as nv1_face_box and food_box have only a place and a size, and serve as targets for drops.
 */
import {
  actor,
  bubbleOf,
  label,
  lastScene,
  node,
  poser,
  screenSpot,
  sprite,
  standing,
  timedScene,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The phone and its screen share one spot, angle and scale, so either can stand in for the other;
 * move them together. The same goes for uncle and drops in the last scene. The bag2 sprite starts
 * inactive, and the winning run drags it only after tapping bag.
 */
export default timedScene({
  id: -24400,
  level,
  texts,
  cover: '点击屏幕开始',
  caption: '还有：',
  plain: true,
  people: [
    actor('seller=man', [-130, 20], { scale: 0.5 }),
    standing('frame', [-500, 875]),
    sprite('song=sound_box', { at: [312, 210] }),
    sprite('notes=notes', { at: [226, 250] }),
    label('labWord', '悲痛欲绝', {
      at: [0, 350],
      fontSize: 46,
      weight: 900,
      colour: '#FFFFFF',
      outline: { colour: '#3D2436', width: 8 },
    }),
    actor('ke=nv2', [236, -330], { scale: 1.1 }),
    node('nv2_box', { at: [230, -70], size: [180, 200] }),
    poser('nv1', 'zhong', [30, -330], ['head=nv1_head', 'mirror=hand'], { scale: 1.1 }),
    node('nv1_face_box', { at: [30, 10], size: [170, 170] }),
    sprite('table=desk', { at: [0, -340] }),
    node('food_box', { at: [30, -230], size: [190, 110] }),
    sprite('photos=phone', { at: [20, -270], angle: 82, scale: 0.8 }),
    sprite('back=screen', { at: [20, -270], angle: 82, scale: 0.8, active: false }),
    sprite('tissue=nv2_tissue', { at: [190, -268] }),
    sprite('bowl=food_move', { at: [296, -310] }),
    sprite('bag=bag', { at: [-290, -290] }),
    sprite('mirror=bag2', { at: [-290, -208], active: false }),
    bubbleOf('钟立', [150, 190], { tail: 0 }),
    bubbleOf('许可', [150, 190], { tail: 0 }),
  ],
  innocent: [standing('paper', [-160, -322], { z: 4 })],
  above: [
    lastScene(
      'moved',
      actor('uncle', screenSpot(756, 1240), { scale: 1.45 }),
      standing('drops', screenSpot(756, 1240), { scale: 1.45 }),
      standing('atLast', screenSpot(420, 1180)),
    ),
  ],
});
