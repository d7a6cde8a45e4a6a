import { cutTo, effect, hide, moveBy, type PagedOptions, show, swap, wear } from '../../../common/place/index.ts';

/** Whoever sits down eats their part of the dish, and shows what that is. */
const seats = Object.fromEntries(
  Array.from({ length: 13 }, (_, i) => i + 1).map((id) => [
    id,
    [...(id < 8 || id === 10 || id === 11 ? [hide(`food${id}`, 0.2)] : []), show(`type${id}`, 0.2)],
  ]),
);

/** People who leave nothing over when they share a table: whoever eats what lies on top comes first. */
export default {
  needs: { 2: ['1'], 10: ['11'], 5: ['6', '7'] },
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
      runs: [hide('girlHandNode'), wear('img_12', 'whole', 1), moveBy('plate', { x: 66 }, 0.15)],
    },
    {
      on: 'boyHandNode',
      do: 'left',
      way: 100,
      sums: true,
      needs: ['13'],
      done: '16',
      runs: [hide('boyHandNode'), wear('img_13', 'whole', 1), moveBy('plate', { x: -66 }, 0.15)],
    },
  ],
  ends: {
    1: [show('clean0', 0.2)],
    2: [show('clean1', 0.2)],
    3: [show('clean2', 0.2)],
    4: [effect('magic'), show('whatever', 0.2)],
    5: [show('clean4', 0.2)],
    6: [effect('cut'), swap('plate', 'halved')],
  },
  closing: [effect('doorbell'), cutTo('noon')],
} satisfies PagedOptions;
