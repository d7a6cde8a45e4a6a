/** The moves of a war of words, for solutions. */
import { depends, type Move, type Solution, tap, wait } from '../contract.ts';
import { BrainLevelBase } from '../level/BrainLevelBase.ts';

/** Waits until there is something to choose, or the level has ended. */
const offered = (layer: string): Move =>
  depends((level) => {
    const isOver = level.get(BrainLevelBase)?.ending.isOver !== false;
    return isOver || level.find(layer)?.activeInTree ? [wait(0.3)] : [wait(0.4), offered(layer)];
  });

/** Gives the nth reply as it was written, wherever it was dealt. */
const reply = (index: number, layer: string): Move =>
  depends((level) => {
    const button = level.find(layer)?.children[index];
    return button?.activeInTree ? [tap(layer, { at: [button.x, button.y] })] : [];
  });

const LAYER = 'chooseLayer';

/** Right replies win, wrong ones lose. `acts` are the moves of rounds that no reply answers. */
export function duelSolution(rounds: number, acts: Readonly<Record<number, readonly Move[]>> = {}): Solution {
  const all = (answer: (round: number) => readonly Move[]) =>
    Array.from({ length: rounds }, (_, i) => [offered(LAYER), ...answer(i + 1)]).flat();
  return { win: all((round) => acts[round] ?? [reply(0, LAYER)]), lose: [all(() => [reply(1, LAYER)])] };
}

/** Drags each question to wherever its answer was dealt. */
export const matchSolution = (count: number): Solution => ({
  win: Array.from({ length: count }, (_, i) =>
    depends((level) => {
      const from = level.find('question')?.children[i];
      const to = level.find('answer')?.children.find((item) => item.data.audio === `${i + 1}b`);
      if (!from || !to) return [];
      return [
        {
          do: 'path',
          on: 'game',
          through: [
            [from.x, from.y],
            [to.x + 6, to.y + 4],
          ],
        },
      ];
    }),
  ),
});
