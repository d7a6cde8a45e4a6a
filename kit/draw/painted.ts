/** For tests: draws a drawing with a wide margin and finds out what is really painted. */
import sharp from 'sharp';
import { framed, toSvg } from './compose.ts';
import type { Drawing } from './drawing.ts';

export interface Overhang {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Where the paint begins and ends, relative to the drawing's own box: all 0 when the box is exact, left and top below 0 or right and bottom above 0 when something would be cut. */
export async function painted(drawing: Drawing): Promise<Overhang> {
  const margin = 40;
  const { x, y, width, height } = drawing;
  const wide = framed(drawing, x - margin, y - margin, width + 2 * margin, height + 2 * margin);
  const { data, info } = await sharp(Buffer.from(toSvg(wide)))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const found = { left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity };
  for (let i = 0; i < info.width * info.height; i++) {
    if ((data[i * 4 + 3] ?? 0) < 40) continue;
    const [px, py] = [(i % info.width) - margin, Math.floor(i / info.width) - margin];
    found.left = Math.min(found.left, px);
    found.right = Math.max(found.right, px + 1 - width);
    found.top = Math.min(found.top, py);
    found.bottom = Math.max(found.bottom, py + 1 - height);
  }
  return found;
}
