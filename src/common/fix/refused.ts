/** Wrong ideas that deserve an answer of their own: a thing dropped where everybody would try it first. */
import { hit, say } from '../words.ts';
import type { Fix } from './FixSceneLevel.ts';

export const refused = (on: string | readonly string[], onto: string | readonly string[], line: string): Fix[] =>
  [on].flat().flatMap((thing) =>
    [onto].flat().map(
      (place): Fix => ({
        on: thing,
        do: 'drop',
        onto: place,
        hit: hit.finger,
        again: true,
        runs: [say(line)],
      }),
    ),
  );
