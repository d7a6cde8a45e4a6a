import { cutTo, effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The genie speaks for himself. His own lamp stands in the cupboard, which a swipe opens. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      done: 'open',
      runs: [hide('smoveNode'), show(['guizi2', 'thing7'])],
    },
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      done: 'open',
      runs: [hide('smoveNode'), show(['guizi2', 'thing7'])],
    },
  ],
  needs: { 7: ['open'] },
  closing: [cutTo('home'), effect('knock')],
} satisfies FindOptions;
