/** Contact sheets: every picture of a folder with its name and size, for looking at. */
import path from 'node:path';
import sharp from 'sharp';
import { ASSETS, CACHE } from '../../scripts/paths.ts';
import type { PictureList } from '../../src/engine/art.ts';
import { C, WALL } from '../draw/colour.ts';
import { at, framed, stack, toSvg } from '../draw/compose.ts';
import { words } from '../draw/lettering.ts';
import { fill, roundRect } from '../draw/shape.ts';
import { bakeFolder } from './bake.ts';
import { writeWhole } from './render.ts';

/**
 * The picture box leaves 18 free on either side of a cell, (176 - 140) / 2. It starts 8 below the
 * cell's top and ends at 148, above the two captions at 158 and 175. Those are measured up from
 * the cell's bottom, so a taller box needs a taller cell.
 */
const CELL = { width: 176, height: 190, picture: 140 };
const COLUMNS = 10;

/** One line for each name that the game can ask for: what it is and how large. */
function namesOf({ pictures, figures }: PictureList): string {
  const lines = Object.entries(pictures).map(([name, { width, height, borders }]) => {
    const corners = borders ? `  stretches: ${Object.values(borders).join(' ')}` : '';
    return `${name.padEnd(28)}${Math.round(width)} x ${Math.round(height)}${corners}`;
  });
  const moves = Object.entries(figures).map(([name, figure]) => {
    return `${name.padEnd(28)}${figure.width} x ${figure.height}  moves: ${Object.keys(figure.moves).join(' ')}`;
  });
  return `${[...lines, ...moves].join('\n')}\n`;
}

/** Writes .cache/shots/sheet-<folder>.png from the baked files, as the game will show them, and a list of their names. */
export async function writeSheet(folder: string): Promise<string> {
  // Baking has to be finished first: the pages that are cut up below come from the list it
  // returns.
  const list = await bakeFolder(folder);
  await writeWhole(path.join(CACHE, 'shots', `sheet-${folder}.txt`), namesOf(list));
  const entries = Object.entries(list.pictures);
  // 23 pictures need three rows, which makes 1760 x 570. The width stays the same however few
  // there are.
  const size = { width: CELL.width * COLUMNS, height: CELL.height * Math.ceil(entries.length / COLUMNS) };
  // Captions and pictures both find their cell by the index in entries, which keeps them together:
  // index 23 is column 3 of row 2, so x 528, y 380.
  const place = (i: number) => ({ x: (i % COLUMNS) * CELL.width, y: Math.floor(i / COLUMNS) * CELL.height });

  const names = entries.map(([key, { width, height, borders }], i) => {
    const { x, y } = place(i);
    const measure = `${Math.round(width)}x${Math.round(height)}${borders ? ' stretches' : ''}`;
    // As the number of columns is even, the two colours form upright stripes: 3 and 13 are both
    // sky.
    return stack(
      at(fill(roundRect(4, 4, CELL.width - 8, CELL.height - 8, 10), i % 2 ? WALL.sky : WALL.mint), x, y),
      at(words(key, 15, { width: CELL.width - 14 }), x + CELL.width / 2, y + CELL.height - 32),
      at(words(measure, 12, { colour: C.purple, width: CELL.width - 14 }), x + CELL.width / 2, y + CELL.height - 15),
    );
  });
  const pictures = await Promise.all(
    entries.map(async ([, entry], i) => {
      const file = path.join(ASSETS, folder, list.pages[entry.page] ?? '');
      // These are pixels of the shared page, so the cut must come before the resize.
      const cut = sharp(file).extract({ left: entry.x, top: entry.y, width: entry.w, height: entry.h });
      const input = await cut
        .resize({ width: CELL.picture, height: CELL.picture, fit: 'inside', withoutEnlargement: true })
        .png()
        .toBuffer();
      // The size is read back because shrinking may have changed it: a cut of 280 x 140 becomes
      // 140 x 70 and lands 18 right of and 43 below its cell's corner.
      const { width = 0, height = 0 } = await sharp(input).metadata();
      const { x, y } = place(i);
      const left = Math.round(x + (CELL.width - width) / 2);
      return { input, left, top: Math.round(y + 8 + (CELL.picture - height) / 2) };
    }),
  );
  const ground = sharp(Buffer.from(toSvg(framed(stack(names), 0, 0, size.width, size.height))));
  const target = path.join(CACHE, 'shots', `sheet-${folder}.png`);
  await writeWhole(target, await ground.composite(pictures).png({ palette: true }).toBuffer());
  return target;
}
