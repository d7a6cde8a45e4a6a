import { cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

/** Both barbers stand in their doors; whoever comes back is finished at once. */
export default {
  initShowNodeList: ['1', '2'],
  touchMoveOffset: 0,
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 3, [effect('cut')]])),
  closing: [effect('cut'), cutTo('street')],
  deductTime: 0,
} satisfies StripOptions;
