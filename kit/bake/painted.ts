/** Notes where pictures are painted: on things that a token changes, since drops meet what is seen, and how busy grounds are, where marks keep off. */
import sharp from 'sharp';
import { BUSY_CELL, GROUND, PAINTED_CELLS, type PictureEntry } from '../../src/engine/art.ts';
import type { FolderPlan, Job } from './plan.ts';

/** '3new' and '3old' are what becomes of the thing '3'. */
const CHANGED = /^\d+(new|old)$/;
/** What is larger than this is scenery. */
const LARGEST = 900;
/** Pixels that are looked at for each side of a cell. */
const FINE = 4;
/** Of 255: so much of a cell is painted, at least. */
const SEEN = 90;
/** Pixels that are looked at for each side of a cell of a ground. */
const SPOTS = 8;
/** So much change for each step from '0' to 'f'. */
const BUSIEST = 3;

export async function notePainted({ list, pages }: FolderPlan): Promise<void> {
  const entries = Object.entries(list.pictures);
  const isChanged = entries.some(([name]) => CHANGED.test(name));
  await Promise.all(
    entries.map(async ([name, entry]) => {
      if (name === 'banner' || name.includes('/')) return;
      const isGround = entry.width * entry.height > GROUND;
      const isThing = isChanged && Math.max(entry.width, entry.height) <= LARGEST;
      if (!isGround && !isThing) return;
      const job = pages[entry.page]?.places.find(({ x, y }) => x === entry.x && y === entry.y)?.item;
      if (!job) return;
      if (isThing) entry.painted = await cellsOf(job);
      if (isGround) entry.busy = await busyOf(job, entry);
    }),
  );
}

/** From plain walls ('0') to faces and lettering ('f'), cell by cell: how much changes from one spot to the next. */
async function busyOf({ svg, width }: Job, entry: PictureEntry): Promise<string> {
  const [columns, rows] = [Math.round(entry.width / BUSY_CELL), Math.round(entry.height / BUSY_CELL)];
  const [across, down] = [columns * SPOTS, rows * SPOTS];
  const grey = await sharp(Buffer.from(svg), { unlimited: true, density: Math.max((72 * across * 2) / width, 1) })
    .flatten({ background: '#808080' })
    .resize(across, down, { fit: 'fill' })
    .greyscale()
    .raw()
    .toBuffer();
  const sums = new Float64Array(columns * rows);
  for (let y = 0; y < down - 1; y++) {
    for (let x = 0; x < across - 1; x++) {
      const at = y * across + x;
      const here = grey[at] ?? 0;
      const change = Math.abs(here - (grey[at + 1] ?? 0)) + Math.abs(here - (grey[at + across] ?? 0));
      const cell = Math.floor(y / SPOTS) * columns + Math.floor(x / SPOTS);
      sums[cell] = (sums[cell] ?? 0) + change;
    }
  }
  return [...sums].map((sum) => Math.min(15, Math.round(sum / SPOTS ** 2 / BUSIEST)).toString(16)).join('');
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
