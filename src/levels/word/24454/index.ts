import { cutTo, effect, loop, moveBy, type ReplyDuelOptions, strike, wear } from '../../../common/word/index.ts';

/** The sister shows each answer, for she cannot speak. With every good one the bride comes down a step, behind his back. */
export default {
  looks: { panguan: '01234567' },
  before: { 2: [wear('panguan', 'whiskers', 1)], 3: [wear('panguan', 'whiskers', 0)] },
  right: [strike('girl', 'candy', 'pop'), moveBy('bride', { y: -26 }, 0.3)],
  wrong: [strike('nan', 'candy', 'pop')],
  won: [effect('door'), cutTo('doors')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
