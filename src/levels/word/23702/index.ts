import {
  bump,
  effect,
  hide,
  land,
  loop,
  moveBy,
  type ReplyDuelOptions,
  show,
  strike,
} from '../../../common/word/index.ts';

/** What stands on either side is seen before he speaks: only what both have is safe. In the end he lays the telephones
 * mouth to ear and goes for a walk. */
export default {
  looks: { nan: '01201203', nv1: '02120231', nv2: '10231121' },
  before: (step) => [
    ...(step > 1 ? [hide([`left${step - 1}`, `right${step - 1}`])] : []),
    show([`left${step}`, `right${step}`], 0.2),
    bump(`left${step}`),
    bump(`right${step}`),
  ],
  right: [effect('heart'), bump('nv1'), bump('nv2')],
  wrong: ({ wrongs }) => [strike('nan', 'shouji', 'phone'), land(`missed${wrongs}`, 'phone')],
  won: [
    hide(['left8', 'right8']),
    moveBy('nan', { y: -20, scale: -0.2 }, 0.4),
    hide('nan', 0.4),
    show('call', 0.2),
    effect('heart'),
    loop('nv1', 'cheer'),
    loop('nv2', 'cheer'),
  ],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;
