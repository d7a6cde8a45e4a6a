import { cutTo, effect, type FollowOptions } from '../../../common/drag/index.ts';

const HEROES = Array.from({ length: 25 }, (_, i) => i + 1);
const tableOf = (hero: number) => Math.ceil(hero / 5);

/** The leader sits already; he may not go out after six. */
export default {
  // Who has three friends at a table knows where to sit: one need not know them all.
  after: Object.fromEntries(
    HEROES.map((one) => [one, HEROES.filter((other) => other !== one && tableOf(other) === tableOf(one))]),
  ),
  count: 3,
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
} satisfies FollowOptions;
