/** Bakes sounds into .cache/assets/audio: lists at once, files when they are wanted, and only what has changed. */
import { existsSync } from 'node:fs';
import fs from 'node:fs/promises';
import path from 'node:path';
import { ASSETS, ROOT } from '../../../scripts/paths.ts';
import type { SoundList } from '../../../src/engine/art.ts';
import { writeWhole } from '../../bake/render.ts';
import type { SoundRecipes } from '../../recipes.ts';
import { levelFolders, levelScenes } from '../levelScenes.ts';
import { levelMusic } from '../moods.ts';
import type { SoundRecipe } from '../recipe.ts';
import { type Plan, planCommon, planFolder } from './plan.ts';
import { renderFile } from './pool.ts';
import type { Job } from './worker.ts';

interface RecipeModule {
  default?: SoundRecipes;
}

/** All sound folders: the common one, the shell's, and one for each stage: 'f21870'. */
export const soundFolders = (): string[] => [
  'common',
  'shell',
  ...[...levelFolders().keys()].map((stage) => `f${stage}`),
];

/** Where a folder's recipes stand, or would stand; nothing for an unknown folder. */
function recipeFile(folder: string): string | undefined {
  if (folder === 'shell') return path.join(import.meta.dirname, '../shell.ts');
  const [, stage] = /^f(\d+)$/.exec(folder) ?? [];
  const place = stage && levelFolders().get(stage);
  return place && path.join(place, 'sounds.ts');
}

/** How the game's voice says each character. */
const VOICE = 'audio/voice.json';

/** Only the table's maker needs to know Chinese, which takes long to load. */
async function writeVoice(): Promise<void> {
  const { writeVoiceTable } = await import('../voice/table.ts');
  await writeVoiceTable(path.join(ASSETS, VOICE));
}

let common: Plan | undefined;
let music: ReadonlyMap<string, string> | undefined;

/** The background music of a level; one that it has written itself stays. */
function musicFor(folder: string, own: SoundRecipe | undefined): SoundRecipe {
  music ??= levelMusic(levelScenes());
  const isOwn = own !== undefined && !(typeof own === 'string' && /^(mood|tune):\w+$/.test(own));
  return isOwn ? own : (music.get(folder.slice(1)) ?? 'none');
}

/** What a folder will hold; nothing for an unknown one. */
async function plan(folder: string): Promise<Plan | undefined> {
  common ??= planCommon();
  if (folder === 'common') return common;
  const file = recipeFile(folder);
  if (!file) return undefined;
  try {
    const { default: own } = existsSync(file) ? ((await import(/* @vite-ignore */ file)) as RecipeModule) : {};
    if (own && own.folder !== folder) throw new Error(`names its folder '${own.folder}', expected '${folder}'`);
    const sounds = folder === 'shell' ? own?.sounds : { ...own?.sounds, bgm: musicFor(folder, own?.sounds.bgm) };
    return planFolder({ folder, sounds: sounds ?? {} }, common.list);
  } catch (error) {
    const reason = error instanceof Error ? error.message : error;
    throw new Error(`${path.relative(ROOT, file)}: ${reason}`, { cause: error });
  }
}

/** Names, files and lengths of a folder's sounds, without making any; also written to where the game looks for it. */
export async function listSounds(folder: string): Promise<SoundList> {
  const planned = await plan(folder);
  if (!planned) throw new Error(`no sound folder '${folder}'`);
  await writeWhole(path.join(ASSETS, 'audio', folder, 'sounds.json'), JSON.stringify(planned.list));
  return planned.list;
}

/** What the folder's own files are made from. */
export const soundJobs = async (folder: string): Promise<Job[]> => [...((await plan(folder))?.files.values() ?? [])];

/** Makes one file below `audio/`, if it is not there yet, and tells where it lies; nothing for a file that no recipe makes. */
export async function bakeSoundFile(file: string): Promise<string | undefined> {
  const target = path.join(ASSETS, file);
  const [, folder = '', name] = file.split('/');
  if (file === VOICE) await writeVoice();
  else if (name === 'sounds.json') {
    if (!(await plan(folder))) return undefined;
    await listSounds(folder);
  } else {
    const job = (await plan(folder))?.files.get(file);
    if (!job) return undefined;
    if (!existsSync(target)) await writeWhole(target, Buffer.from(await renderFile(job)));
  }
  return target;
}

/** Makes everything that a folder's sounds need, the common files among it, and removes what earlier recipes left. */
export async function bakeSounds(folder: string): Promise<SoundList> {
  const list = await listSounds(folder);
  const files = new Set(Object.values(list).flatMap(({ parts }) => parts.map((part) => part.file)));
  await Promise.all([...files].map(bakeSoundFile));
  const own = path.join(ASSETS, 'audio', folder);
  for (const name of await fs.readdir(own))
    if (name.endsWith('.mp3') && !files.has(`audio/${folder}/${name}`))
      await fs.rm(path.join(own, name), { force: true });
  return list;
}

/** Makes all sounds of the game and the table of its voice. */
export async function bakeAllSounds(): Promise<void> {
  await writeVoice();
  // the common folder first: the others borrow from it
  for (const folder of soundFolders()) await bakeSounds(folder);
}
