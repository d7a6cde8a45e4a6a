import { actor, closeUp, highlight, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default storyScene({
  id: -22507,
  level,
  texts,
  scenes: {
    scene1: [
      thing('touch_1_33', spot(520, 300), 'scope', { scale: 0.9 }),
      thing('touch_1_133', spot(500, 206), 'curtains', { scale: 1.3 }),
      thing('touch_1_40', spot(150, 216), '40', { active: false }, highlight(150, 130)),
      thing('move_1_40', spot(150, 226), 'bedCurtain'),
      thing('touch_1_34', spot(850, 290), [184, 50], { active: false }, highlight(200, 60)),
      thing('move_1_34', spot(850, 290), 'plank'),
      thing('touch_1_35', spot(170, 430), '35', { active: false }, highlight(130)),
      thing('move_1_35', spot(170, 424), 'shutLaptop', {}),
      thing('touch_1_39', spot(500, 480), '39', { active: false }, highlight(190, 130)),
      thing('touch_1_239', spot(620, 484), [60, 110], { active: false }),
      thing('touch_1_139', spot(500, 484), 'cupboard'),
      actor('first', spot(330, 716), { scale: 0.82 }),
      thing('touch_1_36', spot(292, 586), '36', { active: false }, highlight(70, 90)),
      thing('move_1_36', spot(292, 586), 'sleeve', {}),
      thing('touch_1_37', spot(730, 500), '37', { active: false }, highlight(80, 110)),
      actor('second', spot(670, 716), { scale: 0.82 }),
      thing('touch_1_38', spot(640, 470), [80, 80], {}, highlight(90)),
      thing('move_1_37', spot(730, 500), 'lock'),
      thing('touch_1_41', spot(440, 690), '41', { active: false }, highlight(220, 100)),
      thing('move_1_41', spot(500, 664), 'sleeper'),
      thing('touch_1_42', spot(860, 620), '42', { active: false }, highlight(180)),
      thing('move_1_42', spot(860, 640), 'shut'),
      actor('warden', spot(500, 640), { scale: 0.84, active: false, z: 9 }),
    ],
  },
  above: [closeUp('touch_1_33_big', sprite('zoomed=zoomed'))],
});
