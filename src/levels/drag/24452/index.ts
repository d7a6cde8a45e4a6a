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

export default {
  runs: {
    9: [effect('rip')],
    10: [effect('toggle')],
    11: [effect('splash'), hide('load3')],
    12: [effect('cloth'), hide('load4')],
    13: [effect('boing'), hide('load5')],
    14: [effect('till'), hide('load6')],
    15: [effect('steps'), hide('load7')],
    16: [effect('cat'), hide('load2')],
    17: [effect('page'), hide('load1')],
    18: [effect('rise'), swap('hugging', 'glad')],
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
      runs: [hide('btn'), effect('reward'), show(TOKENS, 0.3)],
    },
  ],
  closing: [effect('boing'), cutTo('office')],
} satisfies TokenOptions;
