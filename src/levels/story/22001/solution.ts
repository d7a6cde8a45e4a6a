import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const toNoise = [wait(10), ...inTurn('lid', 'spoon', 'vinegar'), wait(12), ...inTurn('send'), wait(4)];
const toUp = [...toNoise, ...inTurn('look'), ...inTurn('eyes', 'feet', 'bowl'), wait(6), ...inTurn('send'), wait(5)];
const toGuard = [...toUp, ...inTurn('stay'), ...inTurn('badge', 'torch', 'hat', 'nose')];
const toLast = [...toGuard, ...inTurn('none'), wait(5)];

export default {
  win: [...toLast, ...inTurn(swipe('cupboard', 190, 0), tap('pin')), wait(8)],
  lose: [
    [...toNoise, ...inTurn('ignore'), wait(4)],
    [...toUp, ...inTurn('climb'), wait(4)],
    [...toGuard, ...inTurn('have'), wait(4)],
    [...toLast, ...inTurn('out'), wait(4)],
    [...toLast, wait(18)],
  ],
} satisfies Solution;
