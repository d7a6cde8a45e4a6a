/*
 * Builds the ways through the story in stages. Each stage begins with the whole of the one before
 * it, so the win and the five losses leave the same path at different points.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

/** The button that is ready to send. */
const send = 'img_1';

const toNoise = [
  ...inTurn('btn_return', 'yezhu_item', 'emptyNode', 'lid', 'lidBig', 'spoon', 'vinegar'),
  ...inTurn('not404_part/btn_return', 'emptyNode'),
];
const toUp = [...toNoise, ...inTurn('look', 'bowl', 'eyes', 'feet', send)];
const toGuard = [
  ...toUp,
  ...inTurn('btn_confirm', 'badge', drag('torch', 'nose'), swipe('hatLow', 0, 60), 'hat', 'nose'),
];
const toLast = [...toGuard, ...inTurn('none', send, send, send), wait(10)];

/**
 * The last loss makes no move: it waits for 18, longer than the 10 seconds that index.ts allows.
 */
export default {
  win: [...toLast, ...inTurn(swipe('cupboard', 190, 0), tap('pin')), wait(8)],
  lose: [
    [...toNoise, ...inTurn('ignore'), wait(4)],
    [...toUp, ...inTurn('btn_cancel'), wait(8)],
    [...toGuard, ...inTurn('have'), wait(4)],
    [...toLast, ...inTurn('out'), wait(4)],
    [...toLast, wait(18)],
  ],
} satisfies Solution;
