/*
 * Places the pictures of the hot-day level and names them so that the level's rules can find them.
 * Pieces that a repair or the closing brings in, such as `knit2`, `sleeve1`, `trousers` and
 * `leaping`, stand ready but inactive where they will be needed. The ice names come from the level
 * itself, so rules and scene can't drift apart.
 */
import { actor, bubbleOf, node, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level, { ICE } from './index.ts';
import texts from './texts.ts';

/**
 * Height of the collar line. The pullover, its sleeves and the tickling arm are all drawn from
 * this origin, so they must move together.
 */
const COLLAR = -160;
/**
 * Comes to -414. The three bodies stand near this height, with p3 8 lower and p2 24 higher.
 */
const FEET = COLLAR - 254;

/**
 * The child `creeping` sits at [64, 82] inside `p1_hand`, which undoes the node's own offset and
 * puts the drawing back at [0, COLLAR], while the node's touch area stays around the hand.
 * `sleeve2` is the same picture mirrored by a scale of -1. `p3_belly` has no picture; its repair
 * hides it and swaps the pullover.
 */
export default photoScene({
  id: -24297,
  level,
  texts,
  zooms: true,
  innocent: [standing('awning', [0, 206]), thing('thermometer', [328, -40], { scale: 0.8 }), thing('cat', [-112, 302])],
  people: [
    actor('granny', [0, 80], { active: false, scale: 0.94 }),
    standing('sill', [0, 240]),
    standing('trousers', [0, 206], { active: false }),
    thing('needles', [96, 268]),
    poser('p1', 'ma', [-170, FEET], ['head=p1_red_face'], { scale: 1.05 }),
    poser('p3', 'shi', [170, FEET - 8], ['head=p3_expression', 'mess=p3_hair'], { scale: 1.05 }),
    poser('p2', 'zhong', [0, FEET + 24], ['head=p2_red_face', 'sweat=p2_forehead'], { scale: 1.05 }),
    standing('knit', [0, COLLAR]),
    standing('knit2', [0, COLLAR], { active: false }),
    standing('soaking', [0, -390]),
    standing('leaping', [0, -390], { active: false }),
    standing('sleeve=sleeve1', [0, COLLAR], { active: false }),
    standing('sleeve=sleeve2', [0, COLLAR], { active: false, scale: [-1, 1] }),
    // Whoever pulls the hem down takes hold of the pullover above it.
    node('p3_belly', { at: [172, -237], size: [150, 116] }),
    node('p1_hand', { at: [-64, COLLAR - 82], size: [130, 86] }, standing('creeping', [64, 82], { inner: true })),
    standing('tickling=p1_hand_box_touch', [0, COLLAR]),
    sprite('ketchup=p2_lipPrint', { at: [-20, -180] }),
    sprite('love=p1_hand_box_love', { at: [-170, -190], scale: 0.86 }),
    sprite('scarf=p2_scarf_box', { at: [92, -196], scale: 0.62 }),
    sprite('yarn=p2_p3_silk', { at: [16, -346] }),
    ...ICE.map((name, i) =>
      sprite(`cube=${name}`, { at: [[-226, -150, -64, 24, 96, 184][i] ?? 0, i % 2 ? -400 : -392], angle: 40 - i * 23 }),
    ),
    bubbleOf('马尚', [-170, 60]),
    bubbleOf('钟立', [0, 70], { tail: 20 }),
    bubbleOf('施守', [170, 60]),
  ],
});
