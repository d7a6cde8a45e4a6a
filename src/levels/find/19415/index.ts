import {
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  glance,
  hide,
  moveTo,
  remark,
  type Step,
} from '../../../common/find/index.ts';

/** Three of the band stay behind the furniture, which can be put anywhere: a heap of books, a ladder and a globe. */
const behind = (on: string, id: number, ...then: Step[]): FindRule[] => [
  { on, do: 'drop', rests: true, bares: id, done: `${on}Aside`, runs: [effect('creak'), ...then] },
  { on, do: 'drop', rests: true, again: true },
  { on, again: true, unless: [`${on}Aside`], runs: [remark(on)] },
];

/** What passes for furniture gives itself away when it is used as such; to a mere tap it has an excuse. */
const disguised = (id: number, as: FindRule): FindRule[] => [
  { ...as, find: String(id) },
  { on: `${id}_touchShowNode`, again: true, unless: [String(id)], runs: [remark(`is${id}`)] },
];

export default {
  // She has one note, the last.
  needs: {
    // Nobody comes in too early: cymbals after the accordion, the trumpet on the drum, and nobody is heard after the suona.
    4: ['3'],
    9: ['5'],
    12: ['2', '4', '5', '9'],
    10: ['1', '2', '3', '4', '5', '6', '7', '8', '9', '11', '12'],
  },
  rules: [
    ...disguised(1, { on: '1_touchShowNode', do: 'up', way: 60, runs: [effect('rise')] }),
    ...disguised(6, { on: '6_touchShowNode', do: 'pull', way: 60, runs: [effect('twinkle')] }),
    ...disguised(7, { on: '7_touchShowNode', do: 'pull', way: 60, runs: [effect('sweep')] }),
    ...disguised(8, {
      on: 'cup',
      do: 'drop',
      onto: '8_touchShowNode',
      uses: true,
      runs: [hide('cup'), effect('pour'), effect('bonk')],
    }),
    { on: 'cup', again: true, runs: [remark('cup')] },
    ...behind('shudui', 3),
    // Away from its shelf it falls over, and hides nobody else.
    ...behind('tizi', 10, moveTo('tizi', { x: -130, y: -360, angle: -86 }, 0.4), effect('bonk')),
    ...behind('diqiu', 11),
  ],
  opening: [glance],
  closing: [effect('tada'), cutTo('hall')],
} satisfies FindOptions;
