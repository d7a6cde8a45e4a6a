import { effect, type FindOptions, hide, hit } from '../../../common/find/index.ts';

const PAIRS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

/** Failure is the mother of success: two things at a time are stuck together until nothing works a hundred times. */
export default {
  price: {
    caption: '还差失败 ',
    from: 12,
    prices: { 1: 1, 2: 1, 3: 1, 4: 1, 5: 1, 6: 1, 7: 1, 8: 1, 9: 1, 10: 1, 11: 1, 12: 1 },
  },
  rules: PAIRS.map((id) => ({
    on: `part${id}`,
    do: 'drop' as const,
    onto: `base${id}`,
    hit: hit.within(90),
    bares: id,
    uses: true,
    runs: [effect('boing'), hide([`part${id}`, `base${id}`])],
  })),
} satisfies FindOptions;
