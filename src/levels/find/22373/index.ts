import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** His coat hangs behind the door, the honeycomb lies in the drawer: both have to be opened. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      done: 'door',
      runs: [effect('creak'), hide(['smoveNode', 'men']), show(['door', 'thing8'])],
    },
    {
      on: 'smoveNode2',
      do: 'down',
      way: 60,
      uses: true,
      done: 'drawer',
      runs: [effect('creak'), hide('smoveNode2'), show(['chouti2', 'thing7'])],
    },
  ],
  needs: { 7: ['drawer'], 8: ['door'] },
} satisfies FindOptions;
