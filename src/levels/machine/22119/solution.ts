/*
 * Wins by scribbling twelve times and then tapping whichever button the level holds to be right;
 * loses by starting and doing nothing.
 */
import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { DrawRecallLevel } from '../../../common/machine/DrawRecallLevel.ts';
import type { XY } from '../../../engine/scene/prefab.ts';

/** A round thing, a pointed one and a wavy one: nobody would know them again either. */
const SCRIBBLES: readonly (readonly XY[])[] = [
  [
    [0, 150],
    [-130, 90],
    [-150, -40],
    [-60, -140],
    [80, -130],
    [150, -20],
    [120, 100],
    [0, 150],
  ],
  [
    [-150, -120],
    [0, 150],
    [150, -120],
    [-150, -120],
    [0, -20],
  ],
  [
    [-170, 40],
    [-90, 110],
    [-20, 20],
    [60, 110],
    [140, 30],
    [150, -110],
    [-150, -110],
    [-170, 40],
  ],
];

/**
 * One second of drawing and 3.3 of waiting make 4.3, a little over the level's `drawTime` of 4, so
 * each scribble meets a new word.
 */
const draw = (i: number): Move[] => [
  { do: 'path', on: 'drawParentNode', through: SCRIBBLES[i % 3] ?? [], seconds: 1 },
  wait(3.3),
];

/**
 * Yields no move while `rightButton` is unset, so it can be repeated between questions.
 */
const answer = depends((level) => {
  const { rightButton } = level.components[0] as DrawRecallLevel;
  return rightButton ? [tap(rightButton)] : [];
});

/**
 * The losing wait of 102 seconds outlasts twelve drawings of 4 seconds and five questions of 8,
 * together 88.
 */
export default {
  win: [
    tap('btnRule'),
    wait(2),
    ...Array.from({ length: 12 }, (_, i) => draw(i)).flat(),
    wait(4),
    answer,
    untilOver([answer, wait(0.7)], 60),
  ],
  lose: [[tap('btnRule'), wait(102)]],
} satisfies Solution;
