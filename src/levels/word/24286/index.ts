import {
  aside,
  bump,
  change,
  effect,
  hearts,
  hide,
  loop,
  moveBy,
  moveTo,
  type ReplyDuelOptions,
  type Step,
  say,
  show,
  spot,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** The pot goes on his head, all else on deck; the thirteenth is the captain herself. */
const packed = (step: number): Step =>
  step === 1 ? wear('boy', 'pot', 1) : step < 13 ? show(`cargo${step}`) : bump('ship');

const CARGO = Array.from({ length: 11 }, (_, i) => `cargo${i + 2}`);
const [aboard, deck] = spot(640, 640);

/** There are no sockets on Mars; and the last seat is for the captain herself. */
export default {
  score: hearts(3),
  before: {
    11: [show('dashboard', 0.2), bump('dashboard')],
    12: [show('stars', 0.2), bump('stars')],
  },
  answering: [hide(['dashboard', 'stars'])],
  looks: { role: '0120301201203', boy: '0102031020131' },
  acts: { 13: { on: 'role', line: 'clickRole' } },
  // With each thing on board the room is a little more of space.
  right: ({ step }) => [packed(step), moveBy('space', { opacity: 18 }, 0.3), effect('coin'), say('right')],
  wrong: [say('wrong'), strike('boy', 'plug', 'zap')],
  won: [
    change('boy', (node) => {
      node.zIndex = 0;
    }),
    moveTo('boy', { x: aboard, y: deck }, 0.4),
    hide('tv'),
    show('flames'),
    effect('engine'),
    aside(moveTo('space', { opacity: 255 }, 0.9)),
    change(['ship', 'flames', 'role', 'boy', ...CARGO], (node) =>
      node.tween().by(0.9, { y: 40 }, { ease: 'quadOut' }).start(),
    ),
    show('mum', 0.2),
    loop('role', 'cheer'),
    loop('boy', 'cheer'),
  ],
  lost: [loop('boy', 'sulk')],
} satisfies ReplyDuelOptions;
