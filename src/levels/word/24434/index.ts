import {
  effect,
  hide,
  loop,
  pause,
  type Reaction,
  type ReplyDuelOptions,
  show,
  wear,
} from '../../../common/word/index.ts';

/** What is picked is put on in a cloud of powder. */
export const puttingOn =
  (letter: 'a' | 'b'): Reaction =>
  ({ step }) => [
    effect('cloth'),
    show('smoke'),
    pause(0.15),
    step === 2
      ? wear('nvSk', 'body', letter === 'a' ? 1 : 3)
      : step === 3 && letter === 'a'
        ? wear('nvSk', 'body')
        : wear('nvSk', `${step}${letter}`, 1),
    pause(0.15),
    hide('smoke', 0.3),
  ];

/** He says nothing; his clothes say it all. Only the end tells where they go. */
export default {
  score: { kind: 'all' },
  sides: 'LLRRLL',
  looks: { nvSk: '012013' },
  right: puttingOn('a'),
  wrong: puttingOn('b'),
  won: [effect('magic'), show('lake', 0.4), pause(0.7), effect('splash'), show('haul'), loop('nvSk', 'cheer')],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
