import { type Solution, wait } from '../../../common/contract.ts';
import { pull } from '../../../common/level/moves.ts';

/** By list, page for page. */
const PAGES = [
  [
    [12, 14],
    [13, 15],
  ],
  [
    [92, 27],
    [25, 28],
  ],
  [
    [38, 40, 42],
    [39, 41],
  ],
  [
    [45, 48],
    [46, 50],
  ],
  [
    [61, 63],
    [62, 65],
  ],
  [
    [68, 71],
    [69, 72, 73],
  ],
  [
    [84, 86],
    [85, 90],
  ],
];

export default {
  win: PAGES.flatMap((lists, page) => [
    ...lists.flatMap((ids, i) => ids.map((id) => pull(String(id), `page${page}`, `list${i + 1}`, [0, -60]))),
    wait(8),
  ]),
} satisfies Solution;
