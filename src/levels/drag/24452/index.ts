import {
  bump,
  cutTo,
  effect,
  hide,
  pause,
  type Rule,
  remark,
  type Step,
  say,
  show,
  swap,
  type TokenOptions,
} from '../../../common/drag/index.ts';

/** Scrap goes over the scales onto the cart; what it brings is spent on the same things, made into something. */
const sold = (id: number, ...steps: Step[]): Rule => ({
  on: `m_${id}`,
  do: 'drop',
  onto: 'pre',
  uses: true,
  done: `m_${id}`,
  runs: [hide(`m_${id}`), bump('pre'), effect('coin'), ...steps, remark(`s${id}`)],
});
const ALL = [1, 2, 3, 4, 5, 6, 7, 8];
const TOKENS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((i) => `token${i}`);

const LOADS = [1, 2, 3, 4, 5, 6, 7].map((i) => `load${i}`);

export default {
  /** Now that they are sold he misses them: each is bought back, for another use. */
  wants: {
    9: 'paper',
    10: 'card',
    11: 'glass',
    12: 'wool',
    13: 'brolly',
    14: 'pan',
    15: 'tyre',
    16: 'card',
    17: 'paper',
    18: 'yam',
  },
  needs: { 18: [9, 10, 11, 12, 13, 14, 15, 16, 17] },
  runs: {
    9: [effect('rip')],
    10: [effect('toggle')],
    11: [effect('splash')],
    12: [effect('cloth')],
    13: [effect('boing')],
    14: [effect('till')],
    15: [effect('steps')],
    16: [effect('cat')],
    17: [effect('page')],
    18: [effect('rise'), swap('offering', 'glad')],
  },
  opening: [hide(TOKENS), pause(0.3), say('hello')],
  rules: [
    ...[1, 2, 3, 4, 5, 6, 7].map((id) => sold(id, show(`load${id}`))),
    // Nobody wants the sweet potato.
    sold(8, swap('ye', 'hugging')),
    { on: 'gui', done: 'gui', uses: true, runs: [effect('creak'), swap('gui', 'kai'), show('m_8', 0.2)] },
    {
      on: 'btn',
      needs: ALL.map((id) => `m_${id}`),
      done: 'btn',
      uses: true,
      runs: [hide(['btn', ...LOADS]), effect('reward'), swap('hugging', 'offering'), show(TOKENS, 0.3)],
    },
  ],
  closing: [effect('boing'), cutTo('office')],
} satisfies TokenOptions;
