import {
  cutTo,
  drive,
  effect,
  hide,
  loop,
  moveBy,
  pause,
  play,
  type ReplyDuelOptions,
  show,
  strike,
  swap,
  wear,
} from '../../../common/word/index.ts';

/** Stop after stop she comes along; against the red packet only a dodge to the right helps. */
const both = ['node_mon', 'node_girl'];
const walk = [
  effect('steps'),
  ...both.map((who) => loop(who, 'walk')),
  drive(230, 'road'),
  pause(1.5),
  drive(0, 'road'),
  ...both.map((who) => loop(who, 'idle')),
];

export default {
  score: { kind: 'tug', right: 'progress1', wrong: 'progress2', last: true },
  // What she has been given is in her arms when the question comes.
  looks: { node_mon: '0123456789', node_girl: '0123456789' },
  before: {
    ...Object.fromEntries([1, 2, 3, 4, 5, 9].map((step) => [step, walk])),
    // Those on the bus fall asleep over it.
    6: [swap('bus', 'busLate'), ...walk],
    7: [wear('node_girl', 'pile', 1), ...walk],
    8: [wear('node_girl', 'hen', 1), ...walk],
    10: [...walk, show(['packet', 'move_node'])],
  },
  acts: {
    10: { on: 'move_node', line: 'dodge', way: 100, runs: [hide('move_node'), moveBy('node_girl', { x: 70 }, 0.2)] },
  },
  right: [effect('swoosh'), play('node_mon', 'hit'), loop('node_mon', 'idle')],
  wrong: [strike('node_girl', 'potato')],
  won: [cutTo('dawn')],
  lost: [hide('move_node'), loop('node_girl', 'sulk')],
} satisfies ReplyDuelOptions;
