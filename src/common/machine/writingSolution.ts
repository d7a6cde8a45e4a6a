/** The words that are asked for, one after the other; the first of them is guessed wrong. */
import { depends, type Solution, tap, untilOver, wait } from '../level/moves.ts';
import type { WritingLevel } from './WritingLevel.ts';

const spell = depends((level) =>
  (level.components[0] as WritingLevel).wanted.map((tile) => tap(tile.parent?.key ?? '', { at: [tile.x, tile.y] })),
);

export default { win: [wait(3), untilOver([spell, wait(1.5)], 400)] } satisfies Solution;
