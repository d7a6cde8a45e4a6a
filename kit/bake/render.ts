/** Draws pages: SVG texts in, WebP files out. */
import fs from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import type { Job, PagePlan } from './plan.ts';

const CHANNELS = 4;
/** More effort makes files no smaller; edges need no more of their transparency than this. */
const PLAIN = { effort: 4, alphaQuality: 70 };
const FLAT = { nearLossless: true, quality: 20, effort: 6 };

/** Written under a name of its own first: nobody ever sees half a file, however many write at once. */
export async function writeWhole(file: string, content: string | Buffer): Promise<void> {
  await fs.mkdir(path.dirname(file), { recursive: true });
  const draft = `${file}.${process.pid}.${Math.random().toString(36).slice(2)}`;
  await fs.writeFile(draft, content);
  await fs.rename(draft, file);
}

async function draw({ key, svg, width, height }: Job): Promise<Buffer> {
  try {
    // The edge goes on by one pixel, so that a picture scaled on the screen does not fade at its rim.
    const edge = { top: 1, bottom: 1, left: 1, right: 1, extendWith: 'copy' } as const;
    const image = sharp(Buffer.from(svg), { unlimited: true }).ensureAlpha().extend(edge);
    const { data, info } = await image.raw().toBuffer({ resolveWithObject: true });
    if (info.width !== width + 2 || info.height !== height + 2)
      throw new Error(`came out ${info.width} × ${info.height}`);
    return data;
  } catch (error) {
    throw new Error(`picture "${key}" cannot be drawn: ${error instanceof Error ? error.message : error}`);
  }
}

/** The finished file of a page. */
export async function drawPage(page: PagePlan): Promise<Buffer> {
  const { width, height, places } = page;
  const options = page.quality === 'flat' ? FLAT : { quality: page.quality, ...PLAIN };
  const [only] = places;
  if (places.length === 1 && only && only.item.width === width && only.item.height === height) {
    return sharp(Buffer.from(only.item.svg), { unlimited: true }).webp(options).toBuffer();
  }
  const pixels = Buffer.alloc(width * height * CHANNELS);
  await Promise.all(
    places.map(async ({ item, x, y }) => {
      const drawn = await draw(item);
      const row = (item.width + 2) * CHANNELS;
      for (let line = 0; line < item.height + 2; line++) {
        drawn.copy(pixels, ((y - 1 + line) * width + x - 1) * CHANNELS, line * row, (line + 1) * row);
      }
    }),
  );
  return sharp(pixels, { raw: { width, height, channels: CHANNELS } })
    .webp(options)
    .toBuffer();
}
