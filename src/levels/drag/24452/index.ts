import {
  bump,
  change,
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

/** What stands before it has to go first, and the cat only gets up when the wardrobe creaks. */
const FIRST: Readonly<Record<number, readonly string[]>> = { 1: ['m_3'], 2: ['gui'] };
/** Scrap goes over the scales onto the cart; what it brings is spent on the same things, made into something. */
const sold = (id: number, ...steps: Step[]): Rule => ({
  ...(FIRST[id] && { needs: FIRST[id] }),
  on: `m_${id}`,
  do: 'drop',
  onto: 'pre',
  uses: true,
  done: `m_${id}`,
  runs: [hide(`m_${id}`), bump('pre'), effect('coin'), ...steps, remark(`s${id}`)],
});
/** With all that is bought back the sweet potato grows a little nearer to the dealer's cap. */
const grows = change('tendril', (tendril) => {
  tendril.active = true;
  tendril.scale = Math.min(1, tendril.scale + 0.105);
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
    9: [effect('rip'), grows],
    10: [effect('toggle'), grows],
    11: [effect('splash'), grows],
    12: [effect('cloth'), grows],
    13: [effect('boing'), grows],
    14: [effect('till'), grows],
    15: [effect('steps'), grows],
    16: [effect('cat'), grows],
    17: [effect('page'), grows],
    18: [effect('rise'), hide('tendril'), swap('offering', 'glad'), swap('man', 'robbed'), show('cap')],
  },
  opening: [hide(TOKENS), pause(0.3), say('hello')],
  rules: [
    ...[1, 2, 3, 4, 5, 6, 7].map((id) => sold(id, show(`load${id}`))),
    // Nobody wants the sweet potato.
    sold(8, swap('ye', 'hugging')),
    // Its key is in the pocket of the jumper.
    {
      on: 'gui',
      done: 'gui',
      needs: ['m_4'],
      uses: true,
      runs: [effect('creak'), swap('gui', 'kai'), show('m_8', 0.2)],
    },
    {
      on: 'btn',
      needs: ALL.map((id) => `m_${id}`),
      done: 'btn',
      uses: true,
      runs: [hide(['btn', ...LOADS]), effect('reward'), swap('hugging', 'offering'), show(TOKENS, 0.3), remark('back')],
    },
  ],
  closing: [effect('boing'), cutTo('office')],
} satisfies TokenOptions;
