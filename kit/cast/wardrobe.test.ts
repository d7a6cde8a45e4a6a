/** What somebody puts on can be seen on them, over whatever they have put on before. */
import sharp from 'sharp';
import { expect, it } from 'vitest';
import { framed, toSvg } from '../draw/index.ts';
import { frameOf } from '../figures/board.ts';
import { BODYWEAR, HEADWEAR } from '../people/index.ts';
import type { Rig } from '../recipes.ts';
import { dressUp, type Garment } from './index.ts';

/**
 * Pixels to a unit, for drawing as well as for counting back in changed(). The frame of 400 × 500
 * units becomes 160 × 200 pixels.
 */
const SCALE = 0.4;
/** Square units that have to change: half a hand. */
const LEAST = 400;

/**
 * The frame is the same for every call, so two buffers have equal length and the same byte in both
 * belongs to the same pixel, as changed() needs.
 */
async function seen(figure: Rig, looks: Record<string, number>): Promise<Buffer> {
  const frame = framed(frameOf(figure, 'idle', 0, looks), -200, -480, 400, 500);
  return sharp(Buffer.from(toSvg(frame, SCALE)))
    .raw()
    .toBuffer();
}

function changed(a: Buffer, b: Buffer): number {
  let pixels = 0;
  // Four bytes to a pixel: red, green, blue and alpha.
  for (let i = 0; i < a.length; i += 4) {
    const apart = [0, 1, 2, 3].reduce((sum, k) => sum + Math.abs((a[i + k] ?? 0) - (b[i + k] ?? 0)), 0);
    // The sum can reach 1020; differences up to 60 pass as noise.
    if (apart > 60) pixels++;
  }
  // Back to square units: 64 changed pixels / 0.16 = 400, just enough for LEAST.
  return pixels / SCALE ** 2;
}

it('shows every piece over a coat', async () => {
  const pieces = Object.fromEntries<Garment>([
    ...[...BODYWEAR, ...HEADWEAR].map((piece): [string, Garment] => [String(piece), piece]),
    ['gloves', { gloves: '#5CC94C' }],
    ['shirt', { outfit: 'shirt', only: 'top' }],
    ['trousers', { legs: '#5CC94C', only: 'legs' }],
  ]);
  const { she } = dressUp('she', 'xuKe', { outfit: 'vest' }, { coat: { outfit: 'coat' }, ...pieces });
  const coat = await seen(she as Rig, { coat: 1 });
  // Collected rather than failing at once, so that one run names all hidden pieces.
  const hidden: string[] = [];
  for (const piece of Object.keys(pieces)) {
    const both = await seen(she as Rig, { coat: 1, [piece]: 1 });
    if (changed(coat, both) < LEAST) hidden.push(piece);
  }
  expect(hidden).toEqual([]);
});
