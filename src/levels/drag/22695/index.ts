import {
  bump,
  effect,
  hide,
  moveBy,
  type PileOptions,
  pause,
  type Step,
  show,
  swap,
} from '../../../common/drag/index.ts';

/** Whoever freezes by the door comes a step nearer. */
const nearer: Step[] = [moveBy('cold', { y: -24 }, 0.4)];

/** The box is empty, and the lion has no tongue, no beard, no tail, no bell and no ball: what in this room looks like them? It has two volunteers, and a third man who is only there for the warmth. */
export default {
  dis: 85,
  around: [4, 5, 10, 11, 12],
  needs: { 2: [1], 3: [1], 4: [1], 5: [1], 10: [8], 11: [5], 13: [9] },
  runs: { 1: nearer, 3: nearer, 5: nearer, 7: nearer, 8: [swap('cold', 'inside')] },
  closing: [
    hide('root0/13'),
    show('hole'),
    show('eats'),
    show('lap'),
    effect('boing'),
    bump('eats'),
    pause(0.3),
    swap('boss', 'counts'),
  ],
} satisfies PileOptions;
