import { effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

/** Nobody is at home, and he sits behind the door. It opens when everything on it has been noticed. */
export default {
  rules: [
    {
      on: 'men1',
      do: 'double',
      needs: ['1', '3', '9', '11'],
      uses: true,
      bares: 12,
      runs: [effect('knock'), pause(0.4), effect('door'), hide('men1'), show('men2')],
    },
  ],
} satisfies FindOptions;
