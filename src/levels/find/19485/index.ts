import { effect, type FindOptions, type FindRule, hide } from '../../../common/find/index.ts';

/** Four of his kindnesses lie under something that has to be held for a moment. */
const lifted = (cover: string, id: number): FindRule => ({
  on: cover,
  do: 'hold',
  uses: true,
  bares: id,
  runs: [effect('cloth'), hide(cover)],
});

export default {
  rules: [
    lifted('13_touchShowNodelong', 9),
    lifted('14_touchShowNodelong', 1),
    lifted('15_touchShowNodelong', 10),
    lifted('eyeNode', 5),
  ],
} satisfies FindOptions;
