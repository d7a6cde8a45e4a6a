import { effect, type FindOptions, hide, moveBy } from '../../../common/find/index.ts';

/** The rocket is pulled up to see what it stands on; the station's door rolls up like any other. */
export default {
  takes: true,
  rules: [
    {
      on: '101',
      do: 'slide',
      along: 'up',
      way: 10,
      bares: 1,
      runs: [hide('101'), effect('plane'), moveBy('rocket', { y: 90 }, 1)],
    },
    {
      on: '109',
      do: 'slide',
      along: 'up',
      way: 10,
      bares: 9,
      runs: [effect('creak'), hide(['109', 'door'])],
    },
  ],
} satisfies FindOptions;
