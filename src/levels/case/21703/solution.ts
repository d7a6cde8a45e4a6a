/*
 * Plays the level to its win and to one loss; both share bus and lady, then part at touch_choose1
 * or touch_choose2.
 */
import type { Solution } from '../../../common/contract.ts';
import { drag, inTurn, swipe } from '../../../common/level/moves.ts';

const bus = [
  'touch_choose1',
  'touch_1',
  'touch_2',
  'touch_3',
  'touch_4',
  drag('torch', 'touch_5'),
  'touch_choose1',
  swipe('taken', 0, -90),
  'touch_choose1',
];
const lady = ['touch_6', 'touch_7', 'touch_8', 'touch_9', drag('touch_10', 'lady')];

export default {
  win: inTurn(...bus, ...lady, 'touch_choose1', swipe('sheet', -120, -60), 'touch_choose1'),
  lose: [inTurn(...bus, ...lady, 'touch_choose2')],
} satisfies Solution;
