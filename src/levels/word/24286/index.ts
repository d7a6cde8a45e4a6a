import {
  bump,
  effect,
  hearts,
  loop,
  type ReplyDuelOptions,
  type Step,
  say,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** The pot goes on his head, all else on deck; the thirteenth is the captain herself. */
const packed = (step: number): Step =>
  step === 1 ? wear('boy', 'pot', 1) : step < 13 ? show(`cargo${step}`) : bump('ship');

/** There are no sockets on Mars; and the last seat is for the captain herself. */
export default {
  score: hearts(3),
  acts: { 13: { on: 'role', line: 'clickRole' } },
  right: ({ step }) => [packed(step), effect('coin'), say('right')],
  wrong: [say('wrong'), strike('boy', 'plug', 'zap')],
  won: [loop('role', 'cheer'), loop('boy', 'cheer')],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
