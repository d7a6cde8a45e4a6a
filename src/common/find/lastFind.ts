/** When only one find is missing somebody speaks of it, and after a while the picture goes there. */
import { look } from '../hands/look.ts';
import { aside, bump, naming, pause, remark, type Step, sequence } from '../words.ts';
import { FindLevel } from './FindLevel.ts';

/** Seconds until the others have been spoken of, and until words have not helped. */
const HEARD = 3;
const HELPLESS = 9;

export interface LastFind {
  says?: string;
  shows: string;
}

/** For `does`, by the id of each find. */
export function lastFinds(clues: Readonly<Record<string, LastFind>>): Record<string, Step[]> {
  const ids = Object.keys(clues);
  return Object.fromEntries(
    Object.entries(clues).map(([id, { says, shows }]) => [
      ids.filter((one) => one !== id).join('+'),
      [
        aside(
          pause(HEARD),
          ...(says ? [unlessFound(id, remark(says))] : []),
          pause(HELPLESS),
          unlessFound(id, look(shows), bump(shows)),
        ),
      ],
    ]),
  );
}

function unlessFound(id: string, ...steps: readonly Step[]): Step {
  const all = sequence(...steps);
  return naming(all.mentions ?? [], (level, scope, next) => {
    if (level instanceof FindLevel && level.hasFound(id)) next();
    else all(level, scope, next);
  });
}
