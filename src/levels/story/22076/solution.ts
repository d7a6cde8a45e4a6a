import { drag, type Move, type Solution, swipe, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

/**
 * These need no move of their own, unlike the clues below, which are also dragged somewhere.
 */
const found = ['touch_handprint', 'touch_leg1', 'touch_fly', 'touch_leg2', 'touch_leg3'];
const toDoors = [
  ...inTurn(
    ...found.map((name) => seek(name)),
    seek('touch_symbol', [drag('touch_symbol', 'socket')]),
    seek('touch_burning', [drag('touch_burning', 'gap1')]),
    seek('touch_burning', [drag('touch_burning', 'snack')]),
    seek('touch_paper', [drag('touch_paper', 'door1')]),
    seek('touch_money', [drag('touch_money', 'gap1')]),
    seek('touch_bottle', [drag('touch_bottle', 'gap1')]),
    seek('touch_money', [drag('touch_money', 'gap2')]),
    seek('touch_rice', [drag('touch_rice', 'gap3')]),
    seek('knifeNode', [swipe('knifeNode', 0, 60)]),
  ),
  wait(0.4),
  seek('touch_knife', [drag('touch_knife', 'gap2')]),
  wait(8),
];
const open = (i: number) => [seek(`door${i}`, [swipe(`door${i}`, -120, 0)]), wait(4)];

/** The floor comes along with the finger. */
const slide: Move = {
  do: 'path',
  on: 'imgParentNode',
  through: [
    [250, -230],
    [-250, -230],
  ],
  seconds: 0.4,
};

export default {
  win: [...toDoors, ...open(1), ...open(2), ...open(3), slide, slide, wait(0.3), seek('touch_mirror')],
  lose: [1, 2, 3].map((i) => [...toDoors, seek(`touch_button${i}`), wait(2)]),
} satisfies Solution;
