import { drag, type Solution, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

const toCall = [
  wait(4),
  ...seekInTurn('phone'),
  wait(2),
  ...seekInTurn('touch_1', 'touch_2'),
  ...inTurn(seek('teapot', [drag('teapot', 'touch_3')])),
  wait(1),
  ...inTurn(seek('ball', [drag('ball', 'touch_4')])),
  wait(8),
];
const toDoors = [...toCall, ...seekInTurn('wait'), wait(4), ...seekInTurn('phone'), wait(7)];
/**
 * The first touch_2 is a door; after wait(3) the same id means the clue in the room, so that wait
 * may not be dropped.
 */
const toBed = [
  ...toDoors,
  ...seekInTurn('touch_2'),
  wait(3),
  ...seekInTurn('touch_1', 'touch_2'),
  ...inTurn(seek('touch_3', [drag('touch_3', 'ownHand')])),
  wait(1),
  ...seekInTurn('touch_4', 'touch_5'),
  wait(2),
  ...inTurn(seek('ownHand', [drag('ownHand', 'touch_5')])),
  wait(16),
];

export default {
  win: [...toBed, ...seekInTurn('touch_1'), wait(4)],
  lose: [
    [...toCall, ...seekInTurn('call'), wait(2)],
    [...toDoors, ...seekInTurn('touch_1'), wait(2)],
    [...toBed, ...seekInTurn('lift'), wait(2)],
    [...toBed, ...seekInTurn('leave'), wait(2)],
  ],
} satisfies Solution;
