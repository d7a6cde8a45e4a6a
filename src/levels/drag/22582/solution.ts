/*
 * Works out the winning moves from the level's own places and sits; only the end, from the tap on
 * hides onwards, is written by hand.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { pullPiece } from '../../../common/drag/stripSolution.ts';
import level from './index.ts';
import { LED } from './Level22582.ts';

/**
 * Matched below with includes, so both tables must hold pieces as the same type.
 */
const sitting = Object.values(level.sits).flat();
/** Whoever sits in a wrong place comes along, or goes home last. */
const led = Object.entries(level.places).flatMap(([place, pieces]) =>
  pieces
    .filter((piece) => !sitting.includes(piece))
    .slice(0, LED)
    .map((piece) => [place, piece] as const),
);
/**
 * A place with more than LED pieces adds nothing here: those of its pieces that sit elsewhere get
 * no pull of their own.
 */
const late = Object.entries(level.places).flatMap(([place, pieces]) =>
  pieces.length > LED ? [] : pieces.filter((piece) => sitting.includes(piece)).map((piece) => [place, piece] as const),
);

/**
 * All of led goes before late. Index 0 adds no wait, so the 2.6 stands only between two pulls.
 */
export default {
  win: [
    ...[...led, ...late].flatMap(([place, piece], i) => [
      ...(i ? [wait(2.6)] : []),
      pullPiece(String(piece), 'areaLayer', place),
    ]),
    wait(4),
    tap('hides'),
    wait(1),
    pullPiece('18', 'areaLayer', '5'),
    wait(4),
    drag('boxes', 'director'),
    drag('boxes', 'bearer'),
  ],
} satisfies Solution;
