import { actor, closeUp, highlight, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default storyScene({
  id: -22524,
  level,
  texts,
  scenes: {
    scene1: [
      thing('touch_5', spot(470, 176), '5', {}, highlight(120)),
      thing('touch_16', spot(746, 328), 'off'),
      thing('touch_6', spot(746, 328), '6', { active: false }, highlight(180, 120)),
      thing('touch_7', spot(420, 452), '7', {}, highlight(120)),
      actor('grandma', spot(800, 706), { scale: 0.8 }),
      actor('mum', spot(290, 700), { scale: 0.8 }),
      thing('touch_4', spot(650, 548), '4', {}, highlight(120)),
      actor('boy', spot(500, 722), { scale: 0.94 }),
      thing('touch_10', spot(500, 510), [100, 84], {}, highlight(120)),
      thing('touch_9', spot(500, 600), [90, 80], {}, highlight(110)),
      thing('touch_2', spot(340, 704), '2', {}, highlight(240, 90)),
      thing('touch_1', spot(170, 620), '1', { active: false }, highlight(120, 200)),
      thing('move_1', spot(170, 650), 'dog'),
      thing('touch_3', spot(716, 690), '3', { active: false }),
      thing('move_3', spot(716, 686), 'satchel'),
      thing('touch_8', spot(560, 610), 'found', { active: false }, highlight(130, 200)),
      thing('move_8', spot(216, 400), '8'),
    ],
  },
  above: [closeUp('touch_3_big', sprite('letters=letters'))],
});
