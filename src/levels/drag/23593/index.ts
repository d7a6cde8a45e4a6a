import { effect, pause, type StripOptions, show } from '../../../common/drag/index.ts';

/** A recipe without a single number. */
export default {
  touchMoveOffset: 0,
  closing: [pause(0.6), show('everybody', 0.2), effect('crowd')],
  AllTime: 0,
  deductTime: 0,
} satisfies StripOptions;
