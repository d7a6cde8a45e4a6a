import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

export default {
  // For her face, one thinks.
  win: [
    drag('p8', 'nv'),
    wait(2),
    tap('node_6'),
    wait(2),
    ...inTurn(
      drag('p1', 'nv'),
      'btn',
      drag('p2', 'nv'),
      'btn5',
      drag('p4', 'nv'),
      drag('p7', 'ground'),
      drag('p8', 'node_6'),
      drag('p9', 'rider'),
      drag('p3', 'son'),
    ),
    wait(4),
  ],
} satisfies Solution;
