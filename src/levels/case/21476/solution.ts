import { type Move, type Solution, tap, wait } from '../../../common/contract.ts';

const clues = (...names: string[]): Move[] => [...names.flatMap((name) => [tap(name), wait(4)]), wait(2)];
const toFirst: Move[] = [wait(4), ...clues('soil', 'leaf', 'can', 'badge'), wait(4)];

export default {
  win: [
    ...toFirst,
    tap('女员工'),
    wait(9),
    tap('btnBao'),
    wait(1),
    ...clues('money', 'medicine'),
    tap('药'),
    wait(11),
    ...clues('ivy', 'trail'),
    wait(4),
    tap('被排挤'),
  ],
  lose: [...toFirst, tap('男员工')],
} satisfies Solution;
