import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** His coat hangs behind the door, the honeycomb lies in the drawer: both have to be opened. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      bares: 8,
      runs: [effect('creak'), hide(['smoveNode', 'men']), show('door')],
    },
    {
      on: 'smoveNode2',
      do: 'down',
      way: 60,
      uses: true,
      bares: 7,
      runs: [effect('creak'), hide('smoveNode2'), show('chouti2')],
    },
  ],
  closing: [hide('maid'), show(['tucks', 'second'])],
} satisfies FindOptions;
