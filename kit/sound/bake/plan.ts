/** Tells what a folder's sounds will be, before any of them is made: names, lengths and files. */
import path from 'node:path';
import type { SoundEntry, SoundList } from '../../../src/engine/art.ts';
import { hashOf, stampOf } from '../../bake/stamp.ts';
import type { SoundRecipes } from '../../recipes.ts';
import { effects } from '../effects.ts';
import { hasPitch } from '../instruments.ts';
import type { SoundRecipe } from '../recipe.ts';
import { loopSeconds, soundSeconds } from '../seconds.ts';
import { tuneSeconds } from '../tune.ts';
import { tunes } from '../tunes.ts';
import { margin } from './master.ts';
import { joinSounds } from './names.ts';
import type { Baked } from './render.ts';
import type { Job } from './worker.ts';

export interface Plan {
  list: SoundList;
  /** What each file of the folder is made from, by its path below the asset root. */
  files: ReadonlyMap<string, Job>;
}

/** The folder of all common sounds; music has `tune:` before its name. */
export function planCommon(): Plan {
  const music = Object.entries(tunes).map(([name, tune]) => [`tune:${name}`, tune] as const);
  // music takes longest to make, so it comes first
  return planOwn('common', [...music, ...Object.entries(effects)]);
}

/** A folder of recipes, some of which may only name common sounds. */
export function planFolder({ folder, sounds }: SoundRecipes, common: SoundList): Plan {
  const own: [string, Baked][] = [];
  const borrowed: SoundList = {};
  for (const [name, recipe] of Object.entries(sounds)) {
    if (!isName(recipe)) own.push([name, recipe]);
    else borrowed[name] = borrow(name, recipe, common);
  }
  const { list, files } = planOwn(folder, own);
  return { list: { ...borrowed, ...list }, files };
}

const isName = (recipe: SoundRecipe): recipe is string => typeof recipe === 'string';

function borrow(name: string, text: string, common: SoundList): SoundEntry {
  try {
    return joinSounds(text, (wanted) => (Object.hasOwn(common, wanted) ? common[wanted] : undefined));
  } catch (error) {
    throw new Error(`'${name}': ${error instanceof Error ? error.message : error}`, {
      cause: error,
    });
  }
}

function planOwn(folder: string, recipes: readonly (readonly [name: string, recipe: Baked])[]): Plan {
  // a file changes its name with its recipe and with the code that renders it
  const kit = stampOf(path.join(import.meta.dirname, 'render.ts'));
  const list: SoundList = {};
  const files = new Map<string, Job>();
  for (const [name, recipe] of recipes) {
    const plain = name.replace(/[^\w]+/g, '-').replace(/^-|-$/g, '') || 'sound';
    const file = `audio/${folder}/${plain}-${hashOf(name, JSON.stringify(recipe), kit).slice(0, 8)}.mp3`;
    files.set(file, { name, recipe });
    list[name] = entryOf(recipe, file);
  }
  return { list, files };
}

function entryOf(recipe: Baked, file: string): SoundEntry {
  // a speed of its own means that players keep it: what has notes stays in tune with the music
  const parts = [isTuned(recipe) ? { file, rate: 1 } : { file }];
  if ('tracks' in recipe) return { class: 'music', parts, ...endless(tuneSeconds(recipe)) };
  const [kind] = recipe;
  if (kind === 'ui' || kind === 'fx' || kind === 'win') return { class: kind, parts, seconds: soundSeconds(recipe) };
  return { class: 'bed', parts, ...endless(loopSeconds(kind) ?? 0) };
}

const isTuned = (recipe: Baked): boolean =>
  !('tracks' in recipe) &&
  recipe.some((layer) => typeof layer === 'object' && layer.kind === 'notes' && hasPitch(layer.instrument));

const endless = (seconds: number) => ({ seconds, loop: { start: margin, end: margin + seconds } });
