import { effect, pause, type StripOptions, show } from '../../../common/drag/index.ts';

/** 白帕 stands before the mirror already. */
export default {
  initShowNodeList: ['8'],
  AllTime: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [pause(1.1), effect('fire'), show('light', 0.4)],
} satisfies StripOptions;
