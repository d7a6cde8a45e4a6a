import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Two of the queue have to be uncovered: one stands behind the cloth, one in the costume box. */
export default {
  rules: [
    {
      on: 'bujing',
      do: 'right',
      way: 60,
      uses: true,
      done: 'cloth',
      runs: [effect('cloth'), hide('bujing'), show('thing10')],
    },
    { on: 'xiangzi', uses: true, done: 'box', runs: [effect('creak'), hide('xiangzi'), show('thing12')] },
  ],
  needs: { 10: ['cloth'], 12: ['box'] },
} satisfies FindOptions;
