import {
  bump,
  effect,
  type FindOptions,
  hide,
  look,
  moveBy,
  remark,
  show,
  together,
} from '../../../common/find/index.ts';

/** Whoever else has come for a child. */
const OTHERS = ['dinoMum', 'crocMum'];

/** Behind the double door wait three mothers. His is the one that he would not eat, and he bends down to her. */
export default {
  // The bottle hangs where only one of them can reach it.
  needs: {
    3: ['reached'],
    // Nobody believes the portrait before he has stretched, the print without a foot, the plant without a bite.
    11: ['reached'],
    5: ['2'],
    7: ['1'],
    // What he leaves on his plate tells whose child he is.
    12: ['10'],
  },
  rules: [
    {
      on: 'dino',
      done: 'reached',
      uses: true,
      runs: [
        effect('boing'),
        bump('dino'),
        together(...['thing3', '3_touchShowNode', 'node_tab/3'].map((part) => moveBy(part, { x: -104, y: -300 }, 0.4))),
        remark('reach'),
      ],
    },
    // Whose lunch it was shows when one offers it to him.
    { on: 'drumstick', do: 'drop', onto: '9_touchShowNode', find: '10', runs: [effect('bonk'), bump('dino')] },
    { on: 'drumstick', again: true, runs: [remark('drumstick')] },
    { on: 'towel', do: 'slide', along: 'right', way: 80, bares: 2, runs: [effect('cloth'), hide('towel')] },
    {
      on: 'men1',
      uses: true,
      bares: 12,
      runs: [effect('door'), hide('men1'), show(['men2', ...OTHERS]), look('men2'), remark('who')],
    },
  ],
  closing: [
    hide([...OTHERS, 'dino', 'here', 'teacher', 'kid1', 'chart', 'bench', 'drumstick']),
    hide([2, 3, 6, 8, 9, 11, 12].map((id) => `thing${id}`)),
  ],
} satisfies FindOptions;
