import type { StripOptions } from '../../../common/drag/index.ts';

/** At home the one who washes up comes first. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['10'],
  touchMoveOffset: 0,
  AllTime: 0,
} satisfies StripOptions;
