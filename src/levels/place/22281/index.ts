import {
  bump,
  cutTo,
  effect,
  hide,
  type PagedOptions,
  type Rule,
  remark,
  show,
  wear,
} from '../../../common/place/index.ts';

/** Whoever calls gets another mother. The last laugh has to be set free. */
export default {
  needs: { 33: ['28'], 34: ['28'], 35: ['29'], 36: ['30'], 37: ['30'], 38: ['31'], 42: ['41'], 43: ['27'] },
  // A laugh that wants out shows the way.
  does: { 27: [show('puff', 0.2), bump('puff')], 43: [remark('hundred')] },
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
        runs: [effect('laugh'), hide('hahaNode'), hide('puff'), wear('page5/person', 'haha', 1)],
      }),
    ),
  ],
} satisfies PagedOptions;
