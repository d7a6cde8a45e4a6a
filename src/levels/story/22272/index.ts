import { cutTo, effect, type FindOptions, hide } from '../../../common/find/index.ts';

const aside = {
  on: '13_moveShowNode',
  way: 100,
  uses: true,
  bares: [10, 11],
  runs: [effect('cloth'), hide('13_moveShowNode', 0.2)],
} as const;

/** The curtain goes to either side, the toilet door to the right. */
export default {
  rules: [
    { on: 'crack', uses: true, bares: 4, runs: [hide('crack')] },
    { ...aside, do: 'left' },
    { ...aside, do: 'right' },
    {
      on: '5_moveShowNode',
      do: 'right',
      uses: true,
      bares: [5, 6],
      runs: [effect('creak'), hide('5_moveShowNode', 0.2)],
    },
  ],
  closing: [cutTo('bought')],
} satisfies FindOptions;
