import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The last seat on the left was kept free: one only sees for whom when the coat is drawn aside. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      done: 'seat',
      runs: [effect('cloth'), hide('smoveNode'), show('thing12')],
    },
  ],
  needs: { 12: ['seat'] },
} satisfies FindOptions;
