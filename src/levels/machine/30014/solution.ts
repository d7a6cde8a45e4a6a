/*
 * Wins the level pane by pane, unfolding the papers and dragging them to their outlines.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

const open = (fold: string): Move[] => [tap(fold, { times: 2 }), wait(0.4)];
const stick = (...pieces: string[]): Move[] => pieces.flatMap((piece) => [drag(piece, `${piece}_in`), wait(0.4)]);

/**
 * The single tap and the wait outlast the half second after which a slow tap is remarked on. Three
 * papers visit a wrong place first.
 */
export default {
  win: [
    tap('fold1'),
    wait(1),
    ...open('fold1'),
    ...stick('a1', 'a2', 'a3'),
    wait(1),
    ...open('fold2'),
    drag('b3', 'pan'),
    wait(0.6),
    ...stick('b1', 'b2', 'b3'),
    wait(1),
    ...['fold3', 'fold4', 'fold5'].flatMap(open),
    drag('c1', 'c3_in'),
    wait(0.6),
    drag('c3', 'tree'),
    wait(0.6),
    ...stick('c1', 'c2', 'c3'),
    wait(1),
    ...['fold6', 'fold7', 'fold8'].flatMap(open),
    ...stick('d1', 'd2', 'd3'),
  ],
} satisfies Solution;
