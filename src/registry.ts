/** Turns a path into a prefab that is loaded on demand. The only place that collects folders. */
import { stageOf } from './common/contract.ts';
import type { Prefab } from './engine/scene/prefab.ts';

type Loader = () => Promise<{ default: Prefab }>;

const screens = import.meta.glob<{ default: Prefab }>('./gameScript/screen/*/prefab.ts');
const popups = import.meta.glob<{ default: Prefab }>('./gameScript/popup/*/prefab.ts');
const items = import.meta.glob<{ default: Prefab }>('./gameScript/item/*/prefab.ts');
const levels = import.meta.glob<{ default: Prefab }>('./levels/*/*/scene.ts');

const LEVEL = 'kelta_vok/prefab/level/kelta_vok_level';
const TIP = 'kelta_vok/prefab/tips/kelta_vok_tip';

const loaders = new Map<string, Loader>();
const byFolder = (found: Record<string, Loader>, prefix: string) => {
  for (const [file, load] of Object.entries(found)) loaders.set(prefix + file.split('/').at(-2), load);
};
byFolder(screens, 'prefab/scene/');
byFolder(popups, 'prefab/popup/');
byFolder(items, 'prefab/item/');

for (const [file, load] of Object.entries(levels)) {
  const id = stageOf(file.split('/').at(-2) ?? '');
  loaders.set(LEVEL + id, load);
  if (!file.startsWith('./levels/place/')) continue;
  const solved: Loader = async () => {
    const [{ default: scene }, { solvedPicture }] = await Promise.all([
      load(),
      import('./common/place/solvedPicture.ts'),
    ]);
    return { default: solvedPicture(scene) };
  };
  for (const suffix of ['', '-tip']) loaders.set(TIP + id + suffix, solved);
}

/** Every path that has a prefab. */
export const prefabPaths = (): string[] => [...loaders.keys()];

/** The prefab at a path; rejects when there is none. */
export async function loadPrefab(path: string): Promise<Prefab> {
  const load = loaders.get(path);
  if (!load) throw new Error(`no prefab '${path}'`);
  return (await load().catch(again)).default;
}

/**
 * A browser remembers that a file did not arrive, so it is asked for once more under another address. That does not help
 * where the lost file is one that several share.
 */
async function again(error: unknown): Promise<{ default: Prefab }> {
  const address = /https?:\/\/\S+\.js/.exec(error instanceof Error ? error.message : '')?.[0];
  if (!address) throw error;
  const found = (await import(/* @vite-ignore */ `${address}?again=${++retries}`)) as { default?: Prefab };
  if (!found.default) throw error;
  return { default: found.default };
}
let retries = 0;
