import { bump, cutTo, effect, hide, type RankOptions, remark, show } from '../../../common/drag/index.ts';

/** Five grades by how much one says, and a window each for who acts standing or lying down. */
export default {
  places: {
    1: [1, 2, 3, 4],
    2: [5, 6],
    3: [7, 8, 9, 10, 11, 12, 13],
    4: [14, 15, 16, 17],
    5: [18, 19, 20, 21],
    6: [22, 23],
    7: [24, 25, 26, 27],
    8: [28, 29],
    9: [30, 31, 32, 33],
    10: [34, 35],
  },
  // Whoever was quick stands where the drumsticks are.
  sits: { 1: [18], 2: [34], 3: [24], 4: [28] },
  // One box is left, for whoever was in none of the pictures and held the sunshade for all of them.
  rules: [
    { on: 'hides', done: 'caught', runs: [hide(['hides', 'peeks']), show('cell18'), remark('caught')] },
    {
      on: 'boxes',
      do: 'drop',
      onto: 'bearer',
      done: 'fed',
      needs: Array.from({ length: 35 }, (_, i) => String(i + 1)),
      runs: [hide('boxes'), bump('bearer')],
    },
    ...['lion', 'director', 'cook'].map((onto) => ({
      on: 'boxes',
      do: 'drop' as const,
      onto,
      again: true,
      runs: [remark(onto)],
    })),
  ],
  closing: [cutTo('lunch'), effect('eat')],
  touchMoveOffset: 330,
  AllTime: 900,
  deductTime: 10,
} satisfies RankOptions;
