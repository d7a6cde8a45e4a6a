import {
  cutTo,
  effect,
  loop,
  moveBy,
  pause,
  type ReplyDuelOptions,
  strike,
  together,
} from '../../../common/word/index.ts';

/** He cannot let a mistake stand: with each one the zip opens by a tooth. */
export default {
  opening: [pause(1)],
  looks: { boy: '01230143', ma: '01010123', girl: '01201021' },
  right: ({ step }) => [
    effect('click'),
    together(moveBy('upper', { y: 17 }, 0.25), moveBy('lower', { y: -14 }, 0.25)),
    ...(step < 8 ? [strike('boy', 'chalk', 'pop')] : []),
  ],
  wrong: [strike('girl', 'excuse', 'pop')],
  won: [cutTo('marks')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
