/** Words inside baked pictures, as outlines: shop signs, book titles, the letters on a blackboard. */
import type { PathCommand } from 'opentype.js';
import { toTraditional } from '../../src/framework/utils/traditional.ts';
import { grow, pathBox } from './box.ts';
import { INK } from './colour.ts';
import { at, NOTHING } from './compose.ts';
import type { Drawing } from './drawing.ts';
import { type Face, glyph, placed } from './glyphs.ts';
import { n } from './shape.ts';

/** The commands as path text; the library's own writer joins numbers that round to zero. */
function outline(commands: PathCommand[]): string {
  return commands
    .map((step) => {
      const points = [step.x1, step.y1, step.x2, step.y2, step.x, step.y].filter((value) => value !== undefined);
      return step.type + points.map(n).join(' ');
    })
    .join('');
}

export interface WordsOptions {
  colour?: string;
  /** Colour and visible width of an outline around the letters. */
  ink?: string;
  line?: number;
  /** Words wider than this are set smaller. */
  width?: number;
  /** Extra space between letters, as a share of the size. */
  spacing?: number;
  turn?: number;
}

/** What stands on pictures otherwise for those who read traditional characters: the outline of some words, and who draws it. */
const otherwise = new Map<string, () => string>();

/** The same drawing with its words in traditional characters. */
export function inTraditional(svg: string): string {
  return svg.replace(/(?<= d=")[^"]+/g, (path) => otherwise.get(path)?.() ?? path);
}

/** The outline of a line of words, its pen starting at 0. */
function written(text: string, size: number, spacing: number): string {
  const outlines: string[] = [];
  let pen = 0;
  for (const character of text) {
    const face: Face = character < '\u0250' ? 'latin' : 'black';
    const found = glyph(face, character);
    if (!found) throw new Error(`no letter "${character}" in the fonts, wanted for "${text}"`);
    outlines.push(outline(placed(found, pen, 0, size)));
    pen += (found.advance + spacing) * size;
  }
  return outlines.join('');
}

/** One line of words, centred on the origin; `size` is the height of a Chinese character. */
export function words(text: string, size: number, options: WordsOptions = {}): Drawing {
  const { colour = INK, ink = INK, line = 0, width = Infinity, spacing = 0, turn = 0 } = options;
  const path = written(text, size, spacing);
  if (!path) return NOTHING;
  const other = toTraditional(text);
  if (other !== text) otherwise.set(path, () => written(other, size, spacing));
  const box = pathBox(path);
  const stroke = line
    ? `<path d="${path}" fill="${ink}" stroke="${ink}" stroke-width="${n(line * 2)}" stroke-linejoin="round"/>`
    : '';
  const drawn = { svg: `${stroke}<path d="${path}" fill="${colour}"/>`, ...grow(box, line) };
  const scale = Math.min(1, width / drawn.width);
  // The baseline stays where the size puts it, so that words of one line of signs stand level.
  const middle = -0.36 * size;
  return at(at(drawn, -(box.x + box.width / 2) * scale, -middle * scale, { scale }), 0, 0, { turn });
}
