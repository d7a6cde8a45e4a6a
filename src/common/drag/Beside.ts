/** What is done by hand in the picture while pieces find their places: rows of data, as in all other families. */
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';
import { answerTaps } from './answerTaps.ts';

export interface BesideOptions {
  /** Gestures in the picture; those with `done` belong to the win, and `needs` may name pieces that have their place. */
  rules?: readonly Rule[];
}

export class Beside {
  private readonly reach: Reach;

  /** `checkWin` is called when the steps of a row have run. */
  constructor(
    level: SceneLevel & { readonly innocent: readonly string[]; options: BesideOptions },
    checkWin: () => void,
  ) {
    answerTaps(level, level.innocent);
    const { rules: rows = [] } = level.options;
    this.reach = new Reach(level, {
      rows,
      onRow: (_thing, { done, runs = [] }) => {
        if (done) level.tipHelper?.delete(done);
        const free = level.phase.hold();
        level.run(runs, () => {
          free();
          checkWin();
        });
      },
    });
    this.reach.open();
  }

  /** A piece has its place: rows may have waited for that. */
  note(piece: string): void {
    this.reach.rules.done.add(piece);
  }

  /** Whether a piece has its place, or a row with this `done` has been done. */
  hasDone(step: string): boolean {
    return this.reach.rules.done.has(step);
  }

  /** What is still to be done by hand, by the thing that it is done to. */
  get next(): string | undefined {
    const { rows, done } = this.reach.rules;
    return rows.find((row) => row.done && !done.has(row.done))?.on;
  }

  get isDone(): boolean {
    return this.next === undefined;
  }
}
