import { cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

/** The leader sits already; he may not go out after six. */
export default {
  initShowNodeList: ['131'],
  runs: {
    1: [effect('swoosh')],
    3: [effect('fire')],
    4: [effect('punch')],
    5: [effect('sweep')],
    8: [effect('zap')],
    10: [effect('phone')],
    11: [effect('horn')],
    12: [effect('snore')],
    14: [effect('camera')],
    15: [effect('wind')],
    18: [effect('write')],
    20: [effect('clock')],
    21: [effect('splash')],
    22: [effect('steps')],
    24: [effect('engine')],
  },
  // The vice-leader has a question, and the leader gets smaller.
  closing: [effect('steps'), cutTo('dinner')],
  grows: true,
  deductTime: 0,
} satisfies StripOptions;
