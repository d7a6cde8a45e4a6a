/*
 * Wins with ten finds and leaves out 2, the mistake, trying 3, 6, 9 and 10 once too early on
 * purpose.
 */
import { type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

/**
 * The page's rule pauses 0.8 seconds before it hides the page, so the last wait must be longer
 * than that.
 */
const open = (id: number, name: string): Move[] => [
  tap(`${id}_touchShowNode`),
  wait(0.4),
  tap(`${name}Page`),
  wait(1.2),
];
const look = (id: number): Move[] => [tap(`${id}_touchShowNode`), wait(0.6)];

export default {
  win: [
    // A stranger is told nothing.
    ...look(3),
    wait(0.6),
    ...look(7),
    ...open(3, 'recipe'),
    tap('lid'),
    wait(0.3),
    ...look(8),
    tap('paper'),
    wait(0.3),
    ...look(6),
    wait(0.6),
    ...look(11),
    ...look(6),
    ...look(10),
    wait(0.6),
    tap('10_touchShowNode', { hold: 1.4 }),
    wait(0.6),
    ...open(4, 'offer'),
    ...open(5, 'delivery'),
    ...look(9),
    wait(0.6),
    swipe('smoveNode', 120, 0, 0.3),
    wait(1),
    ...look(1),
    ...look(9),
  ],
} satisfies Solution;
