/** Reads from the sources of all levels what their music follows from. Nothing is run for it, so it is done in a moment. */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import { ROOT } from '../../scripts/paths.ts';
import type { LevelScene } from './moods.ts';

/**
 * Laid out as family, then stage; `levelFolders` and `sceneOf` both count on these two levels.
 */
export const LEVELS = path.join(ROOT, 'src/levels');

/** Folders of all stages by their number. */
export function levelFolders(): ReadonlyMap<string, string> {
  // Without the folder there are simply no levels, and no error.
  const folders = existsSync(LEVELS) ? readdirSync(LEVELS, { withFileTypes: true }) : [];
  const families = folders.filter((entry) => entry.isDirectory()).map((entry) => entry.name);
  const stages = families.flatMap((family) => readdirSync(path.join(LEVELS, family)).map((stage) => [stage, family]));
  // Names that are not all digits are dropped. Pairs sort as text, so '100' comes before '20'; the
  // play order comes from `place` instead. If two families hold the same number, the later family
  // name wins.
  return new Map(
    stages
      .filter(([stage = '']) => /^\d+$/.test(stage))
      .sort()
      .map(([stage = '', family = '']) => [stage, path.join(LEVELS, family, stage)]),
  );
}

export const levelScenes = (): LevelScene[] => [...levelFolders()].map(([stage, folder]) => sceneOf(stage, folder));

/**
 * The sources are searched as text, so a value is found only when written literally, as in `tag:
 * 'horror'` with single quotes, and the first match counts.
 */
function sceneOf(stage: string, folder: string): LevelScene {
  const read = (file: string) => {
    const full = path.join(folder, file);
    // A missing file reads as empty, which leaves its fields undefined, `place` 0 and `festive`
    // false.
    return existsSync(full) ? readFileSync(full, 'utf8') : '';
  };
  const [row, pictures] = [read('row.ts'), read('pictures.ts')];
  const word = (text: string, name: string) => new RegExp(`\\b${name}: '([^']+)'`).exec(text)?.[1];
  return {
    stage,
    family: path.basename(path.dirname(folder)),
    place: Number(/\bplace: (\d+)/.exec(row)?.[1] ?? 0),
    tag: word(row, 'tag'),
    wish: word(read('sounds.ts'), 'bgm'),
    time: word(pictures, 'time'),
    weather: word(pictures, 'weather'),
    where: /\bplace\('([^']+)'/.exec(pictures)?.[1],
    festive: /\bfestive: true/.test(pictures),
  };
}
