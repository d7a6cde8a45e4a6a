/** Bakes picture folders into .cache/assets: a list first, pages when they are wanted, and only what has changed. */
import { execFile } from 'node:child_process';
import fs from 'node:fs/promises';
import os from 'node:os';
import path from 'node:path';
import { promisify } from 'node:util';
import { ASSETS, CACHE, ROOT } from '../../scripts/paths.ts';
import type { PictureList } from '../../src/engine/art.ts';
import type { PictureRecipes } from '../recipes.ts';
import { CARD, toCard } from '../ui/card.ts';
import { BANNERS, folders, recipeFile, stageRecipes } from './folders.ts';
import { notePainted } from './painted.ts';
import { type FolderPlan, PIXELS, type PictureGroup, planFolder } from './plan.ts';
import { drawPage, writeWhole } from './render.ts';
import { stampOf } from './stamp.ts';

export { folders };

/** What a recipe file exports. */
interface RecipeModule {
  default?: PictureRecipes;
  /** Pictures that are loaded together; one group when left out. */
  groups?: Record<string, PictureGroup>;
}

/** Six card pictures are loaded with the first screen: a little smaller than others. */
const CARDS: PictureGroup = { pictures: ['banner'], upTo: 0, quality: 76 };
const BAKER = import.meta.dirname;

const running = new Map<string, Promise<unknown>>();

/** Two that ask for the same thing at once get the same work. */
function once<T>(what: string, work: () => Promise<T>): Promise<T> {
  const known = running.get(what) as Promise<T> | undefined;
  if (known) return known;
  const started = work().finally(() => running.delete(what));
  running.set(what, started);
  return started;
}

async function exists(file: string): Promise<boolean> {
  return fs.access(file).then(
    () => true,
    () => false,
  );
}

function recipeOf(folder: string): string {
  const file = recipeFile(folder);
  if (!file) throw new Error(`no picture folder "${folder}"`);
  return file;
}

const stampOfFolder = (file: string) => stampOf(file, path.join(BAKER, 'bake.ts'));

/** The last folder planned: its list is often followed by its pictures. */
let lastPlan: { folder: string; plan: FolderPlan } | undefined;

/** What a folder's recipes draw, and where it lies on the pages. */
export function plan(folder: string): Promise<FolderPlan> {
  if (lastPlan?.folder === folder) return Promise.resolve(lastPlan.plan);
  return once(`plan ${folder}`, async () => {
    const made = await planAnew(folder);
    await notePainted(made);
    lastPlan = { folder, plan: made };
    return made;
  });
}

async function planAnew(folder: string): Promise<FolderPlan> {
  const file = recipeOf(folder);
  const where = path.relative(ROOT, file);
  try {
    const { default: recipes, groups } = (await import(/* @vite-ignore */ file)) as RecipeModule;
    if (!recipes) throw new Error('has no default export');
    if (recipes.folder !== folder) throw new Error(`names its folder "${recipes.folder}", expected "${folder}"`);
    const { banner } = recipes.pictures;
    if (!banner || !('svg' in banner)) return planFolder(folder, recipes.pictures, groups);
    return planFolder(folder, { ...recipes.pictures, banner: toCard(banner) }, { card: CARDS, ...groups });
  } catch (error) {
    throw new Error(`${where}: ${error instanceof Error ? error.message : error}`, { cause: error });
  }
}

/** The list of a folder, without drawing anything; also written to where the game looks for it. */
export function listFolder(folder: string): Promise<PictureList> {
  return once(`list ${folder}`, async () => {
    const target = path.join(ASSETS, folder, 'pictures.json');
    if (folder === BANNERS) {
      const list = listBanners();
      await writeWhole(target, JSON.stringify(list));
      return list;
    }
    const stamp = stampOfFolder(recipeOf(folder));
    const note = path.join(CACHE, 'bake', `${folder}.txt`);
    const before = await fs.readFile(note, 'utf8').catch(() => '');
    if (before === stamp && (await exists(target))) {
      return JSON.parse(await fs.readFile(target, 'utf8')) as PictureList;
    }
    const { list } = await plan(folder);
    await writeWhole(target, JSON.stringify(list));
    await writeWhole(note, stamp);
    return list;
  });
}

const filesOf = ({ pages, traditional = {} }: PictureList) => [...pages, ...Object.values(traditional)];

