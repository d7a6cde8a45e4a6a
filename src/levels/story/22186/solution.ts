/*
 * Plays the level as move lists that build on each other. toCall leads to the question of the
 * call, toBath answers it with wait and goes on to the bath, and each ending adds one last choice.
 */
import { drag, type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

const toCall = [
  wait(4),
  ...seekInTurn('screen'),
  wait(3),
  ...inTurn(seek('touch_1', [drag('touch_1', 'buyer')])),
  wait(1),
  ...seekInTurn('touch_2', 'touch_3'),
  ...inTurn(seek('touch_4', [drag('touch_4', 'buyer')])),
  wait(7),
];
/**
 * The shirt is swiped 80 to the left, past the 50 its rule asks for, before touch_3 is dragged,
 * since that clue only appears then.
 */
const toBath = [
  ...toCall,
  ...seekInTurn('wait'),
  wait(11),
  ...inTurn(seek('touch_1', [drag('touch_1', 'rival')])),
  wait(1),
  ...inTurn(seek('touch_2', [drag('touch_2', 'rival')])),
  wait(1),
  ...seekInTurn('touch_4'),
  ...inTurn(seek('touch_5', [drag('touch_5', 'touch_4')])),
  wait(1),
  seek('img_shirt', [swipe('img_shirt', -80, 0)]),
  wait(0.4),
  ...inTurn(seek('touch_3', [drag('touch_3', 'rival')])),
  wait(1),
  wait(7),
  ...seekInTurn('touch_door'),
  wait(6),
];

export default {
  win: [...toBath, ...seekInTurn('handle'), wait(4)],
  lose: [
    [...toCall, ...seekInTurn('call'), wait(2)],
    [...toBath, ...seekInTurn('lift'), wait(2)],
    [...toBath, ...seekInTurn('leave'), wait(2)],
  ],
} satisfies Solution;
