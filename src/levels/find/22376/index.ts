import { cutTo, effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** His door has no wall and opens to the left; he sits behind it and waits for a knock. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('creak'), hide(['smoveNode', 'men1']), show('men2')],
    },
  ],
  closing: [cutTo('side')],
} satisfies FindOptions;
