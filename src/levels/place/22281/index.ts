import { cutTo, effect, hide, type PagedOptions, type Rule, wear } from '../../../common/place/index.ts';

/** Whoever calls gets another mother. The last laugh has to be set free. */
export default {
  needs: { 33: ['28'], 34: ['28'], 35: ['29'], 36: ['30'], 37: ['30'], 38: ['31'], 42: ['41'], 43: ['27'] },
  closing: [cutTo('joy')],
  rules: [
    ...(['up', 'left'] as const).map(
      (way): Rule => ({
        on: 'hahaNode',
        do: way,
        way: 100,
        sums: true,
        needs: ['27'],
        done: 'haha',
        runs: [effect('laugh'), hide('hahaNode'), wear('page5/person', 'haha', 1)],
      }),
    ),
  ],
} satisfies PagedOptions;
