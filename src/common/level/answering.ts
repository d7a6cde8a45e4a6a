/** One answer for several wrong ideas: lines such as 'mop@spill' and 'broom@spill'. */
import type { LevelTexts } from '../contract.ts';

type Lines = NonNullable<LevelTexts['lines']>;

/** Things and places are names with spaces between them. */
export const answering = (things: string, places: string, line: Lines[string]): Lines =>
  Object.fromEntries(
    things.split(' ').flatMap((thing) => places.split(' ').map((place) => [`${thing}@${place}`, line] as const)),
  );
