import {
  comesOff,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveBy,
  remark,
  wear,
} from '../../../common/find/index.ts';

/** Whoever shows nothing is given a sweet: that no sore tooth can bear. */
const sweetens = (id: number): FindRule[] => [
  { on: 'jar', do: 'drop', onto: `${id}_touchShowNode`, hit: hit.within(id === 8 ? 130 : 84), find: String(id) },
  { on: `${id}_touchShowNode`, again: true, unless: [String(id)], runs: [remark(`${id}?`)] },
];

/** Whoever is seen through holds a cheek, and points at somebody else. */
export default {
  takes: [2, 4],
  rules: [
    { on: 'jar', unless: ['3'], uses: false, find: '3' },
    ...[4, 5, 8].flatMap(sweetens),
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
  },
  // The only sound teeth of the house take over the practice.
  closing: [effect('creak'), cutTo('practice')],
} satisfies FindOptions;
