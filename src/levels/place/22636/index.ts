import { along, cutTo, effect, finishes, type PagedOptions, pause, show } from '../../../common/place/index.ts';

/** What passes for the tools of a trade, and what he puts on by himself once he has them: until then no card moves. */
const TRADES: readonly (readonly [found: readonly number[], rest: readonly number[]])[] = [
  [
    [11, 12],
    [10, 9],
  ],
  [
    [19, 22],
    [20, 21],
  ],
  [
    [31, 33],
    [30, 32, 34],
  ],
  [
    [43, 47],
    [44, 45, 46, 48],
  ],
  [
    [59, 61, 62],
    [58, 60, 63],
  ],
  [
    [72, 73],
    [70, 71],
  ],
];

/** One man, six trades, one minute. What the station lacks is found at home. */
export default {
  needs: { 34: ['31'] },
  does: Object.fromEntries(
    TRADES.map(([found, rest]) => [found.join('+'), along({ page: [rest, rest] })[`${rest[0]}`] ?? []]),
  ),
  ends: {
    ...finishes(['sting', 'bustle', 'creak', 'eat', 'tada', 'cry']),
    '1-1': [effect('steps'), show('counted', 0.2), pause(0.3)],
  },
  closing: [effect('train'), cutTo('meet')],
} satisfies PagedOptions;
