import { actor, choice, clue, node, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default storyScene({
  id: -22390,
  level,
  texts,
  scenes: {
    scene0: [
      clue('touch_32', 600, 526, 'shadow', 260),
      clue('touch_34', 500, 450, '34', 150),
      clue('touch_37', 800, 540, '37', 170),
      clue('touch_29', 330, 510, [150, 70], 170),
      actor('rises=guaiwuchushui', spot(560, 620), { active: false, scale: 0.94 }),
      clue('touch_30', 730, 650, '30', 210),
      actor('duan=ren0', spot(330, 716), { scale: 0.84 }),
    ],
    scene1: [
      clue('touch_38', 330, 260, '38', 360),
      thing('touch_6', spot(730, 70), 'exit', { active: false }),
      clue('touch_36', 700, 480, '36', 170),
      actor('guaiwu2', spot(570, 470), { scale: 0.9 }),
      clue('touch_33', 520, 580, '33', 240),
      clue('touch_35', 830, 470, '35', 140),
      clue('touch_31', 700, 700, '31', 120),
      node('item_6', { at: spot(690, 610), size: [190, 200] }),
      node(
        'move_5',
        { at: spot(230, 560), size: [170, 160] },
        sprite('pile0=0'),
        sprite('pile1=1', { active: false }),
        sprite('pile2=2', { active: false }),
        sprite('pile3=3', { active: false }),
      ),
      actor('duan2=ren', spot(360, 730), { scale: 0.8 }),
      thing('move_1', spot(190, 690), 'box', { z: 4 }),
      thing('move_2', spot(500, 700), 'box', { z: 4 }),
      thing('move_3', spot(610, 670), 'box', { z: 4 }),
      thing('move_4', spot(420, 712), 'bait', { active: false, z: 5 }),
      choice('touch_2_1', spot(340, 170), '与怪物搏斗', [260, 92]),
      choice('touch_2_2', spot(650, 170), '等待救援', [230, 92]),
    ],
    fight: [],
    wait: [],
    out: [],
  },
});
