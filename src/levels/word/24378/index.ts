import {
  cutTo,
  effect,
  hide,
  land,
  loop,
  pause,
  type ReplyDuelOptions,
  strike,
  swap,
  wear,
} from '../../../common/word/index.ts';

/** The magistrate's block comes down on the desk, the egg opens from question to question, and decides in the end. */
export default {
  opening: [pause(1)],
  looks: { guan: '00102233' },
  before: {
    3: [swap('egg', 'egg2'), effect('crack')],
    5: [swap('egg2', 'egg3'), effect('crack')],
    8: [swap('egg3', 'egg4'), effect('crack')],
  },
  right: ({ rights }) => [land(`goose${rights}`, 'duck'), strike('nan', 'block', 'slap', 'desk')],
  wrong: ({ wrongs }) => [strike('nv', 'block', 'slap', 'desk'), land(`block${wrongs}`, 'bonk')],
  won: [cutTo('court'), effect('chicken')],
  lost: [hide('egg4'), wear('guan', 'whole', 4), loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;
