import { bump, hide, loop, pause, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Each round won takes something off the price. */
export default {
  opening: [pause(1)],
  before: { 4: [show('magnet', 0.2)], 5: [hide('magnet')] },
  right: ({ rights }) => [show(`price${rights}`), bump(`price${rights}`), strike('boy', 'abacus', 'coin')],
  wrong: [strike('girl', 'abacus', 'coin')],
  won: [loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
