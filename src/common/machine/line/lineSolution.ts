/** How rounds of one drawn line are played: along the way that the tip shows. */
import type { XY } from '../../../engine/scene/prefab.ts';
import { depends, type Move, wait } from '../../contract.ts';
import { untilOver } from '../../level/moves.ts';
import type { LineLevel } from './LineLevel.ts';

/** Draws as soon as one may: the round's line, or another one. */
export const drawWay = (other?: readonly XY[], patience = 40): Move =>
  depends((level) => {
    const { line, way, isEnd } = level.components[0] as LineLevel;
    if (line.isOpen && way.length) return [{ do: 'path', on: 'draw', through: other ?? way, seconds: 0.8 }];
    return isEnd || !patience ? [] : [wait(0.5), drawWay(other, patience - 1)];
  });

/** A careless line in a level that forgives two of them; it is over after so many seconds. */
export const careless = (way: readonly XY[], seconds = 13): readonly Move[] => [
  drawWay(way),
  wait(3),
  drawWay(way),
  wait(3),
  drawWay(way),
  wait(seconds),
];

/** A dab is refused, and what one tries first in a round (`tries`, by round); then a line for each, with a look at it after so many seconds. */
export const lineSolution = (
  rounds: number,
  look = 1.5,
  tries: Readonly<Record<number, readonly XY[]>> = {},
): readonly Move[] => [
  {
    do: 'path',
    on: 'draw',
    through: [
      [0, 300],
      [12, 306],
    ],
  },
  ...Array.from({ length: rounds }, (_, i) => {
    const wrong = tries[i + 1];
    return [...(wrong ? [drawWay(wrong), wait(look)] : []), drawWay(), wait(look)];
  }).flat(),
  untilOver([wait(1)], 60),
];
