/*
 * Plays the case through to its win and to four losses. `camp`, `parents` and `boyfriend` run in
 * that order before the final choice, so the win and two of the losses differ in their last tap
 * alone.
 */
import type { Solution } from '../../../common/contract.ts';
import { drag, inTurn, wait } from '../../../common/level/moves.ts';

/**
 * `without` filters this list by the exact strings 'touch_interphone' and 'touch_check', so rename
 * them in both places or the filter lets them through.
 */
const camp = [
  'touch_stay',
  'touch_cabinet',
  'touch_interphone',
  drag('ownPrint', 'touch_case'),
  wait(0.5),
  'touch_glasses',
  'touch_picture',
  'touch_badPicture',
  'touch_flower',
  'touch_check',
];
const parents = [
  'touch_clothes',
  drag('touch_dye', 'clayDad'),
  'touch_brokenHand',
  drag('bowl', 'touch_brokenHand'),
  'touch_leg',
  'plinth',
];
const boyfriend = [
  drag('own', 'touch_glasses2'),
  drag('camel', 'touch_glasses2'),
  drag('water', 'touch_whiteSkin'),
  'touch_head',
  'touch_hurtHand',
  drag('camel', 'touch_hurtHand'),
];
/** Without the radio set nobody is left to ask. */
const without = [
  ...camp.filter((step) => step !== 'touch_interphone' && step !== 'touch_check'),
  'holdBack',
  'touch_check',
  ...parents,
  ...boyfriend,
];
const toChoice = [...camp, ...parents, ...boyfriend];

export default {
  win: inTurn(...toChoice, 'touch_useInterphone'),
  lose: [
    inTurn('touch_depart'),
    inTurn(...toChoice, 'touch_trustBoyfriend'),
    inTurn(...toChoice, 'touch_parents'),
    inTurn(...without, 'touch_parents'),
  ],
} satisfies Solution;
