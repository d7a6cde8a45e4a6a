import { effect, hide, moveBy, type PagedOptions, say, show, wear } from '../../../common/place/index.ts';

/** Whoever sits down shows what they eat; two of them also put out a hand. */
const seats = Object.fromEntries(Array.from({ length: 13 }, (_, i) => [i + 1, [show(`type${i + 1}`, 0.2)]] as const));

/** People who leave nothing over when they share a table. */
export default {
  does: {
    ...seats,
    12: [show(['type12', 'girlHandNode'], 0.2)],
    13: [show(['type13', 'boyHandNode'], 0.2)],
  },
  rules: [
    {
      on: 'paper1',
      do: 'drop',
      onto: 'studentNode',
      needs: ['8', '9'],
      uses: true,
      done: '14',
      runs: [hide('paper1'), effect('page'), wear('img_8', 'whole', 1), wear('img_9', 'whole', 1)],
    },
    {
      on: 'girlHandNode',
      do: 'right',
      way: 100,
      sums: true,
      needs: ['12'],
      done: '15',
      runs: [hide('girlHandNode'), wear('img_12', 'whole', 1), moveBy('plate', { x: 66 }, 0.3)],
    },
    {
      on: 'boyHandNode',
      do: 'left',
      way: 100,
      sums: true,
      needs: ['13'],
      done: '16',
      runs: [hide('boyHandNode'), wear('img_13', 'whole', 1), moveBy('plate', { x: -66 }, 0.3)],
    },
  ],
  closing: [effect('doorbell'), show('together', 0.3), say('noon')],
} satisfies PagedOptions;
