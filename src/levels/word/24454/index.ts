import {
  cutTo,
  effect,
  hide,
  loop,
  moveBy,
  type ReplyDuelOptions,
  show,
  strike,
  wear,
} from '../../../common/word/index.ts';

/** The sister shows each answer, for she cannot speak; in the end she shows the bride, who has sat on the stairs behind his back all the time. */
export default {
  looks: { panguan: '01234567' },
  before: {
    2: [wear('panguan', 'comb', 1), wear('panguan', 'whiskers', 1)],
    3: [wear('panguan', 'whiskers', 0)],
    7: [show('crunch', 0.3)],
    8: [hide('crunch')],
  },
  acts: { 8: { on: 'bride', line: 'e8', insists: true } },
  right: [strike('girl', 'candy', 'pop'), moveBy('bride', { y: -26 }, 0.3)],
  wrong: [strike('nan', 'candy', 'pop')],
  won: [effect('door'), cutTo('doors')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
