import {
  cutTo,
  effect,
  hide,
  loop,
  pause,
  type ReplyDuelOptions,
  type Step,
  show,
  wear,
} from '../../../common/word/index.ts';

/** What is picked is put on in a cloud of powder; whoever copies her has it on a moment later. */
export const puttingOn =
  (letter: 'a' | 'b', copying: readonly string[] = []) =>
  ({ step }: { step: number }): readonly Step[] => {
    const isBody = step === 2 || (step === 3 && letter === 'a');
    const dress = (who: string) =>
      isBody ? wear(who, 'body', step === 3 ? undefined : letter === 'a' ? 1 : 3) : wear(who, `${step}${letter}`, 1);
    return [
      effect('cloth'),
      show('smoke'),
      pause(0.15),
      dress('nvSk'),
      pause(0.15),
      hide('smoke', 0.3),
      ...copying.flatMap((who) => [dress(who), pause(0.06)]),
    ];
  };

/** He says nothing; his clothes say it all. Only the end tells where they go. */
export default {
  score: { kind: 'all' },
  sides: 'LLRRLL',
  looks: { nvSk: '012013' },
  right: puttingOn('a'),
  wrong: puttingOn('b'),
  won: [effect('magic'), cutTo('sunrise'), effect('splash')],
  lost: [loop('nvSk', 'sulk')],
} satisfies ReplyDuelOptions;
