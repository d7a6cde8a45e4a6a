import { cutTo, effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The suspect sits in the drawer of the desk, which is pulled open. */
export default {
  rules: [
    {
      on: 'chouti',
      do: 'down',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('creak'), hide('chouti'), show('chouti2')],
    },
  ],
  closing: [effect('knock'), cutTo('confesses')],
} satisfies FindOptions;
