/** Paints texts onto small textures of their own. Labels that look the same share one. */
import { CanvasSource, Texture } from 'pixi.js';
import type { LabelStyle } from '../engine/parts/Label.ts';
import { BASE, type Span, spansOf, type TextLines } from '../engine/parts/textLayout.ts';
import type { Bin } from './Bin.ts';
import type { Fonts } from './Fonts.ts';

export const FONT_STACK = "Fredoka, 'Noto Sans SC', system-ui, sans-serif";

/** Room around the lines for strokes that reach out of them, as a share of the font size. */
const OVERHANG = 0.16;

/** A painted text. */
export interface Letters {
  readonly texture: Texture;
  /** Pixels for one design unit. */
  readonly density: number;
  /** The block of lines on the texture, in design units. */
  readonly rim: number;
  readonly width: number;
  readonly height: number;
  /** Some characters were painted in a stand-in font, because their own is still on the way. */
  readonly isDraft: boolean;
  readonly key: string;
  users: number;
}

export class Lettering {
  /** Pixels of the screen for one design unit. */
  density = 1;
  /** Texts painted so far. */
  painted = 0;
  private readonly shared = new Map<string, Letters>();

  constructor(
    private readonly bin: Bin,
    private readonly fonts: Fonts,
  ) {}

  /** A painted text for one label, which gives it back with `drop`. `zoom` paints it finer, for enlarged labels. */
  take(lines: TextLines, style: LabelStyle, zoom = 1): Letters {
    const { weight, colour, outline, align } = style;
    const density = this.density * zoom;
    const isDraft = !this.fonts.has(lines.lines.join(''), weight);
    const look = [style.fontSize, lines.fontSize, lines.lineHeight, weight, colour, outline?.width, outline?.colour];
    const key = [...look, align, density, isDraft, ...lines.lines].join('|');
    let letters = this.shared.get(key);
    if (!letters) {
      letters = { ...paint(lines, style, density), density, isDraft, key, users: 0 };
      this.shared.set(key, letters);
      this.painted++;
    }
    letters.users++;
    return letters;
  }

  drop(letters: Letters): void {
    if (--letters.users > 0) return;
    this.shared.delete(letters.key);
    this.bin.throwAway(letters.texture.source, letters.texture);
  }

  /** Texts held, for finding what was left behind. */
  get size(): number {
    return this.shared.size;
  }
}

interface Line {
  spans: Span[];
  widths: number[];
  width: number;
}

let ruler: CanvasRenderingContext2D | undefined;

function paint({ lines, fontSize, lineHeight }: TextLines, style: LabelStyle, density: number) {
  const font = `${style.weight} ${fontSize}px ${FONT_STACK}`;
  ruler ??= penOn(document.createElement('canvas'));
  ruler.font = font;
  const measured = lines.map((line) => measure(line, ruler as CanvasRenderingContext2D));
  const width = Math.max(1, ...measured.map((line) => line.width));
  const height = lines.length * lineHeight;
  const stroke = style.outline ? (style.outline.width * fontSize) / style.fontSize : 0;
  // whole pixels, so that the picture lies on those of the screen
  const rim = Math.ceil((stroke / 2 + fontSize * OVERHANG) * density) / density;

  const canvas = document.createElement('canvas');
  canvas.width = Math.ceil((width + 2 * rim) * density);
  canvas.height = Math.ceil((height + 2 * rim) * density);
  const pen = penOn(canvas);
  pen.scale(density, density);
  pen.font = font;
  pen.lineJoin = 'round';
  pen.lineWidth = stroke;
  const write = (how: 'strokeText' | 'fillText', colourOf: (span: Span) => string) => {
    for (const [i, line] of measured.entries()) {
      const left = { left: 0, center: (width - line.width) / 2, right: width - line.width }[style.align];
      const base = rim + (i + 0.5) * lineHeight + BASE * fontSize;
      let x = rim + left;
      for (const [j, span] of line.spans.entries()) {
        pen.fillStyle = pen.strokeStyle = colourOf(span);
        pen[how](span.text, x, base);
        x += line.widths[j] ?? 0;
      }
    }
  };
  const { outline } = style;
  // all outlines first, so that none lies over a neighbour's letters
  if (outline && stroke > 0) write('strokeText', () => outline.colour);
  write('fillText', (span) => span.colour ?? style.colour);
  return { texture: new Texture({ source: new CanvasSource({ resource: canvas }) }), rim, width, height };
}

function measure(text: string, pen: CanvasRenderingContext2D): Line {
  const spans = spansOf(text);
  const widths = spans.map((span) => pen.measureText(span.text).width);
  return { spans, widths, width: widths.reduce((sum, width) => sum + width, 0) };
}

/** Small canvases that are read once are faster in the computer's own memory than on its graphics card. */
function penOn(canvas: HTMLCanvasElement): CanvasRenderingContext2D {
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  if (!pen) throw new Error('this browser cannot paint texts');
  return pen;
}
