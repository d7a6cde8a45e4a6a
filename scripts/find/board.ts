/** A board of drawings in equal cells, each with its name below. */
import sharp from 'sharp';
import { at, type Drawing, fill, framed, path, stack, toSvg, words } from '../../kit/draw/index.ts';
import type { Item } from './catalogue.ts';

export interface BoardOptions {
  columns?: number;
  /** Side of a cell in pixels. */
  cell?: number;
}

/** The PNG; nothing when none of the items can be drawn without being told more. */
export async function board(
  items: readonly Item[],
  { columns = 10, cell = 140 }: BoardOptions = {},
): Promise<Buffer | undefined> {
  const drawn = items.flatMap(({ name, draw }) => {
    const drawing = draw?.();
    return drawing?.svg ? [{ name: name.replace(/\(\)$/, ''), drawing }] : [];
  });
  if (!drawn.length) return undefined;
  const across = Math.min(columns, drawn.length);
  const [width, height] = [across * cell, Math.ceil(drawn.length / across) * cell];
  const cells = drawn.map(({ name, drawing }, i) => {
    const [x, y] = [((i % across) + 0.5) * cell, Math.floor(i / across) * cell];
    return stack(inside(drawing, x, y + cell / 2 - 10, cell - 34), at(letters(name, cell - 6), x, y + cell - 12));
  });
  const ground = fill(path`M0,0h${width}v${height}h${-width}z`, '#DDEBE6');
  const sheet = framed(stack(ground, ...cells), 0, 0, width, height);
  return sharp(Buffer.from(toSvg(sheet)), { unlimited: true })
    .png({ palette: true })
    .toBuffer();
}

/** A drawing brought into a square around (x, y). */
function inside(drawing: Drawing, x: number, y: number, size: number): Drawing {
  const scale = Math.min(1, size / Math.max(drawing.width, drawing.height));
  const [cx, cy] = [drawing.x + drawing.width / 2, drawing.y + drawing.height / 2];
  return at(drawing, x - cx * scale, y - cy * scale, { scale });
}

const letters = (name: string, width: number): Drawing => words(name, 14, { width });
