import { cutTo, effect, type Rule, remark, type TokenOptions } from '../../../common/drag/index.ts';

const ASKS = [4, 9, 12, 3, 1, 8, 2, 6, 5, 11, 7, 10, 13];

export default {
  /** He thinks of what he gave away; for which of the child's things was it? */
  asks: ASKS,
  /** A finger alone redeems nothing. */
  rules: ASKS.flatMap((id): Rule[] =>
    (['tap', 'pull'] as const).map((how) => ({ on: `part_${id}`, do: how, again: true, runs: [remark('pay')] })),
  ),
  closing: [cutTo('trumpet')],
  runs: {
    1: [effect('jasmine')],
    2: [effect('zip')],
    3: [effect('swoosh')],
    4: [effect('engine')],
    5: [effect('write')],
    6: [effect('splash')],
    7: [effect('click')],
    8: [effect('camera')],
    9: [effect('ode')],
    10: [effect('clock')],
    11: [effect('train')],
    12: [effect('jasmine')],
    13: [effect('horn')],
  },
} satisfies TokenOptions;
