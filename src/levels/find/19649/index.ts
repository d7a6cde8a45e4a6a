import { effect, type FindOptions, hide, hit, pause, remark, show } from '../../../common/find/index.ts';

/** What he can give before she lets him near her eggs. */
const GIVEN = ['1', '2', '3', '4', '6', '7', '8', '9', '10'];

/**
 * The hen takes decent things for rent; the fox's other belongings upset her. The tenth is what she lacks most: somebody
 * who sits on her eggs for a moment.
 */
export default {
  critic: 'hen',
  takes: [1, 2, 3, 4, 6, 7, 8, 9, 10],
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
      bares: 2,
      uses: true,
      runs: [effect('hammer'), hide(['200', 'hole'])],
    },
    {
      on: '201',
      do: 'drop',
      onto: 'door',
      hit: hit.within(110),
      bares: 10,
      uses: true,
      runs: [effect('cloth'), hide(['201', 'door'])],
    },
    { on: 'fox', do: 'drop', onto: 'nest', needs: GIVEN, find: '5', uses: true, runs: [effect('chicken')] },
    { on: 'fox', do: 'drop', onto: 'nest', again: true, runs: [remark('early')] },
    { on: 'fox', again: true, runs: [remark('fox')] },
  ],
  does: { [GIVEN.join('+')]: [pause(2.6), remark('numb')] },
  closing: [
    effect('chicken'),
    hide(['hen', 'fox', 'nest', 'rentBook']),
    show(['mother', 'onHead', 'hatched', 'inShell', 'exile']),
  ],
} satisfies FindOptions;
