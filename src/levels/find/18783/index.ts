import {
  comesOff,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  lastFinds,
  moveBy,
  remark,
  wear,
} from '../../../common/find/index.ts';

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
const last = {
  1: { shows: 'fishMan' },
  2: { shows: 'dumplings', says: 'lastChews' },
  3: { shows: 'jar' },
  4: { shows: 'rabbit', says: 'lastSweet' },
  5: { shows: 'pillowGirl', says: 'lastSweet' },
  6: { shows: 'biker' },
  7: { shows: 'visor', says: 'lastHelmet' },
  8: { shows: 'mei', says: 'lastSweet' },
  9: { shows: 'rabbit', says: 'lastChews' },
  10: { shows: 'pillowGirl' },
  11: { shows: 'roller', says: 'lastRoller' },
  12: { shows: 'weed', says: 'lastTank' },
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
    1: [wear('fishMan', 'whole', 1)],
    2: [wear('dumplings', 'whole', 1)],
    8: [wear('mei', 'whole', 1)],
    10: [wear('pillowGirl', 'whole', 1)],
    '4+9': [wear('rabbit', 'whole', 1)],
    '5+10': [wear('pillowGirl', 'whole', 2)],
    '6+7': [hide('helmet'), wear('biker', 'whole', 1)],
    ...lastFinds(last),
  },
  // The only sound teeth of the house take over the practice.
  closing: [effect('creak'), cutTo('practice')],
} satisfies FindOptions;
