import {
  bump,
  cutTo,
  effect,
  hide,
  land,
  loop,
  moveBy,
  play,
  type ReplyDuelOptions,
  shake,
  show,
} from '../../../common/word/index.ts';

/** His crib changes with what he sells; what he has not sold hops over to her. What parts the two pictures turns out to be her ceiling. */
export default {
  looks: { boy: '00112231344', girl: '01002210101' },
  before: (step) => [
    ...(step > 1 ? [hide(`crib${step - 1}`)] : []),
    show(`crib${step}`, 0.2),
    bump(`crib${step}`),
    ...(step === 11 ? [effect('bubbles'), show(['steam', 'crack'], 0.2), shake('kettle')] : []),
  ],
  acts: { 11: { on: 'broom', line: 'e11', insists: true, runs: [moveBy('broom', { y: 30 }, 0.2), effect('bonk')] } },
  right: ({ rights }) => [
    land(`ware${rights}`),
    effect('phone'),
    bump('shouji'),
    play('boy', 'hit'),
    loop('boy', 'idle'),
  ],
  wrong: [effect('phone'), bump('shouji'), play('girl', 'hit'), loop('girl', 'idle')],
  won: [effect('bubbles'), cutTo('house')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
