import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The parents stand behind the door for a long while before anybody slides it open. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      done: 'door',
      runs: [effect('door'), hide(['smoveNode', 'men1']), show(['men2', 'thing42'])],
    },
  ],
  needs: { 42: ['door'] },
} satisfies FindOptions;
