import { cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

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

/** 白帕 stands before the mirror already. */
export default {
  initShowNodeList: ['8'],
  grows: true,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 26 }, (_, i) => [i + 1, [effect(CRIES[i + 1] ?? 'gasp')]])),
  closing: [effect('fire'), cutTo('kitchen')],
} satisfies StripOptions;
