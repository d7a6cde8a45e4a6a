/*
 * Gives the taps that win and the two ways to lose. All share `first` and `other`; the win then
 * joins the boards, without which `touch_11` does not answer.
 */
import type { Solution } from '../../../common/contract.ts';
import { drag, inTurn } from '../../../common/level/moves.ts';

const first = ['touch_1', drag('watch', 'touch_3'), 'touch_4', 'touch_5', drag('touch_2', 'pair')];
/**
 * `sleeve` goes before `touch_9`, and the scrap before `touch_13`: each uncovers the next.
 */
const other = [
  'touch_6',
  'touch_10',
  'sleeve',
  'touch_9',
  'touch_7',
  drag('scrap', 'touch_7'),
  'touch_13',
  'touch_8',
  'touch_12',
];

export default {
  win: inTurn(...first, ...other, 'upper', drag('lower', 'upper'), 'touch_11'),
  lose: ['touch_run1', 'touch_run2'].map((choice) => inTurn(...first, ...other, choice)),
} satisfies Solution;
