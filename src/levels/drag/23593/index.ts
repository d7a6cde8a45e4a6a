import { effect, type StripOptions, show } from '../../../common/drag/index.ts';

/** A recipe without a single number. */
export default {
  runs: {
    3: [effect('pick')],
    6: [effect('cat')],
    7: [effect('wind')],
    8: [effect('knock')],
    9: [effect('till')],
    10: [effect('eat')],
    11: [effect('gasp')],
  },
  touchMoveOffset: 0,
  closing: [show('everybody', 0.2), effect('crowd')],
  deductTime: 0,
} satisfies StripOptions;
