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

/** Right replies win, wrong ones lose. */
export function duelSolution(rounds: number, layer = 'chooseLayer'): Solution {
  const all = (index: number) => Array.from({ length: rounds }, () => [offered(layer), reply(index, layer)]).flat();
  return { win: all(0), lose: [all(1)] };
}
