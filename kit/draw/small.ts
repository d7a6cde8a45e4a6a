/** Drawings at other sizes: fitted into a box, and small ones whose ink stays as thick as everybody's. */
import { grow } from './box.ts';
import { INK } from './colour.ts';
import { at, centred } from './compose.ts';
import type { Drawing } from './drawing.ts';
import { OUTLINE } from './shape.ts';

/** Wider strokes than this are limbs with their outline: those get the same rim, not a share of their width. */
const LIMB = 12;

/** The drawing at a smaller size, its outline as thick as ever: for people far away and in crowds. What grows, grows with its ink. */
export function small(drawing: Drawing, scale: number): Drawing {
  const more = Math.min(Math.max(1 / scale, 1), 2.4);
  const svg = drawing.svg.replace(/<[^>]*stroke="(#[0-9A-Fa-f]{6})"[^>]*>/g, (tag, colour: string) =>
    colour.toUpperCase() !== INK.toUpperCase()
      ? tag
      : tag.replace(/stroke-width="([\d.]+)"/, (_, text: string) => {
          const width = Number(text);
          const wide = width < LIMB || tag.startsWith('<use') ? width * more ** 0.8 : width + 2 * OUTLINE * (more - 1);
          return `stroke-width="${Math.round(wide * 100) / 100}"`;
        }),
  );
  return at({ ...grow(drawing, OUTLINE * (more - 1)), svg }, 0, 0, { scale });
}

/** The drawing as large as fits into a width and a height, its origin in its middle. */
export function fit(drawing: Drawing, width: number, height: number): Drawing {
  const scale = Math.min(width / drawing.width, height / drawing.height);
  return centred(scale < 0.75 ? small(drawing, scale) : at(drawing, 0, 0, { scale }));
}
