/*
 * Puts the pictures of an old magic stage in their starting places and gives the pieces the names
 * that the fixes in index.ts and the moves in solution.ts act on.
 */
import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The backdrop starts at x 300 and its fix slides it to 0, over the sea, which is hidden only
 * afterwards. The doll starts inactive until the trunk opens. Both legs of the helper are named
 * because a fix swaps 'four_leg' for 'four_leg2'.
 */
export default photoScene({
  id: -22802,
  level,
  texts,
  people: [
    sprite('sea=sea', { at: [0, 90] }),
    sprite('stars=backdrop', { at: [300, 90] }),
    poser('one', 'girl', [-292, -396], ['doll=girl_box'], { scale: 1.1 }),
    poser(
      'three',
      'mage',
      [-98, -376],
      [
        'head=three_face_box',
        'cape=three_yd_box',
        'boots=three_leg_box',
        'lock=three_necklace',
        'tuft=three_good_hair_box',
      ],
      { scale: 1.08 },
    ),
    poser('four', 'help', [92, -376], ['head=four_face_box', 'rightLeg=four_leg2', 'leftLeg=four_leg'], {
      scale: 1.08,
    }),
    poser('five', 'chief', [278, -376], ['head=five_face_box'], { scale: 1.08 }),
    sprite('clasp=five_hand_box', { at: [184, -222] }),
    sprite('lock=five_necklace', { at: [278, -124] }),
    sprite('trunk=five_wawa_box', { at: [-180, -418] }),
    sprite('doll=wawa', { at: [-180, -344], active: false }),
    sprite('poster=gift', { at: [24, -414] }),
    sprite('kids=kids', { at: [0, -580], active: false, z: 9 }),
    bubbleOf('小女孩:girl', [-270, 0], { size: [206, 116] }),
    bubbleOf('女魔术师:woman', [-90, 120], { tail: -10 }),
    bubbleOf('助手:youngMan', [60, 120], { tail: 20 }),
    bubbleOf('团长:boss', [170, 120]),
  ],
});
