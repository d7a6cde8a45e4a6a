import { effect, hide, moveBy, type PagedOptions, say, show } from '../../../common/place/index.ts';

/** People who leave nothing over when they share a table. */
export default {
  rules: [
    {
      on: 'paper1',
      do: 'drop',
      onto: 'studentNode',
      needs: ['8', '9'],
      uses: true,
      done: '14',
      runs: [hide('paper1'), effect('page')],
    },
    {
      on: 'girlHandNode',
      do: 'right',
      way: 100,
      sums: true,
      needs: ['12'],
      done: '15',
      runs: [moveBy('plate', { x: 66 }, 0.3)],
    },
    {
      on: 'boyHandNode',
      do: 'left',
      way: 100,
      sums: true,
      needs: ['13'],
      done: '16',
      runs: [moveBy('plate', { x: -66 }, 0.3)],
    },
  ],
  closing: [effect('doorbell'), show('together', 0.3), say('noon')],
} satisfies PagedOptions;
