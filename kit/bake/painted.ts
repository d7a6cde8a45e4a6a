/** Notes where things are painted that a token can change: what is dropped on them meets what is seen, not a box. */
import sharp from 'sharp';
import { PAINTED_CELLS } from '../../src/engine/art.ts';
import type { FolderPlan, Job } from './plan.ts';

/** '3new' and '3old' are what becomes of the thing '3'. */
const CHANGED = /^\d+(new|old)$/;
/** What is larger than this is scenery. */
const LARGEST = 900;
/** Pixels that are looked at for each side of a cell. */
const FINE = 4;
/** Of 255: so much of a cell is painted, at least. */
const SEEN = 90;

/** Only folders with such things have these notes. */
export async function notePainted({ list, pages }: FolderPlan): Promise<void> {
  const entries = Object.entries(list.pictures);
  if (!entries.some(([name]) => CHANGED.test(name))) return;
  await Promise.all(
    entries.map(async ([name, entry]) => {
      if (name === 'banner' || name.includes('/') || Math.max(entry.width, entry.height) > LARGEST) return;
      const job = pages[entry.page]?.places.find(({ x, y }) => x === entry.x && y === entry.y)?.item;
      if (job) entry.painted = await cellsOf(job);
    }),
  );
}

async function cellsOf({ svg, width, height }: Job): Promise<string> {
  const side = PAINTED_CELLS * FINE;
  const density = Math.max((72 * side) / Math.max(width, height), 1);
  const cells = await sharp(Buffer.from(svg), { unlimited: true, density })
    .ensureAlpha()
    .extractChannel('alpha')
    .resize(PAINTED_CELLS, PAINTED_CELLS, { fit: 'fill', kernel: 'linear' })
    .raw()
    .toBuffer();
  const rows = Array.from({ length: PAINTED_CELLS }, (_, row) => {
    const start = row * PAINTED_CELLS;
    const bits = [...cells.subarray(start, start + PAINTED_CELLS)].map((alpha) => (alpha > SEEN ? '1' : '0'));
    return Number.parseInt(bits.join(''), 2)
      .toString(16)
      .padStart(PAINTED_CELLS / 4, '0');
  });
  return rows.join('');
}
