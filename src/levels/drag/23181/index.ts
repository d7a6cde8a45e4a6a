import { bump, cutTo, effect, hide, pause, type StripOptions, show } from '../../../common/drag/index.ts';
import { HEARSAY } from './street.ts';

/** Somebody speaks of the next one, who is nowhere to be known by what he wants. */
const heard = Object.entries(HEARSAY).map(([id, [next]]) => [Number(id), next] as const);

/** 程果 begins; the last one opens the shutters right above him. */
export default {
  initShowNodeList: ['3'],
  // Whoever has seen the trunk may try him at once; he will not have heard of any elephant.
  needs: {
    14: [1, 2, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13],
    ...Object.fromEntries(heard.map(([id, next]) => [next, [id]])),
  },
  runs: Object.fromEntries(
    heard.flatMap(([id, next]) => [
      [id, [show(`said${next}`, 0.2)]],
      [next, [hide(`said${next}`)]],
    ]),
  ),
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [bump('pipe'), effect('creak'), pause(0.5), cutTo('home')],
} satisfies StripOptions;
