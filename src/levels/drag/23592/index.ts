import { bump, type StripOptions, show } from '../../../common/drag/index.ts';

/** What the rain has left does not tell who is loved. */
export default {
  refusals: ['no1', 'no2'],
  touchMoveOffset: 0,
  closing: [show('caught', 0.2), bump('caught')],
  AllTime: 0,
  deductTime: 0,
} satisfies StripOptions;
