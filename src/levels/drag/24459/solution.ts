/*
 * Plays the level to its win by sliding the picture sideways and giving in batches.
 */
import { type Move, type Solution, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import level from './index.ts';

/** Moves the picture: two of them stand beyond the window. */
const look = (way: number): Move[] => [
  {
    do: 'path',
    on: 'game',
    through: [
      [-way / 2, 60],
      [way / 2, 60],
    ],
    seconds: 0.4,
  },
  wait(0.4),
];

/**
 * The slides add up to 320, 0 and 150, so each batch relies on those before it.
 */
export default {
  win: [
    ...look(320),
    ...giving(level, 104),
    ...look(-320),
    ...giving(level, 102, 112, 103, 106, 107),
    ...look(150),
    ...giving(level, 108, 110, 111, 101),
    wait(1),
  ],
} satisfies Solution;
