/** Which picture folders the game has, and the recipe file behind each. */
import fs from 'node:fs';
import path from 'node:path';
import { ROOT } from '../../scripts/paths.ts';

/** The cards' pictures of all stages; it has no recipe file of its own. */
export const BANNERS = 'banner';
const LEVELS = path.join(ROOT, 'src/levels');
const OWN = ['shell', 'common'];

function subFolders(folder: string): string[] {
  if (!fs.existsSync(folder)) return [];
  return fs
    .readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);
}

/** Stage numbers with pictures of their own, and their recipe files. */
export function stageRecipes(): Map<string, string> {
  const found = new Map<string, string>();
  for (const family of subFolders(LEVELS)) {
    for (const stage of subFolders(path.join(LEVELS, family))) {
      const file = path.join(LEVELS, family, stage, 'pictures.ts');
      if (!fs.existsSync(file)) continue;
      const other = found.get(stage);
      if (other) throw new Error(`stage ${stage} has two recipe files: ${other} and ${file}`);
      found.set(stage, file);
    }
  }
  return found;
}

/** All picture folders: the shell's, the common one, one for each stage that has pictures, and the banners. */
export function folders(): string[] {
  return [...OWN, ...[...stageRecipes().keys()].sort().map((stage) => `f${stage}`), BANNERS];
}

/** The recipe file of a folder; nothing for an unknown one. */
export function recipeFile(folder: string): string | undefined {
  if (OWN.includes(folder)) return path.join(ROOT, 'kit', folder, 'pictures.ts');
  return folder.startsWith('f') ? stageRecipes().get(folder.slice(1)) : undefined;
}
