/** What a card hears that is not taken, and what looks as if it mattered: the level's texts hold the lines. */
import type { Hit } from '../hands/hit.ts';
import { checkInnocent } from '../hands/innocent.ts';
import type { Rule } from '../hands/Rules.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

/** Why a card goes back: it belongs elsewhere, something has to come first, or its time is over. */
export type Refusal = 'not' | 'soon' | 'late';

/**
 * What somebody innocent says to this card, 'not45@dog', or to all, 'dog'. Else what its wrong owner or place says, 'not45@node_2';
 * the line about it, 'not45'; theirs for all cards; the one for all, 'not'.
 */
export const refusalOf = (
  level: SceneLevel,
  why: Refusal,
  id: string,
  { by, innocent }: { by?: string | undefined; innocent?: string | undefined } = {},
): string | undefined =>
  level.firstLine(
    innocent && `${why}${id}@${innocent}`,
    innocent,
    by && `${why}${id}@${by}`,
    `${why}${id}`,
    by && `${why}@${by}`,
    why,
  );

/** Lines with which one of these refuses a card. */
export const refusalsOf = (level: SceneLevel, names: readonly string[]): string[] =>
  level.linesLike(/@/).filter((line) => names.includes(line.split('@')[1] ?? ''));

/** They answer taps again and again. */
export function innocentRows(level: SceneLevel, names: readonly string[]): Rule[] {
  checkInnocent(level, names);
  return names.map((on) => ({ on, again: true }));
}

/** Room of a finger around a thing's own place. */
const FINGER = 33;

/** It is let go where it will stand, give or take a finger. */
export const atHome: Hit = (thing, place) => {
  const { x, y, width, height } = place.worldBox();
  const { x: left, y: top } = thing.toWorld();
  const isIn = (at: number, from: number, size: number) => at > from - FINGER && at < from + size + FINGER;
  return isIn(left, x, width) && isIn(top, y, height);
};
