import {
  bump,
  cutTo,
  effect,
  hearts,
  hide,
  loop,
  type ReplyDuelOptions,
  type Step,
  say,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** Where each thing was before it went into the tin; he keeps on what he wears. */
const LEAVES: Readonly<Record<number, Step>> = {
  1: hide('bell'),
  2: hide('spatula'),
  4: wear('boy', 'remote', 1),
  5: hide('orange'),
  6: wear('boy', 'eraser', 1),
  7: hide('notice'),
  8: hide('umbrella'),
  9: hide('bowl'),
};

/** One thing for each answer goes into the tin. */
export default {
  score: hearts(3, true),
  looks: { boy: '0123416036', girl: '0120302013' },
  acts: {
    7: { on: 'notice', line: 'e7', insists: true },
    10: { on: 'plaster', line: 'e10', insists: true },
  },
  right: ({ step }) => [
    say(`r${step}`),
    effect('drop'),
    ...(LEAVES[step] ? [LEAVES[step]] : []),
    show(`kept${step}`),
    bump(`kept${step}`),
  ],
  wrong: [strike('girl', 'leaf', 'pop')],
  won: [effect('pop'), cutTo('dig')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
