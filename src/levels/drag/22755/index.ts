import { effect, moveBy, type PileOptions, pause, remark, show } from '../../../common/drag/index.ts';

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
  ],
  /** The dragon sees with its head only, and the moon has to be hauled up. */
  needs: { 4: [3], 5: [4], 6: [8], 29: ['rolled'] },
  closing: [effect('applause'), pause(0.4), show('after', 0.6)],
} satisfies PileOptions;
