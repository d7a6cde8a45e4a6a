/** What the recipes of one tree of sources draw: told to `looks.ts`, which also asks an older tree, in a process of its own. */
import fs from 'node:fs';
import path from 'node:path';
import { folders, plan } from '../../kit/bake/bake.ts';
import { BANNERS, recipeFile } from '../../kit/bake/folders.ts';
import { hashOf, stampOf } from '../../kit/bake/stamp.ts';

/** Asked for as `stamps <target>`, `hashes <store> <folder…>` or `drawings <target> <folder/picture…>`. */
export async function main([what, where = '', ...names]: string[]): Promise<void> {
  if (what === 'stamps') fs.writeFileSync(where, JSON.stringify(stamps()));
  if (what === 'hashes') for (const folder of names) await keepHashes(where, folder);
  if (what === 'drawings') fs.writeFileSync(where, JSON.stringify(await drawings(names)));
}

/** Of each folder: what changes with its recipes and all that they import. */
const stamps = () =>
  Object.fromEntries(
    folders().flatMap((folder) => {
      const file = folder === BANNERS ? undefined : recipeFile(folder);
      return file ? [[folder, stampOf(file)]] : [];
    }),
  );

async function keepHashes(store: string, folder: string): Promise<void> {
  const file = recipeFile(folder);
  if (!file) return;
  const hashes: Record<string, string> = {};
  for (const [name, svg] of await drawn(folder)) hashes[name] = hashOf(svg);
  // How the parts of a figure lie and move is seen, too.
  for (const [name, figure] of Object.entries((await plan(folder)).list.figures))
    hashes[`${name}/moves`] = hashOf(JSON.stringify(figure));
  fs.writeFileSync(path.join(store, `${stampOf(file)}.json`), JSON.stringify(hashes));
}

async function drawings(names: readonly string[]): Promise<Record<string, string>> {
  const found: Record<string, string> = {};
  for (const folder of new Set(names.map((name) => name.split('/')[0] ?? '')))
    if (recipeFile(folder))
      for (const [name, svg] of await drawn(folder))
        if (names.includes(`${folder}/${name}`)) found[`${folder}/${name}`] = svg;
  return found;
}

async function drawn(folder: string): Promise<[name: string, svg: string][]> {
  const { list, pages } = await plan(folder);
  const placeOf = (page: number, x: number, y: number) => `${page} ${x} ${y}`;
  const all = new Map(
    pages.flatMap(({ places }, page) => places.map(({ item, x, y }) => [placeOf(page, x, y), item.svg] as const)),
  );
  return Object.entries(list.pictures).map(([name, { page, x, y }]) => [name, all.get(placeOf(page, x, y)) ?? '']);
}
