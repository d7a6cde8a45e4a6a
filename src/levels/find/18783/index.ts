import {
  aside,
  bump,
  change,
  comesOff,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveBy,
  naming,
  pause,
  remark,
  type Step,
  sequence,
  wear,
} from '../../../common/find/index.ts';
import { look } from '../../../common/hands/look.ts';

/** Whoever shows nothing is given a sweet, wherever one can be fed: that no sore tooth can bear. */
const sweetens = (id: number, who: string): FindRule[] => [
  { on: 'jar', do: 'drop', onto: `${id}_touchShowNode`, hit: id === 8 ? hit.finger : hit.within(84), find: String(id) },
  { on: 'jar', do: 'drop', onto: who, hit: hit.finger, unless: [String(id)], find: String(id) },
  ...boasts(`${id}_touchShowNode`, id),
  ...boasts(who, id),
];
/** All of somebody talks, not only what gives them away. */
const boasts = (on: string, id: number): FindRule[] => [
  { on, again: true, unless: [String(id)], runs: [remark(`${id}?`)] },
];

/** The last one: who shows then, and what the boy says of them. */
const LAST: readonly (readonly [who: string, line?: string])[] = [
  ['fishMan'],
  ['dumplings', 'lastChews'],
  ['jar'],
  ['rabbit', 'lastSweet'],
  ['pillowGirl', 'lastSweet'],
  ['biker'],
  ['visor', 'lastHelmet'],
  ['mei', 'lastSweet'],
  ['rabbit', 'lastChews'],
  ['pillowGirl'],
  ['roller', 'lastRoller'],
  ['weed', 'lastTank'],
];
const FINDS = LAST.map((_, i) => i + 1);
/** Kept on him, who is there from the first find to the last. */
const noted = (id: number): Step =>
  change('kid', ({ data }) => {
    data[`found${id}`] = true;
  });
const unlessFound = (id: number, step: Step): Step =>
  naming(step.mentions ?? [], (performer, scope, next) => {
    if (performer.find('kid')?.data[`found${id}`]) next();
    else step(performer, scope, next);
  });
/** After a while the picture goes there by itself. */
const lastOnes = Object.fromEntries(
  LAST.map(([who, line], i) => {
    const id = i + 1;
    const steps = [
      pause(3),
      ...(line ? [unlessFound(id, remark(line))] : []),
      pause(9),
      unlessFound(id, sequence(look(who), bump(who))),
    ];
    return [FINDS.filter((one) => one !== id).join('+'), [aside(...steps)]];
  }),
);

const shows: Readonly<Record<number, readonly Step[]>> = {
  1: [wear('fishMan', 'whole', 1)],
  2: [wear('dumplings', 'whole', 1)],
  8: [wear('mei', 'whole', 1)],
  10: [wear('pillowGirl', 'whole', 1)],
};

/** Whoever is seen through holds a cheek, and points at somebody else. */
export default {
  takes: [2, 4],
  rules: [
    { on: 'jar', unless: ['3'], uses: false, find: '3' },
    ...sweetens(4, 'rabbit'),
    ...sweetens(5, 'pillowGirl'),
    ...sweetens(8, 'mei'),
    ...boasts('dumplings', 2),
    { on: 'helmet', again: true, unless: ['7'], runs: [remark('helmet')] },
    // Whoever cannot bite has it shown by what is meant to be bitten.
    { on: '2_touchShowNode', do: 'pull', way: 40, find: '2', runs: [effect('pop')] },
    { on: '2_touchShowNode', again: true, unless: ['2'], runs: [remark('2?')] },
    { on: '9_touchShowNode', do: 'pull', way: 30, find: '9', runs: [effect('crack')] },
    { on: '9_touchShowNode', again: true, unless: ['9'], runs: [remark('9?')] },
    ...Object.entries({ visor: '7', weed: '12' }).flatMap(([cover, find]): FindRule[] => [
      comesOff(cover, { find }),
      { ...comesOff(cover, { find }), do: 'tap' },
    ]),
    { on: 'roller', again: true, unless: ['11'], runs: [remark('roller')] },
    { on: 'roller', do: 'left', uses: true, find: '11', runs: [effect('creak'), moveBy('roller', { x: -70 }, 0.4)] },
  ],
  does: {
    ...Object.fromEntries(FINDS.map((id) => [id, [noted(id), ...(shows[id] ?? [])]])),
    '4+9': [wear('rabbit', 'whole', 1)],
    '5+10': [wear('pillowGirl', 'whole', 2)],
    '6+7': [hide('helmet'), wear('biker', 'whole', 1)],
    ...lastOnes,
  },
  // The only sound teeth of the house take over the practice.
  closing: [effect('creak'), cutTo('practice')],
} satisfies FindOptions;
