import { effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** Two of the queue have to be uncovered: one stands behind the cloth, one in the costume box. */
export default {
  rules: [
    {
      on: 'bujing',
      do: 'right',
      way: 60,
      uses: true,
      bares: 10,
      runs: [effect('cloth'), hide('bujing')],
    },
    { on: 'xiangzi', uses: true, bares: 12, runs: [effect('creak'), hide('xiangzi')] },
  ],
} satisfies FindOptions;
