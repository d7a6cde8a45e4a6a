import { effect, type FindOptions, hide, hit, pause, remark, shake, show } from '../../../common/find/index.ts';

/** What he can give before she lets him near her eggs. */
const GIVEN = ['1', '2', '3', '4', '6', '7', '8', '9', '10'];

/**
 * The hen takes decent things for rent; the fox's other belongings upset her. The tenth is what she lacks most: somebody
 * who sits on her eggs for a moment.
 */
export default {
  critic: 'hen',
  takes: [1, 3, 4, 6, 7, 8, 9],
  price: {
    caption: '房租还差 ',
    from: 100,
    prices: { 1: 10, 2: 10, 3: 10, 4: 10, 5: 10, 6: 10, 7: 10, 8: 10, 9: 10, 10: 10 },
    spare: 2,
  },
  rules: [
    {
      on: '200',
      do: 'drop',
      onto: 'hole',
      hit: hit.within(110),
      find: '2',
      uses: true,
      runs: [effect('hammer'), hide(['200', 'hole']), show('mended')],
    },
    {
      on: '201',
      do: 'drop',
      onto: 'door',
      hit: hit.within(110),
      find: '10',
      uses: true,
      runs: [effect('cloth'), hide(['201', 'door']), show('hung')],
    },
    { on: 'fox', do: 'drop', onto: 'nest', needs: GIVEN, find: '5', uses: true, runs: [effect('chicken')] },
    { on: 'fox', do: 'drop', onto: 'nest', again: true, runs: [remark('early')] },
    { on: 'fox', again: true, runs: [remark('fox')] },
  ],
  does: {
    [GIVEN.join('+')]: [pause(2.6), remark('numb')],
    // Nobody should take an insult for a payment.
    ...Object.fromEntries([11, 12, 13, 14, 15, 16].map((id) => [id, [effect('chicken'), shake('hen')]])),
  },
  closing: [
    effect('chicken'),
    hide(['hen', 'fox', 'nest', 'rentBook']),
    show(['mother', 'onHead', 'hatched', 'inShell', 'exile']),
  ],
} satisfies FindOptions;
