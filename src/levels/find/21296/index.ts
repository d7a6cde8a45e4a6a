import { effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

/** What hangs on the door goes with it. */
const DOOR = ['thing1', 'thing3', 'thing9', 'thing11'];

/** Nobody is at home, and he sits behind the door. It opens when everything on it has been noticed. */
export default {
  rules: [
    {
      on: 'men1',
      do: 'double',
      needs: ['1', '3', '9', '11'],
      uses: true,
      bares: 12,
      runs: [effect('knock'), pause(0.4), effect('door'), hide([...DOOR, 'men1']), show('men2')],
    },
  ],
} satisfies FindOptions;
