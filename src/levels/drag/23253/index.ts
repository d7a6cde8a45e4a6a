import type { StripOptions } from '../../../common/drag/index.ts';

/** Bride and groom wait for somebody to catch it. */
export default {
  initShowNodeList: ['19', '29'],
  touchMoveOffset: 200,
  AllTime: 0,
  deductTime: 0,
} satisfies StripOptions;
