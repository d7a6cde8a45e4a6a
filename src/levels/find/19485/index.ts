import { effect, type FindOptions, type FindRule, hide, moveBy, show } from '../../../common/find/index.ts';

/** Three of his kindnesses lie under something that has to be held for a moment. */
const lifted = (cover: string, id: number): FindRule => ({
  on: cover,
  do: 'hold',
  uses: true,
  bares: id,
  runs: [effect('cloth'), hide(cover, 0.2)],
});
/** The last picture has the floor to itself. */
const ON_DESK = [1, 3, 7, 8, 9].map((id) => `thing${id}`);
const BOARD = '15_touchShowNodelong';

export default {
  rules: [
    lifted('13_touchShowNodelong', 9),
    lifted('14_touchShowNodelong', 1),
    lifted('eyeNode', 5),
    { on: BOARD, find: '6', uses: false },
    {
      on: BOARD,
      do: 'hold',
      needs: ['6'],
      uses: true,
      bares: 10,
      runs: [effect('creak'), hide(BOARD), show('rolled'), moveBy('rolled', { x: 400 }, 0.6)],
    },
  ],
  closing: [effect('tada'), hide(['atWork', 'frame', 'boss', 'chengNuo', 'rolled', 'desk', 'dirty', ...ON_DESK])],
} satisfies FindOptions;
