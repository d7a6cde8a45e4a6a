import {
  breaks,
  bump,
  effect,
  type HiddenCountOptions,
  hide,
  lend,
  type Rule,
  remark,
  type Step,
  say,
  sequence,
  shake,
  show,
  swap,
} from '../../../common/spot/index.ts';

/** What everybody tries, and what is said to it. */
const refused = (on: string, onto: string, line: string): Rule => ({
  on,
  do: 'drop',
  onto,
  again: true,
  runs: [remark(line)],
});
/** Both have spoken: she calls for silence so loudly that her own ceiling gives way. */
const strikes = sequence(lend('hammer', 'bench'), effect('boom'));
const order: Step = sequence(
  strikes,
  shake('hammerPos_ceiling'),
  swap('hammerPos_ceiling', 'ceiling_MT'),
  say('order'),
);
/** A cover that is pushed aside, or simply tapped. */
const uncovers = (on: string, done: string, runs: Step[]): Rule[] => [
  { on, do: 'pull', way: 20, uses: true, unless: [done], done, runs },
  { on, uses: true, unless: [done], done, runs },
];
/** Ants stay as long as one of their two places still has tea. */
const sweet = (on: string, find: string, other: string, ants: string, needs: string[] = []): Rule[] => [
  { on, needs: [...needs, other], find, runs: [hide(ants, 0.4)] },
  { on, needs, find },
];
const speaks = (who: string, line: string, own: string, other: string): Rule[] => [
  { on: who, needs: [other], unless: ['court', 'leak'], done: 'court', runs: [bump(who), say(line), order] },
  {
    on: who,
    needs: [other, 'leak'],
    unless: ['court'],
    done: 'court',
    runs: [bump(who), say(line), strikes, say('calm')],
  },
  { on: who, unless: [own], done: own, runs: [bump(who), say(line)] },
];

/** The judge has a word for each of her thirty thousand cups. The ants, who carry pearls, tell where they are. */
export default {
  finds: {
    1: { count: 99, flies: 'phoneBig' },
    2: { count: 999 },
    3: { count: 1600 },
    4: { count: 4800 },
    5: { count: 3000 },
    6: { count: 200, flies: 'dirtyWater' },
    7: { count: 1800 },
    8: { count: 6666 },
    9: { count: 3948 },
    10: { count: 6888 },
  },
  rules: [
    { on: 'phoneBox', again: true, unless: ['1'], runs: [show('phoneBig')] },
    { on: 'phoneInterface', find: '1' },
    { on: 'phoneBig', again: true, runs: [hide('phoneBig')] },
    // Her hand signs for it by itself.
    { on: 'express', do: 'drop', onto: 'judge', find: '2', uses: true, runs: [effect('write')] },
    { on: 'express', find: '2', uses: true, runs: [effect('write')] },
    ...['xuKe', 'nuo'].map((on) => refused('express', on, 'notOurs')),
    ...speaks('xuKe', 'hers', 'her', 'him'),
    ...speaks('nuo', 'his', 'him', 'her'),
    { on: 'aquariumBox', uses: true, runs: [effect('bubbles'), swap('aquariumBox', 'dirtyWater')] },
    { on: 'dirtyWater', find: '6', runs: [effect('drink')] },
    { on: 'straw', do: 'drop', onto: 'dirtyWater', find: '6', runs: [effect('drink')] },
    refused('straw', 'aquariumBox', 'shut'),
    refused('straw', 'judge', 'tempted'),
    ...['mtBox', 'mtMask', 'hammerPos'].map((on) => refused('straw', on, 'yuck')),
    refused('straw', 'aircondition', 'hot'),
    ...['curtain', 'hammerPos_ground', 'express'].map((on) => refused('straw', on, 'near')),
    // Whatever has tea in it trembles when the straw goes by; the dry crack doesn't.
    ...['bed', 'aircondition', 'curtain', 'mtBox', 'hammerPos', 'hammerPos_ground', 'express'].map(
      (onto): Rule => ({ on: 'straw', do: 'over', onto, again: true, runs: [shake(onto)] }),
    ),
    refused('straw', 'dryCrack', 'dead'),
    { on: 'straw', again: true, runs: [remark('straw')] },
    ...uncovers('curtain', 'curtain', [effect('cloth'), hide('curtain', 0.2)]),
    { on: 'aircondition', again: true, unless: ['court'], runs: [shake('aircondition'), remark('hoarse')] },
    ...uncovers('aircondition', 'heater', [swap('aircondition', 'airconditionCoverBox')]),
    ...sweet('airconditionCoverBox', '5', '9', 'antsHeater'),
    // A knock does not open the bed: it is pushed to the right, or what sleeps under it wakes for a straw.
    ...['bed', 'blanket'].flatMap((on): Rule[] => [
      { on, do: 'right', way: 20, unless: ['bed'], done: 'bed', runs: [effect('creak'), hide('bed', 0.2)] },
      { on, do: 'pull', way: 20, unless: ['bed'], again: true, runs: [shake('bed'), remark('solid')] },
      { on, unless: ['bed'], again: true, runs: [shake('bed'), remark('solid')] },
      {
        on: 'straw',
        do: 'drop',
        onto: on,
        unless: ['bed'],
        done: 'bed',
        runs: [effect('drink'), shake('bed'), hide('bed', 0.2), remark('awake')],
      },
    ]),
    ...sweet('slideBed', '9', '5', 'antsHeater', ['bed']),
    // These ants carry something else.
    {
      on: 'drawers',
      uses: true,
      runs: [effect('creak'), hide('antsDrawers', 0.3), show('sweets'), bump('sweets'), remark('drawers')],
    },
    { on: 'hammer', unless: ['court'], again: true, runs: [remark('closed')] },
    { on: 'hammer', do: 'drop', onto: 'dryCrack', again: true, runs: [lend('hammer', 'dryCrack'), remark('dry')] },
    breaks('hammer', 'hammerPos', 'sxMask'),
    { ...breaks('hammer', 'hammerPos_ceiling', 'ceiling_MT'), done: 'leak' },
    breaks('hammer', 'hammerPos_wall', 'wall_MT2', ['curtain']),
    breaks('hammer', 'hammerPos_ground', 'ground_MT'),
    ...['aquariumBox', 'dirtyWater'].map((on) => refused('hammer', on, 'fragile')),
    refused('hammer', 'judge', 'contempt'),
    ...sweet('sxMask', '4', '3', 'antsTank'),
    { on: 'mtBox', uses: true, runs: [swap('mtBox', 'mtMask')] },
    ...sweet('mtMask', '3', '4', 'antsTank'),
    { on: 'wall_MT2', find: '7', runs: [hide('antsCurtain', 0.4)] },
    { on: 'ceiling_MT', find: '10' },
    { on: 'ground_MT', find: '8' },
  ],
} satisfies HiddenCountOptions;
