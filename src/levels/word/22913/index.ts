import {
  bump,
  cutTo,
  effect,
  hide,
  loop,
  moveTo,
  type ReplyDuelOptions,
  show,
  spot,
  strike,
  swap,
  wear,
} from '../../../common/word/index.ts';

/** What lies there from the start, and what becomes of it. */
const BEFORE: Readonly<Record<number, string>> = { 2: 'book', 8: 'sheet' };
/** Rounds in which his hair becomes a better home. */
const NESTS = [2, 3, 5, 8];

const LAP = spot(476, 664);

/** Each question finds one more proof, and none of them goes away. */
const found = (step: number) => {
  const nest = NESTS.indexOf(step) + 1;
  const grows = nest ? [swap(`nest${nest}`, `nest${nest + 1}`), bump(`nest${nest + 1}`), effect('bird')] : [];
  if (step === 1) return [bump('oldMan')];
  if (step === 3) return grows;
  if (step === 7) return [hide('broom'), wear('boy', 'whole', 1), bump('boy')];
  if (step === 9) return [wear('oldMan', 'whole', 2), bump('oldMan')];
  const before = BEFORE[step];
  return [
    ...grows,
    ...(before ? [hide(before)] : []),
    ...(step === 6 ? [show('sock')] : []),
    show(`proof${step}`, 0.2),
    bump(`proof${step}`),
  ];
};

export default {
  talkSpeed: 10 / 1.5,
  looks: { oldMan: '', boy: '', girl: '012012012' },
  // What is on her is better taken off, and what lies before her turned over, than explained; whoever is nearly asleep
  // needs something warm.
  acts: {
    5: { on: 'proof5', line: 'e5', insists: true, runs: [effect('cloth'), hide('proof5')] },
    8: {
      on: 'proof8',
      line: 'e8',
      insists: true,
      runs: [effect('cloth'), hide('proof8'), show('sheet'), bump('sheet')],
    },
    9: {
      on: 'cat',
      line: 'e9',
      insists: true,
      runs: [moveTo('cat', { x: LAP[0], y: LAP[1] }, 0.4, 'backOut'), effect('cat'), wear('oldMan', 'whole', 2)],
    },
  },
  before: found,
  right: ({ step }) => (step < 9 ? [strike('oldMan', 'ruler', 'slap')] : [effect('snore')]),
  wrong: [strike('girl', 'ruler', 'slap')],
  won: [cutTo('sleeping'), effect('snore')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;
