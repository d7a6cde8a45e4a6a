import {
  bump,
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

/** Scrap goes over the scales first; what it brings is spent on the same things with a ribbon. */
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

export default {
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
    18: [effect('rise')],
  },
  opening: [hide(TOKENS), pause(0.3), say('hello')],
  rules: [
    ...ALL.map((id) => sold(id)),
    { on: 'gui', done: 'gui', uses: true, runs: [effect('creak'), swap('gui', 'kai'), show('m_8', 0.2)] },
    {
      on: 'btn',
      needs: ALL.map((id) => `m_${id}`),
      done: 'btn',
      uses: true,
      runs: [hide('btn'), effect('reward'), show(TOKENS, 0.3)],
    },
  ],
  closing: [swap('ye', 'glad'), say('up')],
} satisfies TokenOptions;
