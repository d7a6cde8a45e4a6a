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
/** A judge has her gavel to herself until there is something to judge. */
const idle = (cover: string): Rule => ({ ...refused('hammer', cover, 'closed'), unless: ['court'] });
/** Both have spoken: she calls for silence so loudly that her own ceiling gives way. */
const order: Step = sequence(
  lend('hammer', 'bench'),
  effect('boom'),
  shake('hammerPos_ceiling'),
  swap('hammerPos_ceiling', 'ceiling_MT'),
  say('order'),
);
/** A cover that is pushed aside, or simply tapped. */
const uncovers = (on: string, done: string, runs: Step[]): Rule[] => [
  { on, do: 'pull', way: 20, uses: true, unless: [done], done, runs },
  { on, uses: true, unless: [done], done, runs },
];
const speaks = (who: string, line: string, own: string, other: string): Rule[] => [
  { on: who, needs: [other], unless: ['court'], done: 'court', runs: [bump(who), say(line), order] },
  { on: who, unless: [own], done: own, runs: [bump(who), say(line)] },
];

/** The judge hides thirty thousand cups, and brings the first of them down herself. What one can't see in murky water one tastes. */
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
    // Nobody knows whose it is, until somebody has to sign.
    { on: 'express', do: 'drop', onto: 'judge', find: '2', uses: true, runs: [effect('write')] },
    { on: 'express', again: true, unless: ['2'], runs: [remark('whose')] },
    ...['xuKe', 'nuo'].map((on) => refused('express', on, 'notOurs')),
    ...speaks('xuKe', 'hers', 'her', 'him'),
    ...speaks('nuo', 'his', 'him', 'her'),
    { on: 'aquariumBox', uses: true, runs: [effect('bubbles'), swap('aquariumBox', 'dirtyWater')] },
    { on: 'dirtyWater', again: true, unless: ['6'], runs: [remark('murky')] },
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
    { on: 'airconditionCoverBox', find: '5' },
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
    { on: 'slideBed', needs: ['bed'], find: '9' },
    ...['hammerPos', 'hammerPos_wall', 'hammerPos_ceiling', 'hammerPos_ground', 'dryCrack'].map(idle),
    { on: 'hammer', unless: ['court'], again: true, runs: [remark('closed')] },
    { on: 'hammer', do: 'drop', onto: 'dryCrack', again: true, runs: [lend('hammer', 'dryCrack'), remark('dry')] },
    breaks('hammer', 'hammerPos', 'sxMask'),
    breaks('hammer', 'hammerPos_wall', 'wall_MT2', ['curtain']),
    breaks('hammer', 'hammerPos_ground', 'ground_MT'),
    ...['aquariumBox', 'dirtyWater'].map((on) => refused('hammer', on, 'fragile')),
    refused('hammer', 'judge', 'contempt'),
    { on: 'sxMask', find: '4', runs: [shake('mtBox')] },
    // The tank presses on the lid until it is empty.
    { on: 'mtBox', unless: ['4'], again: true, runs: [shake('mtBox'), remark('stuck')] },
    { on: 'mtBox', needs: ['4'], uses: true, runs: [swap('mtBox', 'mtMask')] },
    { on: 'mtMask', find: '3' },
    { on: 'wall_MT2', find: '7' },
    { on: 'ceiling_MT', find: '10' },
    { on: 'ground_MT', find: '8' },
  ],
} satisfies HiddenCountOptions;
