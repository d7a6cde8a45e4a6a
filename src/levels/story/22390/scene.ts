/*
 * Lays out the pieces of a two-part hunt and of its endings: where each stands, how large it is
 * and whether it is there from the start. Pieces marked active: false wait until something brings
 * them on, among them the exit, the climber and both baits. The solution takes hold of pieces by
 * name, so the names here and there have to agree. In 'duan2=ren' it is the part after the sign
 * that touch_35 is dragged onto.
 */
import { actor, choice, clue, node, spot, standing, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Each slipper lies 8 to the left of its wearer, in scene0 and again in out, so the two have to be
 * moved together. The four piles share one offset inside move_5 and only pile0 is active at first,
 * which makes them states of one heap: none to three boxes. touch_34 and touch_32 are 78 apart
 * with heights of 66 and 76, and the two choices 110 apart with a height of 92, so neither pair
 * overlaps.
 */
export default storyScene({
  id: -22390,
  level,
  texts,
  innocent: {
    scene0: [thing('righty', spot(352, 690))],
    scene1: [thing('bottle', spot(806, 330))],
  },
  scenes: {
    scene0: [
      clue('touch_30', 750, 290, '30', 190),
      clue('touch_37', 626, 336, '37', 150),
      actor('lurks=guaiwu1', spot(530, 825), { scale: 0.94 }),
      actor('rises=guaiwuchushui', spot(530, 600), { active: false }),
      // Two hop on the bank, each on a right slipper.
      actor('uncle', spot(238, 374), { scale: 0.52 }),
      thing('rightA', spot(230, 374)),
      actor('auntie', spot(314, 380), { scale: 0.52 }),
      thing('rightB', spot(306, 380)),
      actor('duan=ren0', spot(394, 384), { scale: 0.64 }),
      standing('veil', spot(0, 0)),
      standing('breath', spot(0, 0)),
      clue('touch_29', 520, 396, '29', 150),
      clue('touch_34', 530, 592, [130, 66], 140),
      clue('touch_32', 530, 670, [200, 76], 250),
    ],
    scene1: [
      clue('touch_38', 360, 230, '38', 400),
      clue('touch_35', 594, 250, '35', 170),
      thing('touch_6', spot(700, 106), 'exit', { active: false }),
      clue('touch_36', 800, 530, '36', 170),
      standing('seat', spot(690, 520)),
      actor('guaiwu2', spot(690, 606), { scale: 0.8 }),
      clue('touch_33', 480, 560, '33', 250),
      clue('touch_31', 480, 680, '31', 170),
      node('item_6', { at: spot(690, 600), size: [200, 200] }),
      node(
        'move_5',
        { at: spot(350, 620), size: [170, 160] },
        standing('pile0=0', [0, -70]),
        standing('pile1=1', [0, -70], { active: false }),
        standing('pile2=2', [0, -70], { active: false }),
        standing('pile3=3', [0, -70], { active: false }),
      ),
      actor('duan2=ren', spot(250, 690), { scale: 0.76 }),
      actor('climbs=climber', spot(690, 456), { scale: 0.76, active: false }),
      thing('move_1', spot(610, 660), 'box1', { z: 4 }),
      thing('move_2', spot(700, 676), 'box2', { z: 4 }),
      thing('move_3', spot(786, 656), 'box3', { z: 4 }),
      // He looks at us: his left is on our right.
      thing('decoy', spot(218, 694), 'otherBait', { scale: 0.86, active: false, z: 5 }),
      thing('move_4', spot(284, 694), 'bait', { scale: 0.86, active: false, z: 5 }),
      choice('touch_2_1', spot(340, 160), '与怪物搏斗', [260, 92]),
      choice('touch_2_2', spot(340, 270), '等待救援', [260, 92]),
    ],
    fight: [],
    wait: [],
    out: [
      actor('uncle2=uncle', spot(396, 500), { scale: 0.58 }),
      thing('rightA', spot(388, 500)),
      actor('auntie2=auntie', spot(488, 508), { scale: 0.58 }),
      thing('rightB', spot(480, 508)),
      actor('bride', spot(652, 722), { scale: 1.05 }),
      actor('saved', spot(290, 752), { scale: 1 }),
    ],
  },
});
