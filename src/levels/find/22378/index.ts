import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The medicine cupboard is slid open; the rest of the class only looks as if it belonged to the furniture. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      done: 'cupboard',
      runs: [effect('creak'), hide('smoveNode'), show(['yaogui', 'thing11'])],
    },
  ],
  needs: { 11: ['cupboard'] },
} satisfies FindOptions;
