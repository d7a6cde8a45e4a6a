/** Changed pictures as they were and as they are, side by side; of large ones the part that has changed. */
import { at, line, polygon, stack } from '../../kit/draw/index.ts';
import { clamp, type Rect } from '../../src/engine/core/geometry.ts';
import { Canvas } from '../sketch/Canvas.ts';
import { add } from '../sketch/Painter.ts';
import { Raster } from '../sketch/Raster.ts';
import { tag } from '../sketch/startSheet.ts';

export interface Change {
  /** Folder and picture. */
  name: string;
  /** SVG texts; missing where there was or is none. */
  before?: string | undefined;
  after?: string | undefined;
}

const COLUMNS = 3;
const CELL = { width: 260, height: 210 };
const GAP = 10;
const CAPTION = 22;
const GROUND = 0xddebe6;
/** Sum of the differences of four colours from which a pixel has changed. */
const SEEN = 24;
/** Of a changed place, at least so much around it is shown, in pixels. */
const AROUND = 40;

export async function beforeAfter(changes: readonly Change[]): Promise<Canvas> {
  const [width, height] = [CELL.width * 2 + GAP * 3, CELL.height + CAPTION + GAP];
  const rows = Math.ceil(changes.length / COLUMNS);
  const sheet = new Canvas(width * Math.min(COLUMNS, changes.length), height * rows, 0xffffff);
  const marks = [];
  for (const [i, { name, before, after }] of changes.entries()) {
    const [left, top] = [(i % COLUMNS) * width, Math.floor(i / COLUMNS) * height + CAPTION];
    const [old, fresh] = await Promise.all([before, after].map((svg) => svg && Raster.read(Buffer.from(svg))));
    const part = old && fresh ? changedPart(old, fresh) : undefined;
    for (const [side, raster] of [old, fresh].entries()) {
      const x = left + side * (CELL.width + GAP);
      const cell = new Canvas(CELL.width, CELL.height, GROUND);
      if (raster) lay(cell, part ? raster.cut(part.x, part.y, part.width, part.height) : raster);
      sheet.draw(cell, { a: 1, b: 0, c: 0, d: 1, tx: x, ty: top });
    }
    const edge = left + width - GAP;
    marks.push(at(tag(name, '#3D2436', 15), left + 2, top - 6));
    marks.push(line(polygon([edge, top], [edge, top + CELL.height]), '#3D2436', 1));
  }
  await add(sheet, stack(...marks));
  return sheet;
}

function lay(cell: Canvas, picture: Raster): void {
  const scale = Math.min(1, cell.width / picture.width, cell.height / picture.height);
  const [tx, ty] = [(cell.width - picture.width * scale) / 2, (cell.height - picture.height * scale) / 2];
  cell.draw(picture, { a: scale, b: 0, c: 0, d: scale, tx, ty });
}

/** The box around all pixels that differ, and some room; nothing for pictures of two sizes or without a difference. */
function changedPart(one: Raster, other: Raster): Rect | undefined {
  const { width, height } = one;
  if (width !== other.width || height !== other.height) return undefined;
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i += 4) {
      let apart = 0;
      for (let c = i; c < i + 4; c++) apart += Math.abs((one.data[c] ?? 0) - (other.data[c] ?? 0));
      if (apart < SEEN) continue;
      [left, right] = [Math.min(left, x), Math.max(right, x)];
      [top, bottom] = [Math.min(top, y), Math.max(bottom, y)];
    }
  if (right < 0) return undefined;
  // Grown to the form of a cell, as far as the picture reaches.
  const need = { width: right - left + 2 * AROUND, height: bottom - top + 2 * AROUND };
  const scale = Math.max(need.width / CELL.width, need.height / CELL.height);
  const [across, down] = [
    Math.min(width, Math.ceil(CELL.width * scale)),
    Math.min(height, Math.ceil(CELL.height * scale)),
  ];
  const from = (middle: number, length: number, whole: number) =>
    Math.round(clamp(middle - length / 2, 0, whole - length));
  const [x, y] = [from((left + right) / 2, across, width), from((top + bottom) / 2, down, height)];
  return { x, y, width: across, height: down };
}
