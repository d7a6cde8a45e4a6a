import { cutTo, effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The parents stand behind the door for a long while before anybody slides it open. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      bares: 42,
      runs: [effect('door'), hide(['smoveNode', 'men1']), show('men2')],
    },
  ],
  closing: [cutTo('hiring')],
} satisfies FindOptions;
