import { effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** The rocket is pulled up to see what it stands on; the station's door rolls up like any other. */
export default {
  bubble: 'nodeTalk',
  rules: [
    {
      on: '101',
      do: 'slide',
      along: 'up',
      way: 10,
      done: 'rocket',
      runs: [hide('101'), moveBy('rocket', { y: 90 }, 1), show('thing1')],
    },
    {
      on: '109',
      do: 'slide',
      along: 'up',
      way: 10,
      done: 'door',
      runs: [effect('creak'), hide(['109', 'door']), show('thing9')],
    },
  ],
  needs: { 1: ['rocket'], 9: ['door'] },
} satisfies FindOptions;
