import { bump, type StripOptions, show } from '../../../common/drag/index.ts';

/** What the rain has left does not tell who is loved. */
export default {
  touchMoveOffset: 0,
  closing: [show('caught', 0.2), bump('caught')],
  deductTime: 0,
} satisfies StripOptions;
