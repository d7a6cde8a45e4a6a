import { effect, hide, loop, moveBy, play, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Lamp after lamp she comes along; against the red packet only a dodge to the right helps. */
const both = ['node_mon', 'node_girl'];
const walk = [
  effect('steps'),
  ...both.map((who) => loop(who, 'walk')),
  moveBy('street', { x: -88 }, 1.5, 'linear'),
  ...both.map((who) => loop(who, 'idle')),
];

export default {
  score: { kind: 'tug', right: 'progress1', wrong: 'progress2', last: true },
  before: {
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9].map((step) => [step, walk])),
    10: [...walk, show(['packet', 'move_node'])],
  },
  acts: {
    10: { on: 'move_node', line: 'dodge', way: 100, runs: [hide('move_node'), moveBy('node_girl', { x: 70 }, 0.2)] },
  },
  right: [effect('swoosh'), play('node_mon', 'hit'), loop('node_mon', 'idle')],
  wrong: [strike('node_girl', 'potato')],
  won: [loop('node_mon', 'cheer')],
  lost: [hide('move_node'), loop('node_girl', 'sulk')],
} satisfies ReplyDuelOptions;
