/*
 * Lays out the level's two scenes and hands them to storyScene with the rules and texts. Nodes
 * marked inactive wait for a rule to show them, often where another has just been hidden: touch_5
 * shares (512, 226) with the medal, touch_6 shares (694, 224) with touch_16. Node names must match
 * those in the rules, and picture names those in the pictures.
 */
import {
  actor,
  closeUp,
  highlight,
  on,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * touch_8 waits at (376, 540), near the boy and not at move_8's place, because the detector is
 * dropped on him. The wiped patch sits within 12 of touch_10, so it lands on his face once the
 * cloth has been dropped there.
 */
export default storyScene({
  id: -22524,
  level,
  texts,
  innocent: { scene1: [thing('fish', on('cabinet', 0.8))] },
  scenes: {
    scene1: [
      thing('touch_5', spot(512, 226), '5', { active: false }, highlight(120)),
      thing('medal', spot(512, 226)),
      thing('touch_16', spot(694, 224), 'off'),
      thing('touch_6', spot(694, 224), '6', { active: false }, highlight(200, 130)),
      thing('touch_7', spot(478, 500), '7', { scale: 0.8 }, highlight(130)),
      thing('cloth', spot(478, 500), { active: false, z: 4 }),
      thing('touch_4', spot(408, 572), '4', {}, highlight(120)),
      actor('grandma', spot(776, 618), { scale: 0.74 }),
      thing('move_8', spot(582, 556), '8', { scale: 0.9 }),
      actor('mum', spot(654, 644), { scale: 0.74 }),
      actor('boy', spot(296, 606), { scale: 1.4 }),
      thing('touch_9', spot(240, 443), '9', { scale: 1.28 }, highlight(70, 160)),
      thing('touch_10', spot(305, 314), [140, 116], {}, highlight(150)),
      thing('wiped', spot(310, 326), { scale: 0.8, active: false }),
      thing('touch_3', spot(300, 668), '3', { active: false }),
      thing('move_3', spot(300, 660), 'satchel'),
      thing('touch_2', spot(590, 680), '2', { active: false }, highlight(320, 90)),
      thing('mess', spot(590, 684)),
      thing('touch_1', spot(796, 590), '1', { active: false }, highlight(120, 200)),
      thing('move_1', spot(796, 628), 'dog'),
      thing('touch_8', spot(376, 540), 'found', { active: false }, highlight(130, 260)),
    ],
    folded: [
      // The sergeant salutes whoever has outdone him.
      sprite('6=sergeant', { at: spot(330, 190), scale: 1.3 }),
      actor('watches', spot(486, 700), { scale: 0.96 }),
      actor('folded', spot(640, 752), { scale: 1.02 }),
      actor('folds', spot(346, 744), { scale: 1.06 }),
      standing('salutes', spot(478, 768), { scale: 0.6 }),
    ],
  },
  above: [closeUp('touch_3_big', sprite('letters=letters'))],
});
