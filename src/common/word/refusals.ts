/** What two things hear that do not belong together: the level's texts hold the lines. */
import type { SceneLevel } from '../level/SceneLevel.ts';

/** Lines that answer a wrong idea: '6+5', 'not5', 'not'. */
export const refusalsOf = (level: SceneLevel): string[] => level.linesLike(/^not|\+/);

/** Says what this pair has to hear, else what the second says to anybody wrong, else what all do. */
export function refuse(level: SceneLevel, one: string | number, other: string | number): void {
  const line = level.firstLine(`${one}+${other}`, `not${other}`, 'not');
  if (line) level.say(line);
}
