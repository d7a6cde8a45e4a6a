import { cutTo, effect, type FollowOptions } from '../../../common/drag/index.ts';

/** What is heard when somebody comes, if not a gasp. */
const CRIES: Readonly<Record<number, string>> = {
  1: 'scream',
  2: 'ghost',
  4: 'burp',
  6: 'ghost',
  7: 'snore',
  11: 'sweep',
  15: 'eat',
  19: 'ghost',
  20: 'wind',
  22: 'eat',
  25: 'ghost',
};

/**
 * Who is frightened by whom, and comes out by themselves. On the upper floors guests scream, and ghosts come; on the
 * lower ones it is the other way round.
 */
export const FRIGHTENED: Readonly<Record<string, readonly number[]>> = {
  2: [1],
  4: [3],
  6: [5],
  9: [7],
  11: [10],
  13: [12],
  16: [15],
  18: [17],
  20: [19],
  22: [21],
  24: [23],
  26: [25],
};

/** 白帕 stands before the mirror already. */
export default {
  after: FRIGHTENED,
  pace: 0.7,
  initShowNodeList: ['8'],
  grows: true,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 26 }, (_, i) => [i + 1, [effect(CRIES[i + 1] ?? 'gasp')]])),
  closing: [effect('fire'), cutTo('kitchen')],
} satisfies FollowOptions;
