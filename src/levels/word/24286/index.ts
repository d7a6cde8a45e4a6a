import {
  bump,
  cutTo,
  effect,
  hearts,
  hide,
  loop,
  moveBy,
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

/** There are no sockets on Mars, but one at home; after that it takes something else to be right, and the last seat is for the captain herself. */
export default {
  score: hearts(3),
  before: {
    // For once there is a socket: the ship still hangs on the wall.
    8: [show('cord', 0.2), bump('cord')],
    9: [hide('cord')],
    11: [show('dashboard', 0.2), bump('dashboard')],
    12: [show('stars', 0.2), bump('stars')],
  },
  answering: [hide(['dashboard', 'stars'])],
  looks: { role: '0120301201203', boy: '0102031020131' },
  acts: { 13: { on: 'role', line: 'clickRole' } },
  // With each thing on board the room is a little more of space.
  right: ({ step }) => [
    packed(step),
    moveBy('space', { opacity: 18 }, 0.3),
    effect('coin'),
    ...(step < 13 ? [say(`r${step}`)] : []),
  ],
  // What needs no socket has a fault of its own.
  wrong: ({ step, reply }) => [
    ...(step === 8 || (step < 8 && reply !== 'd') ? [say(step < 8 ? 'wrong' : 'wired')] : []),
    strike('boy', 'plug', 'zap'),
  ],
  won: [effect('engine'), cutTo('flight', 0.6)],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
