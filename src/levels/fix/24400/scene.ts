import { actor, bubbleOf, label, node, poser, sprite, timedScene } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default timedScene({
  id: -24400,
  level,
  texts,
  cover: '点击屏幕开始',
  caption: '还有：',
  plain: true,
  people: [
    sprite('door=man', { at: [296, 120] }),
    sprite('song=sound_box', { at: [-310, 260] }),
    sprite('notes=notes', { at: [-226, 290] }),
    label('labWord', '悲痛欲绝', {
      at: [30, 340],
      fontSize: 46,
      weight: 900,
      colour: '#FFFFFF',
      outline: { colour: '#3D2436', width: 8 },
    }),
    actor('waiter', [-300, -200], { scale: 0.84 }),
    actor('ke=nv2', [96, -330], { scale: 1.1 }),
    node('nv2_box', { at: [90, -70], size: [180, 200] }),
    poser('nv1', 'zhong', [-130, -330], ['head=nv1_head', 'mirror=hand'], { scale: 1.1 }),
    node('nv1_face_box', { at: [-130, 10], size: [170, 170] }),
    actor('uncle=man2', [520, -330], { active: false, scale: 1.08 }),
    sprite('table=desk', { at: [0, -340] }),
    node('food_box', { at: [-130, -230], size: [190, 110] }),
    sprite('photos=phone', { at: [0, -260], angle: 82, scale: 0.8 }),
    sprite('back=screen', { at: [0, -260], angle: 82, scale: 0.8, active: false }),
    sprite('tissue=nv2_tissue', { at: [170, -262] }),
    sprite('bowl=food_move', { at: [270, -300] }),
    sprite('bag=bag', { at: [-280, -282] }),
    sprite('mirror=bag2', { at: [-280, -200], active: false }),
    bubbleOf('钟立', [-130, 190], { tail: 0 }),
    bubbleOf('许可', [110, 190], { tail: 0 }),
    bubbleOf('煎饼大叔:man', [170, 190]),
  ],
});
