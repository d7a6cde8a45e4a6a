import {
  change,
  effect,
  hearts,
  hide,
  loop,
  moveBy,
  pause,
  play,
  type ReplyDuelOptions,
  show,
  strike,
  together,
} from '../../../common/word/index.ts';

/** What she has eaten still shows when the next one comes. Guests walk in with what they have brought, and leave once it has been praised. */
const arrives = (step: number) => [
  ...(step > 1 ? [hide(`rigion${step - 1}`)] : []),
  change(`role${step}`, (node) => {
    node.x += 300;
  }),
  show([`role${step}`, `rigion${step}`]),
  // The picture is seen first.
  pause(step > 1 ? 0.2 : 1),
  effect('steps'),
  moveBy(`role${step}`, { x: -300 }, 3, 'linear'),
];
const leaves = (step: number) =>
  step < 8 ? [together(moveBy(`role${step}`, { x: -100 }, 1, 'linear'), hide(`role${step}`, 1))] : [];

export default {
  score: hearts(3),
  looks: { girl: '01232400' },
  before: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((step) => [step, arrives(step)])),
  right: ({ step }) => [
    effect('eat'),
    show(`goods${step}`),
    loop('girl', 'cheer'),
    pause(0.8),
    loop('girl', 'idle'),
    ...leaves(step),
  ],
  wrong: ({ step, wrongs }) => [
    play(`role${step}`, 'hit'),
    loop(`role${step}`, 'idle'),
    strike('girl', 'bolt', 'thunder'),
    ...(wrongs < 3 ? leaves(step) : []),
  ],
  won: [loop('girl', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
