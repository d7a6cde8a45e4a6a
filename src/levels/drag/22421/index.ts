import { cutTo, effect, hide, type PileOptions, show } from '../../../common/drag/index.ts';

const groups = { 1: [11, 12], 3: [31, 32], 4: [41, 42], 7: [71, 72], 8: [81, 82], 9: [91, 92] };

/** They come out one by one; whoever has found the other has something to say. */
export default {
  groups,
  runs: Object.fromEntries(
    Object.keys(groups).map((name) => [`place${name}`, [hide(`sign${name}`), show(`heart${name}`, 0.2)]]),
  ),
  closing: [effect('yawn'), cutTo('odd')],
} satisfies PileOptions;
