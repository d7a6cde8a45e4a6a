/** Texts and shapes that the game paints itself, as drawings: the same letters, colours and places as on the page. */
import type { PathCommand } from 'opentype.js';
import { grow, pathBox } from '../../kit/draw/box.ts';
import type { Drawing } from '../../kit/draw/drawing.ts';
import { glyph, placed } from '../../kit/draw/glyphs.ts';
import { fill, line, NOTHING, n, roundRect, stack } from '../../kit/draw/index.ts';
import type { Rect } from '../../src/engine/core/geometry.ts';
import type { DrawCommand } from '../../src/engine/parts/Graphics.ts';
import type { Label } from '../../src/engine/parts/Label.ts';
import { BASE, spansOf } from '../../src/engine/parts/textLayout.ts';

interface Line {
  /** Its outline. */
  path: string;
  /**
   * How far the pen moved, which is not the width of the ink: spaces count too.
   */
  width: number;
}

/** Most texts stand in several pictures. */
const lines = new Map<string, Line>();

/** A text in one line, the pen starting at (x, y). */
export function written(text: string, x: number, y: number, size: number, weight = 700): Line {
  // The place belongs to the key because the path holds finished coordinates. The text may contain
  // commas: the four parts after it are numbers, so two different texts cannot give one key.
  const key = [text, x, y, size, weight].join();
  const line = lines.get(key) ?? write(text, x, y, size, weight);
  lines.set(key, line);
  return line;
}

function write(text: string, x: number, y: number, size: number, weight: number): Line {
  let pen = x;
  const parts: string[] = [];
  // Goes by code points, so a character made of two UTF-16 units stays whole.
  for (const character of text) {
    const chinese = weight > 700 ? 'black' : 'bold';
    // The middle dot lies below U+0100 but is taken from the Chinese letters. Those also step in
    // when the Latin ones lack a character; the weight matters only for them.
    const found = (character < '\u0100' && character !== '·' && glyph('latin', character)) || glyph(chinese, character);
    if (!found) {
      // A character without a glyph leaves a gap as wide as the font size, so what follows does
      // not slide into its place.
      pen += size;
      continue;
    }
    parts.push(...placed(found, pen, y, size).map(segment));
    pen += found.advance * size;
  }
  return { path: parts.join(''), width: pen - x };
}

/**
 * Coordinates that a command lacks are left out: a close is a bare `Z`, a move has two numbers, a
 * cubic curve six. Their order here is the one SVG expects.
 */
function segment({ type, x1, y1, x2, y2, x, y }: PathCommand): string {
  return type + [x1, y1, x2, y2, x, y].flatMap((value) => (value === undefined ? [] : [fine(value)])).join(' ');
}
const fine = (value: number): string => String(Math.round(value * 100) / 100);

/** A label's lines in its node's space. */
export function lettersOf(label: Label): Drawing {
  const { lines, fontSize, lineHeight } = label.lines;
  const { style } = label;
  const { box } = label.node;
  const written_ = lines.map((text) => {
    let x = 0;
    const spans = spansOf(text).map((span) => {
      // Spans are written from x 0 of their line on baseline 0, and the group around them moves
      // them. So a label elsewhere with the same line finds its paths in `lines`.
      const { path, width } = written(span.text, x, 0, fontSize, style.weight);
      x += width;
      return { path, colour: span.colour ?? style.colour };
    });
    return { spans, width: x };
  });
  const width = Math.max(1, ...written_.map((one) => one.width));
  const height = lines.length * lineHeight;
  // In a box 200 wide, a centred text of 120 starts 40 from the left edge. A wider text gives a
  // negative rest and sticks out evenly on both sides.
  const left = box.x + (box.width - width) * { left: 0, center: 0.5, right: 1 }[style.align];
  // The box counts y up and the drawing y down, so the box's upper edge is -(y + height): for y
  // -20 and height 40 that is -20.
  const top = -box.y - box.height + (box.height - height) * { top: 0, middle: 0.5, bottom: 1 }[style.verticalAlign];
  // The outline shrinks with the letters: a width of 4 at size 40 becomes 3 when the text is set
  // at 30.
  const outline = style.outline ? (style.outline.width * fontSize) / style.fontSize : 0;
  const draw = (how: (path: string, colour: string) => string) =>
    written_
      .map((one, i) => {
        const x = left + (width - one.width) * { left: 0, center: 0.5, right: 1 }[style.align];
        const y = top + (i + 0.5) * lineHeight + BASE * fontSize;
        const spans = one.spans.map(({ path, colour }) => (path ? how(path, colour) : '')).join('');
        return spans && `<g transform="translate(${fine(x)} ${fine(y)})">${spans}</g>`;
      })
      .join('');
  // All rims are drawn before any letter is filled; otherwise the rim of one letter would lie over
  // the fill of its neighbour.
  const rims =
    outline > 0
      ? draw(
          (path) =>
            `<path d="${path}" fill="none" stroke="${style.outline?.colour}" stroke-width="${n(outline)}" stroke-linejoin="round"/>`,
        )
      : '';
  const svg = rims + draw((path, colour) => `<path d="${path}" fill="${colour}"/>`);
  if (!svg) return NOTHING;
  // Half of the outline lies outside the path, and letters may reach beyond their line. With size
  // 30 and an outline of 4 the box grows by 2 + 4.8 on each side.
  return { svg, ...grow({ x: left, y: top, width, height }, outline / 2 + fontSize * 0.16) };
}

