import { actor, choice, clue, highlight, node, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default storyScene({
  id: -22165,
  level,
  texts,
  scenes: {
    scene1: [
      clue('touch_1_1', 230, 360, '1', 190),
      clue('touch_1_5', 360, 360, '5', 160),
      clue('touch_1_2', 330, 640, 'grain', 170),
      clue('touch_1_4', 420, 510, '4', 150),
      clue('touch_1_3', 640, 560, [110, 140], 150),
      actor('hero=nan1', spot(400, 450), { scale: 0.72 }),
      choice('touch_1_6', spot(330, 690), '不理会', [200, 92]),
      choice('touch_1_7', spot(640, 690), '接听求救', [230, 92]),
    ],
    scene2: [
      clue('touch_2_4', 750, 690, '9', 130),
      clue('touch_2_1', 300, 200, '6', 110),
      clue('touch_2_3', 230, 420, '8', 150),
      clue('touch_2_2', 470, 570, '7', 150),
      actor('hero2=nan2', spot(470, 566), { scale: 0.78 }),
      thing('touch_2_5', spot(422, 300), '10', { active: false }, highlight(90)),
      thing('move_2_5', spot(422, 300), 'cuff'),
      node('tide', {}, sprite('wave=hailang', { at: spot(500, 620), active: false })),
      choice('touch_2_6', spot(350, 680), '尝试爬下', [230, 92]),
      choice('touch_2_7', spot(650, 680), '跳下', [190, 92]),
    ],
    buried: [],
    moat: [],
    boy: [],
  },
});
