import { effect, hide, type PileOptions, show } from '../../../common/drag/index.ts';

/** The machine gives them back one by one; whoever has found the other has something to say. */
export default {
  groups: { 1: [11, 12], 3: [31, 32], 4: [41, 42], 7: [71, 72], 8: [81, 82], 9: [91, 92] },
  closing: [effect('yawn'), show('hand', 0.4), hide(['root0/11', 'root0/71'])],
} satisfies PileOptions;