/** Shapes made by code: a path may be filled and stroked several times, the next shape after that begins a new one. */
export function shapesOf(commands: readonly DrawCommand[]): Drawing[] {
  const drawings: Drawing[] = [];
  let path = '';
  let painted = false;
  for (const command of commands) {
    if (command.do !== 'fill' && command.do !== 'stroke') {
      // The path is cleared only when a new outline follows paint, so a fill and then a stroke
      // both use the same one.
      if (painted) path = '';
      painted = false;
      path += outlineOf(command, !path);
      continue;
    }
    painted = true;
    // A straight level or upright line has a box without height or width: it can be stroked, but a
    // fill of it is skipped.
    const box = pathBox(path);
    const { colour, alpha: opacity } = command;
    if (command.do === 'stroke') drawings.push(line(path, colour, command.width, { opacity }));
    else if (box.width > 0 && box.height > 0) drawings.push(fill(path, colour, { opacity }));
  }
  return drawings;
}

const RAD = Math.PI / 180;

function outlineOf(shape: DrawCommand, isFirst: boolean): string {
  switch (shape.do) {
    case 'move':
      return `M${n(shape.x)} ${n(-shape.y)}`;
    case 'line':
      return `L${n(shape.x)} ${n(-shape.y)}`;
    case 'curve':
      return `Q${n(shape.cx)} ${n(-shape.cy)} ${n(shape.x)} ${n(-shape.y)}`;
    case 'close':
      return 'Z';
    case 'rect':
      // The shape's y is its lower edge, counted up, while `roundRect` gets the upper one, counted
      // down: y 10 with height 30 becomes -40.
      return roundRect(shape.x, -shape.y - shape.height, shape.width, shape.height, shape.radius);
    case 'ellipse':
      // An ellipse starts its own outline even within a path, while an arc is joined to what came
      // before by a straight line.
      return arc(shape.x, shape.y, shape.rx, shape.ry, 0, 360, true);
    case 'arc':
      return arc(shape.x, shape.y, shape.radius, shape.radius, shape.from, shape.to, isFirst);
    default:
      return '';
  }
}

function arc(x: number, y: number, rx: number, ry: number, from: number, to: number, isFirst: boolean): string {
  // No step is larger than 8 degrees: a quarter circle takes 12 steps and 13 points, a full one 45
  // steps. Very short arcs still get two.
  const steps = Math.max(2, Math.ceil(Math.abs(to - from) / 8));
  const points = Array.from({ length: steps + 1 }, (_, i) => {
    const angle = (from + ((to - from) * i) / steps) * RAD;
    return `${n(x + Math.cos(angle) * rx)} ${n(-y - Math.sin(angle) * ry)}`;
  });
  return `${isFirst ? 'M' : 'L'}${points.join('L')}${Math.abs(to - from) >= 360 ? 'Z' : ''}`;
}

/** A pale card in the place of a picture that does not exist. */
export function standIn({ x, y, width, height }: Rect): Drawing {
  if (width <= 0 || height <= 0) return NOTHING;
  // Moved in by 2 on each side, so that the line of width 4 stays inside the rectangle. The corner
  // is at most a quarter of a side: 10 for a card 40 wide.
  const card = roundRect(x + 2, -y - height + 2, width - 4, height - 4, Math.min(16, width / 4, height / 4));
  return stack(fill(card, '#FFF6E5', { opacity: 0.7 }), line(card, '#3D2436', 4, { opacity: 0.45 }));
}
