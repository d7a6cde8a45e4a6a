import { cutTo, effect, hide, type StripOptions } from '../../../common/drag/index.ts';

/** What he borrowed the ladder for, day by day. Each evening one rung of it is gone. */
export const EVENINGS = [13, 12, 11, 10, 9, 8, 7, 6, 5, 14, 3, 2, 1, 15];

/** The first evening is there already: the ladder is whole. At last one sees what the album lies on. */
export default {
  initShowNodeList: ['4'],
  touchMoveOffset: 86,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(EVENINGS.map((id, i) => [id, [effect('saw'), hide(`rung${i + 1}`, 0.2)]])),
  closing: [cutTo('dinner')],
} satisfies StripOptions;
