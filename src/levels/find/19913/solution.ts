import { drag, type Solution, tap, wait } from '../../../common/contract.ts';

export default {
  win: [
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10].flatMap((id) => [drag(`goods${id}`, 'creditor'), wait(0.4)]),
    wait(7),
    tap('glassBox'),
  ],
} satisfies Solution;
