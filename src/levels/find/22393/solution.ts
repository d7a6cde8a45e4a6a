import { drag, type Solution, tap, wait } from '../../../common/contract.ts';

/** Everything lies before us: whoever moves the picture only loses half of the pairs. */
export default {
  win: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].flatMap((id) => [
    drag(`part${id}`, `base${id}`),
    wait(0.5),
    tap(`${id}_touchShowNode`),
    wait(0.3),
  ]),
} satisfies Solution;
