import {
  bump,
  cutTo,
  effect,
  hearts,
  loop,
  type ReplyDuelOptions,
  say,
  show,
  strike,
} from '../../../common/word/index.ts';

/** One thing for each answer goes into the tin. */
export default {
  score: hearts(3),
  looks: { boy: '0123416036', girl: '0120302013' },
  right: ({ step }) => [say('right'), effect('drop'), show(`kept${step}`), bump(`kept${step}`)],
  wrong: [strike('girl', 'leaf', 'pop')],
  won: [effect('pop'), cutTo('dig')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
