import { aside, effect, hide, moveTo, type PileOptions, show, together } from '../../../common/drag/index.ts';

const groups = { 1: [11, 12], 3: [31, 32], 4: [41, 42], 7: [71, 72], 8: [81, 82], 9: [91, 92] };

/** They come out one by one; whoever has found the other has something to say. */
export default {
  groups,
  runs: Object.fromEntries(
    Object.keys(groups).map((name) => [`place${name}`, [hide(`sign${name}`), show(`heart${name}`, 0.2)]]),
  ),
  closing: [
    effect('yawn'),
    hide(['root0/11', 'root0/71', 'heart1', 'heart7', 'bare']),
    show(['dressed', 'tear1', 'tear7']),
    aside(together(moveTo('root0/12', { angle: 26 }, 0.5), moveTo('root0/72', { angle: 30 }, 0.5))),
  ],
} satisfies PileOptions;
