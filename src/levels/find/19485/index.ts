import { effect, type FindOptions, hide, type Rule, show } from '../../../common/find/index.ts';

/** Four of his kindnesses lie under something that has to be held for a moment. */
const lifted = (cover: string, id: string): Rule => ({
  on: cover,
  do: 'hold',
  uses: true,
  done: cover,
  runs: [effect('cloth'), hide(cover), show(`thing${id}`)],
});

export default {
  rules: [
    lifted('13_touchShowNodelong', '9'),
    lifted('14_touchShowNodelong', '1'),
    lifted('15_touchShowNodelong', '10'),
    lifted('eyeNode', '5'),
  ],
  needs: { 1: ['14_touchShowNodelong'], 5: ['eyeNode'], 9: ['13_touchShowNodelong'], 10: ['15_touchShowNodelong'] },
} satisfies FindOptions;
