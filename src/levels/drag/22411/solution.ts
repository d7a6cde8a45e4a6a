import { type Move, type Solution, swipe, wait } from '../../../common/contract.ts';
import { pullPiece } from '../../../common/drag/stripSolution.ts';

const hang = (...ids: number[]): Move[] => ids.map((id) => pullPiece(String(id), 'bg'));

export default {
  win: [...hang(14, 12, 16, 19, 10, 5, 23, 8, 30, 21, 25), swipe('seat', 0, 110, 0.3), ...hang(27, 28)],
  // Thirty photos on the wrong spot cost all the time there is.
  lose: [[...Array.from({ length: 30 }, () => pullPiece('14', 'bg', '19')), wait(2)]],
} satisfies Solution;
