import { actor, clue, spot, sprite, standIn, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const light = sprite('beam=beam', { at: spot(500, 592), ownOrigin: true });
const table = [
  sprite('stand=stand', { at: spot(500, 640) }),
  sprite('chest=chest', { at: spot(500, 592), ownOrigin: true }),
];
/** What lies about from the beginning, until it is needed. */
const things = [sprite('clock=时钟', { at: spot(330, 210) }), sprite('camera=相机', { at: spot(820, 680), z: 5 })];

export default storyScene({
  id: -21902,
  level,
  texts,
  backs: { search: 'watch', act: 'watch' },
  scenes: {
    watch: [
      light,
      standIn('leftGirl', 'left', spot(320, 640), { scale: 0.82 }),
      standIn('middleGirl', 'middle', spot(500, 640), { scale: 0.82 }),
      standIn('rightGirl', 'right', spot(680, 640), { scale: 0.82 }),
      ...table,
      ...things,
    ],
    search: [
      light,
      clue('空调温度', 680, 150, '17', 190),
      clue('帅哥照片', 176, 190, '20', 190),
      actor('left', spot(320, 640), { scale: 0.82 }),
      actor('middle', spot(500, 640), { scale: 0.82 }),
      actor('right', spot(680, 640), { scale: 0.82 }),
      clue('面红耳赤', 500, 400, [110, 90], 140),
      ...table,
      clue('光盘', 500, 700, '18', 110, { active: false }),
      thing('抽屉', spot(500, 710), 'drawer2'),
      clue('黄瓜', 640, 600, '23', 130),
      ...things,
    ],
    act: [
      light,
      actor('left=leftGirl', spot(320, 640), { scale: 0.82 }),
      actor('middle=middleGirl', spot(500, 640), { scale: 0.82 }),
      actor('right=rightGirl', spot(680, 640), { scale: 0.82 }),
      ...table,
      thing('时钟', spot(330, 210), 'clock', { z: 5 }),
      thing('相机', spot(820, 680), 'camera', { z: 5 }),
      thing('试卷', spot(210, 700), 'exam', { z: 4 }),
      thing('地毯', spot(210, 706), 'rug', { z: 6 }),
    ],
    alone: [
      sprite('back1=back1', { at: spot(216, 712), ownOrigin: true, scale: 0.84, active: false }),
      sprite('back2=back2', { at: spot(784, 712), ownOrigin: true, scale: 0.84, active: false }),
      sprite('device=shown', { at: spot(500, 440), scale: 1.7 }),
      sprite('back3=back3', { at: spot(500, 660), active: false }),
      thing('美容仪放大', spot(500, 440), [300, 300]),
    ],
  },
});
