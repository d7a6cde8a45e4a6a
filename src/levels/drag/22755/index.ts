import {
  aside,
  effect,
  hide,
  moveBy,
  type PileOptions,
  pause,
  remark,
  sequence,
  show,
} from '../../../common/drag/index.ts';

/**
 * Three stones may crouch in each other's places, but there are only two: on the third lies a real one, which has to be pushed away.
 * One of them has not noticed that it is over.
 */
export default {
  deals: 'open',
  rules: [
    {
      on: 'rock',
      do: 'pull',
      follows: true,
      done: 'rolled',
      uses: true,
      runs: [remark('rock'), moveBy('rock', { x: 240, angle: -200 }, 0.7)],
    },
    { on: 'rock', again: true, runs: [remark('lies')] },
    { on: 'nap', again: true, runs: [remark('cat')] },
  ],
  /** The dragon sees with its head only, the moon has to be hauled up, and on the leaves sleeps a cat whom only thunder wakes. */
  needs: { 4: [3], 5: [4], 6: [8], 12: [11], 29: ['rolled'] },
  runs: {
    11: [
      effect('thunder'),
      hide(['cat', 'nap']),
      show('awake'),
      aside(sequence(pause(0.7), moveBy('awake', { x: 160, y: -40 }, 0.3), hide('awake'))),
    ],
  },
  closing: [effect('applause'), pause(0.4), show('after', 0.6)],
} satisfies PileOptions;
