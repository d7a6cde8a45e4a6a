/** Finds icons for recipes: `node scripts/run.mjs kit/draw/find.ts tea cup` prints the names and draws them side by side. */
import fs from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { at, framed, stack, toSvg } from './compose.ts';
import { prop } from './icon.ts';
import { iconNames } from './icons/store.ts';
import { words } from './lettering.ts';
import { fill, path } from './shape.ts';

/**
 * Collects the icon names of three sources, keeps those that contain any of the wanted words,
 * prints them all and paints the first 120 as a labelled sheet. The names are written in the form
 * that `prop` takes, so they can be copied into a recipe. Without a match it stops before anything
 * is written.
 */
const FOLDER = fileURLToPath(new URL('../../.cache/shots/', import.meta.url));
const COLUMNS = 10;
const CELL = 130;

export async function main(wanted: string[]): Promise<void> {
  const fits = (name: string) =>
    wanted.some((word) => name.includes(word)) && !/skin-tone|-tone\d|(dark|light|medium)$/.test(name);
  const names = [
    ...iconNames('noto'),
    ...iconNames('fluent-emoji-flat').map((name) => `fluent:${name}`),
    ...iconNames('ph')
      .filter((name) => name.endsWith('-duotone'))
      .map((name) => `ph:${name.replace('-duotone', '')}`),
  ].filter(fits);
  console.log(names.join('  ') || 'nothing found');
  // Twelve rows at most; the printed list is not cut.
  const shown = names.slice(0, COLUMNS * 12);
  if (!shown.length) return;
  const cells = shown.map((name, i) => {
    // Middle of the cell: number 12 is in column 2, row 1, so (325, 195).
    const [x, y] = [((i % COLUMNS) + 0.5) * CELL, (Math.floor(i / COLUMNS) + 0.5) * CELL];
    return at(stack(at(prop(name, 80), 0, -10), at(words(name, 15, { width: CELL - 8 }), 0, 50)), x, y);
  });
  const [width, height] = [COLUMNS * CELL, Math.ceil(shown.length / COLUMNS) * CELL];
  const sheet = framed(stack(fill(path`M0,0h${width}v${height}h${-width}z`, '#DDEBE6'), cells), 0, 0, width, height);
  await fs.mkdir(FOLDER, { recursive: true });
  await sharp(Buffer.from(toSvg(sheet)))
    .png()
    .toFile(`${FOLDER}icons.png`);
  console.log(`${FOLDER}icons.png`);
}
