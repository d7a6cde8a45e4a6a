import {
  change,
  cutTo,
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
  wear,
} from '../../../common/word/index.ts';

/** What each bite leaves on her, guest by guest. The sixth has emptied his coconut on the way, and wears the beard; the last one has brought nothing. */
const LEFT = ['steam', 'gap', 'icicle', 'syrup', 'tears', '', 'seeds'];
/** Only the last two can be told from her face. */
const faded = (step: number) => LEFT.slice(0, step).filter(Boolean).slice(0, -2).slice(-1);

/** Guests walk in with what they have brought, she takes a bite, and they leave once it has been praised. */
const arrives = (step: number) => [
  ...(step > 1
    ? [
        hide(`rigion${step - 1}`),
        change(`role${step}`, (node) => {
          node.x += 300;
        }),
        show([`role${step}`, `rigion${step}`]),
        pause(0.2),
        effect('steps'),
        moveBy(`role${step}`, { x: -300 }, 3, 'linear'),
      ]
    : // The first is there already; the picture is seen before she takes a bite.
      [show('rigion1'), pause(1.4)]),
  ...LEFT.slice(step - 1, step).flatMap((mark) =>
    mark ? [effect('eat'), show(`bite${step}`), wear('girl', mark, 1)] : [],
  ),
  // One sees what it tastes like, too.
  wear('girl', 'head', step < 6 ? step : 0),
  ...faded(step).map((mark) => wear('girl', mark, 0)),
];
const leaves = (step: number) =>
  step < 8
    ? [hide(`bite${step}`), together(moveBy(`role${step}`, { x: -100 }, 1, 'linear'), hide(`role${step}`, 1))]
    : [];

/** The last one is asked more than once, and walks in only once. */
const next = (step: number) => [...leaves(step), ...(step === 7 ? arrives(8) : [])];

export default {
  score: hearts(3),
  looks: { girl: '' },
  acts: { 8: { on: 'role8', line: 'e8', insists: true } },
  before: Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((step) => [step, arrives(step)])),
  right: ({ step }) => [
    ...(step < 8 ? [show(`goods${step}`)] : []),
    loop('girl', 'cheer'),
    pause(0.8),
    loop('girl', 'idle'),
    ...next(step),
  ],
  wrong: ({ step, wrongs }) => [
    play(`role${step}`, 'hit'),
    loop(`role${step}`, 'idle'),
    strike('girl', 'bolt', 'thunder'),
    ...(wrongs < 3 ? next(step) : []),
  ],
  won: [cutTo('party')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
