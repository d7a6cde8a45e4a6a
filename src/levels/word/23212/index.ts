import { bump, cutTo, hide, loop, moveBy, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Both lay their things on the desk; the teacher's chalk flies at whoever loses the round. */
export default {
  looks: { boy: '0123456789', girl: '0123456789' },
  before: (step) => [
    ...(step > 1 ? [hide(`pair${step - 1}`)] : []),
    ...(step === 7 ? [show('quiet', 0.2)] : []),
    ...(step === 8 ? [hide('quiet')] : []),
    show(`pair${step}`, 0.2),
    bump(`pair${step}`),
  ],
  // Her name is what the teacher wants to have.
  acts: { 7: { on: 'quiet', line: 'e7', insists: true, runs: [moveBy('quiet', { y: 96 }, 0.2)] } },
  right: [moveBy('worm', { x: 6 }, 0.3), strike('boy', 'chalk', 'pop')],
  wrong: [moveBy('worm', { x: -6 }, 0.3), strike('girl', 'chalk', 'pop')],
  won: [cutTo('still')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
