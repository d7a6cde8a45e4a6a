import { effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** The last seat on the left was kept free: one only sees for whom when the coat is drawn aside. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), hide('smoveNode')],
    },
  ],
} satisfies FindOptions;
