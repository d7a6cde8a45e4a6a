import { effect, hide, loop, moveBy, play, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Lamp after lamp she comes along; against the red packet only a dodge to the right helps. */
const walk = [effect('steps'), moveBy('street', { x: -96 }, 1.1, 'linear')];

export default {
  score: { kind: 'tug', right: 'progress1', wrong: 'progress2', last: true },
  before: {
    ...Object.fromEntries([2, 3, 4, 5, 6, 7, 8, 9].map((step) => [step, walk])),
    10: [...walk, show(['packet', 'move_node'])],
  },
  acts: { 10: { on: 'move_node', line: 'dodge', way: 100 } },
  right: [effect('swoosh'), play('node_mon', 'hit'), loop('node_mon', 'idle')],
  wrong: [strike('node_girl', 'potato')],
  won: [hide('move_node'), moveBy('node_girl', { x: 70 }, 0.2), loop('node_mon', 'cheer')],
  lost: [hide('move_node'), loop('node_girl', 'sulk')],
} satisfies ReplyDuelOptions;
