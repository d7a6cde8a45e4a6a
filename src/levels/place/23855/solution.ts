import { drag, inTurn, type Solution, seek, tap, wait } from '../../../common/level/moves.ts';

export default {
  // For her face, one thinks.
  win: [
    drag('p8', 'nv'),
    wait(2),
    tap('node_6'),
    wait(2),
    // A balloon is larger than a face, but somebody has it on a string.
    drag('p4', 'nv'),
    wait(2),
    ...inTurn(
      seek('p1', [drag('p1', 'nv')]),
      // Somebody else takes the free place.
      wait(2),
      'btn',
      drag('p2', 'nv'),
      'btn5',
      seek('p4', [drag('p4', 'nv')]),
      wait(2),
      seek('rider', [drag('p9', 'rider')]),
      seek('p7', [drag('p7', 'ground')]),
      seek('node_6', [drag('p8', 'node_6')]),
      seek('son', [drag('p3', 'son')]),
    ),
    wait(4),
  ],
} satisfies Solution;
