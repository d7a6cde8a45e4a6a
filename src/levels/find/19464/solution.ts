import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

const find = (...ids: number[]): Move[] => ids.map((id) => tap(`${id}_touchShowNode`));
const crack = (id: number): Move[] => [drag('hammer', `ice${id}`), wait(0.4), ...find(id)];

export default {
  win: [
    tap('door'),
    wait(0.4),
    ...find(4, 5, 6, 7, 8, 12, 11),
    tap('cabbage'),
    wait(0.3),
    ...find(9),
    tap('melon'),
    wait(0.3),
    ...find(3),
    ...[1, 2, 10].flatMap(crack),
  ],
} satisfies Solution;
