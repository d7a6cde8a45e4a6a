/** The moves that complete all pages, one after the other, as the level itself offers them. */
import { depends, type Move, type Solution, tap, wait } from '../contract.ts';
import { pull } from '../hands/pull.ts';
import { PagedPlaceListLevel } from './PagedPlaceListLevel.ts';

/** Times that a step waits for a page to be turned. */
const PATIENCE = 30;

/** So many parts and gestures; `acts` are the moves of gestures, by their names under `done`. */
export function pagedSolution(steps: number, acts: Readonly<Record<string, readonly Move[]>> = {}): Solution {
  const next = (tries = PATIENCE): Move =>
    depends((level) => {
      const play = level.get(PagedPlaceListLevel);
      if (!play || play.phase.isOver || !tries) return [];
      const open = play.next;
      if (!open) return [wait(0.5), next(tries - 1)];
      if (open.step.endsWith('Page')) return [tap(open.step), wait(0.5), next(tries - 1)];
      const act = acts[open.step];
      if (act) return [...act, wait(0.5)];
      // Every page has nodes of these names.
      const isPerson = !open.area || ['role', 'person'].includes(open.area.key);
      return [
        isPerson ? pull(open.step, open.page.key, open.list, [0, -60]) : pull(open.step, open.area?.key, open.list),
      ];
    });
  return { win: [...Array.from({ length: steps }, () => next()), wait(2)] };
}
