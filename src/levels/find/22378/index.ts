import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The medicine cupboard is slid open; the rest of the class only looks as if it belonged to the furniture. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: 11,
      runs: [effect('creak'), hide('smoveNode'), show('yaogui')],
    },
  ],
} satisfies FindOptions;
