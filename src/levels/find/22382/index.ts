import { aside, effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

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
  closing: [aside(pause(2.4), hide('thing42', 0.3))],
} satisfies FindOptions;
