/** The moves of a war of words, for solutions. */
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, type Move, type Solution, tap, wait } from '../contract.ts';
import { placeIn } from '../hands/pull.ts';
import { BrainLevelBase } from '../level/BrainLevelBase.ts';
import { inTime } from '../level/moves.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

/** Waits until there is something to choose, or the level has ended. */
export const offered = (layer: string): Move =>
  depends((level) => {
    const isOver = level.get(BrainLevelBase)?.ending.isOver !== false;
    return isOver || level.find(layer)?.activeInTree ? [wait(0.7)] : [wait(0.4), offered(layer)];
  });

/** Gives the nth of the replies that are left, as they were written, wherever it was dealt. */
const reply = (index: number, layer: string): Move =>
  depends((level) => {
    const button = level.find(layer)?.children.filter((one) => one.activeInTree)[index];
    if (!button) return [];
    const [game, list] = [level.find('game'), level.find('answerScrollView')];
    if (game && list && placeIn(list, button)[1] < -list.height / 2 + button.height / 2)
      return [{ do: 'path', on: 'game', through: UP, seconds: 0.6 }, wait(0.8), reply(index, layer)];
    return [tap(layer, { at: [button.x, button.y] })];
  });

/** How a finger scrolls a list of replies. */
const UP: readonly XY[] = [
  [0, -400],
  [0, -300],
];

const LAYER = 'chooseLayer';

/** Right replies win, so many wrong ones lose. `acts` are the moves of rounds that no reply answers. */
export function duelSolution(
  rounds: number,
  acts: Readonly<Record<number, readonly Move[]>> = {},
  misses = rounds,
): Solution {
  const all = (answer: (round: number) => readonly Move[], count = rounds) =>
    Array.from({ length: count }, (_, i) => [offered(LAYER), ...answer(i + 1)]).flat();
  // Where a question insists, all replies have to be refused.
  const refused = (round: number): Move[] => [
    offered(LAYER),
    depends((level) => (level.get(ReplyDuelLevel)?.curStep === round ? [reply(0, LAYER)] : [])),
  ];
  const miss = (round: number) => [reply(1, LAYER), ...(acts[round] ? [...refused(round), ...refused(round)] : [])];
  // A word is tried first where that costs nothing.
  const tried = depends((level) => {
    const duel = level.get(ReplyDuelLevel);
    return duel?.options.acts?.[duel.curStep]?.insists ? [reply(0, LAYER), wait(0.4), offered(LAYER)] : [];
  });
  const act = (round: number) => acts[round] && [tried, ...acts[round]];
  return { win: all((round) => act(round) ?? [reply(0, LAYER)]), lose: [all(miss, misses)] };
}

/** Draws the line from a question to its answer, wherever that was dealt. */
export const join = (question: string, answer = question): Move =>
  inTime(
    depends((level) => {
      const itemOf = (column: string, audio: string) =>
        level.find(column)?.children.find((item) => item.data.audio === audio);
      const [from, to] = [itemOf('question', question), itemOf('answer', answer)];
      const game = level.find('game');
      if (!from || !to || !game) throw new Error(`nothing joins '${question}' and '${answer}'`);
      return [{ do: 'path', on: 'game', through: [placeIn(game, from), placeIn(game, to, [6, 4])] }];
    }),
  );

/** Joins all questions, from the first to the last. */
export const matchSolution = (count: number): Solution => ({
  win: Array.from({ length: count }, (_, i) => join(`${i + 1}`, `${i + 1}b`)),
});

/** Drags every right half to its left one. */
export const swapSolution = (count: number): Solution => ({
  win: [
    // Until they are dealt.
    wait(1.1),
    ...Array.from({ length: count }, (_, i) => joinName(i)),
  ],
});

const joinName = (i: number): Move =>
  inTime(
    depends((level) => {
      const [left, right] = [level.find(`left${i}`), level.find(`right${i}`)];
      if (!left?.active || !right || left.data.place === right.data.place) return [];
      const to = [left.x + 112, left.y + 4] as const;
      return [{ do: 'path', on: 'game', through: [[right.x, right.y], to], seconds: 0.3 }, wait(0.5)];
    }),
  );

/** Taps the characters of the answer out of the grid. */
export const guessSolution = (right: string): Solution => ({
  win: [...right].map((letter) =>
    depends((level) => {
      const cell = level.find('gridLayer')?.children.find((one) => one.data.mCurWord === letter && one.opacity === 255);
      return cell ? [tap('gridLayer', { at: [cell.x, cell.y] }), wait(0.3)] : [];
    }),
  ),
});

/** Traces lines by the numbers of their cells. */
export const chainSolution = (lines: readonly (readonly number[])[]): Solution => ({
  win: lines.flatMap((cells) => [
    depends((level) => {
      const all = level.find('wordGridNode')?.children ?? [];
      return [
        {
          do: 'path',
          on: 'game',
          through: cells.map((i) => [all[i]?.x ?? 0, all[i]?.y ?? 0] as const),
          seconds: 0.1 * cells.length + 0.3,
        },
      ];
    }),
    wait(0.5),
  ]),
});
