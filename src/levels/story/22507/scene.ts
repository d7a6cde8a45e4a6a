/*
 * Sets out the dormitory by lamplight and the bunk of the sixth afterwards. Most notes come in
 * pairs: the note itself is inactive, and its cover, listed after it, lies on nearly the same
 * spot. The rules hide the cover and show the note by their names, so a pair has to keep its
 * matching number. The telescope is there from the start behind its curtains, and its view waits
 * in above until the rules show it.
 */
import { actor, closeUp, highlight, spot, sprite, standing, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Spots follow the numbers in the pictures: the formulas at 720, 274 lie exactly on the upper
 * right plank, 18 below its row at 256, and sixthBed covers the name plate at 720, 675.
 * touch_1_239 has no picture; it is a strip beside the open cupboard that shuts it again. masked
 * shares its x with first, so that it lands on her face, and has to move when she does.
 */
export default storyScene({
  id: -22507,
  level,
  texts,
  mark: [240, 322],
  innocent: {
    scene1: [
      thing('balloon', spot(782, 582)),
      thing('crisps', spot(704, 604)),
      thing('mask', spot(790, 206)),
      thing('maths', spot(524, 684)),
      thing('sixthBed', spot(720, 675), [84, 40]),
    ],
  },
  scenes: {
    scene1: [
      thing('touch_1_33', spot(499, 262), 'scope', { scale: 0.8 }),
      thing('touch_1_133', spot(499, 240), 'curtains'),
      thing('touch_1_40', spot(278, 180), '40', { active: false }, highlight(170, 150)),
      thing('move_1_40', spot(278, 170), 'bedCurtain'),
      thing('touch_1_35', spot(690, 206), '35', { active: false }, highlight(130)),
      thing('move_1_35', spot(690, 214), 'shutLaptop'),
      thing('touch_1_34', spot(720, 274), 'formulas', { active: false }, highlight(220, 60)),
      thing('move_1_34', spot(720, 274), 'plank'),
      thing('touch_1_39', spot(278, 580), '39', { active: false }, highlight(190, 150)),
      thing('touch_1_239', spot(372, 570), [60, 140], { active: false }),
      thing('touch_1_139', spot(278, 568), 'cupboard'),
      thing('touch_1_37', spot(336, 382), '37', { active: false }, highlight(80, 110)),
      actor('second', spot(278, 530), { scale: 0.6 }),
      standing('quilt', spot(278, 450)),
      thing('touch_1_38', spot(274, 324), [126, 100], {}, highlight(120)),
      thing('move_1_37', spot(332, 374), 'lock', { scale: 0.86 }),
      thing('touch_1_41', spot(720, 408), '41', { active: false }, highlight(220, 100)),
      thing('move_1_41', spot(728, 416), 'sleeper'),
      thing('munches', spot(650, 396), 'crisps', { active: false, scale: 0.6, angle: 20 }),
      actor('first', spot(520, 664), { scale: 0.76 }),
      thing('masked', spot(520, 466), { active: false }),
      thing('touch_1_36', spot(485, 544), '36', { active: false, scale: 0.94 }, highlight(70, 90)),
      thing('move_1_36', spot(488, 535), 'sleeve', { scale: 0.94 }),
      thing('touch_1_42', spot(440, 640), '42', { active: false, z: 3 }, highlight(180)),
      thing('move_1_42', spot(414, 664), 'shut', { z: 3, scale: 0.8 }),
    ],
    night: [
      thing('clock', spot(742, 262), { scale: 0.86 }),
      standing('lightSwitch', spot(770, 420)),
      actor('warden', spot(662, 690)),
      standing('gives1', spot(282, 520)),
      standing('gives2', spot(350, 250)),
      actor('sixth', spot(490, 690), { scale: 1.8 }),
      standing('bed', spot(490, 700)),
      standing('gives3', spot(800, 610)),
    ],
  },
  above: [closeUp('touch_1_33_big', sprite('zoomed=zoomed'))],
});