/** Every banner has the same size, so the list needs no recipe to be read. */
function listBanners(): PictureList {
  const traditional: Record<number, string> = {};
  const list: PictureList = { folder: BANNERS, pages: [], traditional, pictures: {}, figures: {} };
  const size = { w: CARD.width * PIXELS, h: CARD.height * PIXELS, ...CARD };
  for (const [stage, file] of stageRecipes()) {
    list.pictures[stage] = { page: list.pages.length, x: 0, y: 0, ...size };
    const name = `${stage}-${stampOfFolder(file)}`;
    traditional[list.pages.length] = `${name}-tc.webp`;
    list.pages.push(`${name}.webp`);
  }
  return list;
}

/** A stage's banner is drawn once, in the stage's own folder. */
async function bakeBanner(page: string): Promise<void> {
  const stage = page.split('-')[0] ?? '';
  const { list } = await plan(`f${stage}`);
  const index = list.pictures.banner?.page ?? -1;
  const file = (page.endsWith('-tc.webp') && list.traditional?.[index]) || list.pages[index];
  if (!file) throw new Error(`stage ${stage} has no picture "banner" for its card`);
  await bakePage(`f${stage}`, file);
  await writeWhole(path.join(ASSETS, BANNERS, page), await fs.readFile(path.join(ASSETS, `f${stage}`, file)));
}

function bakePage(folder: string, page: string): Promise<void> {
  return once(`page ${folder}/${page}`, async () => {
    const target = path.join(ASSETS, folder, page);
    if (await exists(target)) return;
    if (folder === BANNERS) return bakeBanner(page);
    const { pages, others } = await plan(folder);
    const planned = [...pages, ...others].find(({ file }) => file === page);
    if (!planned) throw new Error(`no page "${page}" in folder "${folder}"`);
    await writeWhole(target, await drawPage(planned));
  });
}

/**
 * Makes one file of a folder ready ('f21870/pictures.json', 'banner/21870-….webp') and returns its path.
 * Nothing for a file that no recipe makes.
 */
export async function bakeFile(file: string): Promise<string | undefined> {
  const [folder = '', name = '', ...more] = file.split('/');
  if (more.length || !folders().includes(folder)) return undefined;
  const list = await listFolder(folder);
  if (name !== 'pictures.json') {
    if (!filesOf(list).includes(name)) return undefined;
    await bakePage(folder, name);
  }
  return path.join(ASSETS, folder, name);
}

/** Bakes a whole folder and removes what it no longer has. */
export function bakeFolder(folder: string): Promise<PictureList> {
  return once(`bake ${folder}`, async () => {
    const list = await listFolder(folder);
    const pages = filesOf(list);
    await Promise.all(pages.map((page) => bakePage(folder, page)));
    const wanted = new Set(['pictures.json', ...pages]);
    for (const name of await fs.readdir(path.join(ASSETS, folder))) {
      // Files that somebody is writing right now end differently.
      if (/\.(webp|json)$/.test(name) && !wanted.has(name))
        await fs.rm(path.join(ASSETS, folder, name), { force: true });
    }
    return list;
  });
}

/** Runs this baker for some folders in a process of its own, so that all cores draw. */
async function bakeApart(some: readonly string[], options: readonly string[]): Promise<void> {
  const runner = path.join(ROOT, 'scripts/run.mjs');
  const command = [runner, path.join(BAKER, 'main.ts'), ...some, ...options, '--alone'];
  await promisify(execFile)(process.execPath, command, { cwd: ROOT, maxBuffer: 1 << 26 }).catch(
    (error: { stderr?: string }) => {
      throw new Error(error.stderr?.trim() || String(error));
    },
  );
}

/** Bakes the named folders, all when none is named, on all cores; with `lists` only their lists. */
export async function bakeAll(some: readonly string[] = folders(), { lists = false } = {}): Promise<void> {
  // The banners come last: they are copies.
  const levels = some.filter((folder) => folder !== BANNERS);
  const cores = Math.min(os.availableParallelism(), Math.ceil(levels.length / 2));
  const shares = Array.from({ length: cores }, (_, core) => levels.filter((_, i) => i % cores === core));
  const done = await Promise.allSettled(shares.map((share) => bakeApart(share, lists ? ['--lists'] : [])));
  const failed = done.flatMap((one) => (one.status === 'rejected' ? [String(one.reason.message)] : []));
  if (failed.length) throw new Error(failed.join('\n'));
  if (some.includes(BANNERS)) await (lists ? listFolder(BANNERS) : bakeFolder(BANNERS));
}
