/** Things with words on them: notes, price tags, bottles, certificates. The origin is the middle. */
import {
  at,
  C,
  CARD,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  INK,
  lettersOn,
  light,
  line,
  mix,
  PAPER,
  path,
  roundRect,
  shade,
  stack,
  words,
} from '../draw/index.ts';

export interface NoteOptions {
  width?: number;
  height?: number;
  colour?: string;
  ink?: string;
  turn?: number;
  /** Height of the letters, where a sheet is read from near. */
  size?: number;
}

/** From this height on a sheet is read from near: it has been folded, and its first line is a heading. */
const NEAR = 300;

/** A sheet with lines of words; without words it shows scribbled lines. */
export function note(
  lines: string[] = [],
  { width: w = 90, height: h = 110, colour = PAPER, ink = INK, turn = 0, size: letters }: NoteOptions = {},
): Drawing {
  const isNear = h >= NEAR && w >= NEAR * 0.6;
  const corner = Math.min(isNear ? 40 : 22, w * 0.22);
  const sheet = path`M${-w / 2},${-h / 2}h${w - corner}l${corner},${corner}v${h - corner}h${-w}z`;
  const drawn = stack(
    cel(sheet, colour, isNear ? { inside: folds(w, h, colour) } : {}),
    cel(path`M${w / 2 - corner},${-h / 2}v${corner}h${corner}z`, shade(colour, 0.2), { line: 3, shift: [0, 0] }),
    isNear && lines.length ? letter(lines, w, h, ink, letters) : plainLines(lines, w, h, colour, ink, letters),
  );
  return at(drawn, 0, 0, { turn });
}

function plainLines(lines: string[], w: number, h: number, colour: string, ink: string, letters = 30): Drawing {
  const size = Math.min(letters, (h - 26) / Math.max(1, lines.length) / 1.2);
  const scribble = Array.from(
    { length: Math.max(2, Math.floor((h - 30) / 18)) },
    (_, i) => path`M${-w / 2 + 14},${-h / 2 + 24 + i * 18}h${(w - 28) * (i % 3 === 2 ? 0.6 : 1)}`,
  ).join('');
  if (!lines.length) return line(scribble, mix(colour, INK, 0.4), 4);
  return stack(
    lines.map((text, i) =>
      at(words(text, size, { colour: ink, width: w - 18 }), 0, (i - (lines.length - 1) / 2) * size * 1.25),
    ),
  );
}

/** It was folded twice: each part takes the light in another way. */
function folds(w: number, h: number, colour: string): Drawing {
  const crease = path`M${-w / 2},${-h / 6}h${w}M${-w / 2},${h / 6}h${w}M0,${-h / 2}v${h}`;
  return stack(
    fill(path`M${-w / 2},${-h / 6}h${w}v${h / 3}h${-w}z`, shade(colour, 0.5), { opacity: 0.1 }),
    fill(path`M0,${-h / 2}h${w / 2}v${h}h${-w / 2}z`, shade(colour, 0.5), { opacity: 0.07 }),
    line(crease, shade(colour, 0.35), 3, { opacity: 0.5 }),
    at(line(crease, '#FFFFFF', 2.5, { opacity: 0.8 }), 3, 3),
  );
}

/** The first line above a double rule, the others on lines of their own; the lower corners stay free for thumbs. */
function letter(lines: string[], w: number, h: number, ink: string, letters = 44): Drawing {
  const [heading = '', ...rest] = lines;
  const top = -h / 2 + Math.min(84, h * 0.18);
  const room = h / 2 - 60 - top - 40;
  const step = Math.min(letters * 2, room / Math.max(1, rest.length));
  const big = Math.min(letters * 1.25, 80);
  const size = Math.min(letters, step * 0.72, big / 1.1);
  const first = rest.length ? top + 40 + step / 2 + (room - step * rest.length) * 0.3 : 0;
  const rule = (y: number) => path`M${-w / 2 + 44},${y}h${w - 88}`;
  return stack(
    at(words(heading, big, { colour: ink, width: w - 110 }), 0, rest.length ? top - 6 : 0),
    rest.length > 0 && line(rule(top + 34), ink, 4.5),
    rest.length > 0 && line(rule(top + 42), ink, 2),
    rest.map((text, i) =>
      stack(
        line(rule(first + i * step + size * 0.72), mix(ink, PAPER, 0.72), 2.5, { dash: '3 8' }),
        at(words(text, size, { colour: ink, width: w - 110 }), 0, first + i * step),
      ),
    ),
  );
}

/** A word cut out of a page, exactly as wide as it needs. */
export function cutWord(text: string, colour = '#FFFFFF'): Drawing {
  const [w, h] = [[...text].length * 34 + 26, 54];
  return framed(plaque(text, 34, { width: w - 6, height: h - 6, colour, ink: INK, line: 4 }), -w / 2, -h / 2, w, h);
}

/** A plate with words, as wide as they need: sign, badge, sticker, label: `plaque('招租', 30, { colour: C.red })`. */
export function plaque(text: string, size = 30, options: NoteOptions & { line?: number } = {}): Drawing {
  const { colour = CARD, ink = lettersOn(colour), turn = 0, line: edge } = options;
  const letters = words(text, size, { colour: ink, width: (options.width ?? Infinity) - size * 0.4 });
  const { width: w = letters.width + size, height: h = size * 1.5 } = options;
  const plate = cel(
    roundRect(-w / 2, -h / 2, w, h, Math.min(8, h / 5)),
    colour,
    edge === undefined ? {} : { line: edge },
  );
  return at(stack(plate, letters), 0, 0, { turn });
}

/** A price tag on its string. */
export function priceTag(
  text: string,
  { width: w = 92, colour = C.red as string, turn = -8 }: NoteOptions = {},
): Drawing {
  const h = 46;
  const shape = path`M${-w / 2},0L${-w / 2 + 20},${-h / 2}H${w / 2 - 6}q6,0 6,6v${h - 12}q0,6 -6,6H${-w / 2 + 20}z`;
  return at(
    stack(
      cel(shape, colour),
      cel(ellipse(-w / 2 + 19, 0, 5), CARD, { line: 3 }),
      at(words(text, 26, { colour: CARD, width: w - 46 }), 12, 0),
    ),
    0,
    0,
    { turn },
  );
}

/** A certificate with a red seal. */
export function certificate(text: string, { width: w = 130, height: h = 96, turn = 0 }: NoteOptions = {}): Drawing {
  const drawn = stack(
    cel(roundRect(-w / 2, -h / 2, w, h, 6), '#E2503F'),
    cel(roundRect(-w / 2 + 9, -h / 2 + 9, w - 18, h - 18, 4), '#FFF3D0', { line: 3 }),
    at(words(text, 30, { colour: '#C23A3A', width: w - 40 }), 0, -h * 0.12),
    line(path`M${-w * 0.3},${h * 0.16}h${w * 0.34}M${-w * 0.3},${h * 0.28}h${w * 0.24}`, '#D9B98A', 4),
    cel(ellipse(w * 0.24, h * 0.2, 13), C.red, { line: 3 }),
  );
  return at(drawn, 0, 0, { turn });
}

/** A bottle with a label: vinegar, perfume, sleeping draught. Origin in its middle. */
export function bottle(label = '', { height: h = 110, colour = C.green as string }: NoteOptions = {}): Drawing {
  const w = h * 0.44;
  const shape = path`M${-w * 0.2},${-h * 0.4}h${w * 0.4}v${h * 0.16}Q${w / 2},${-h * 0.14} ${w / 2},${h * 0.02}V${h * 0.42}q0,${h * 0.08} ${-h * 0.08},${h * 0.08}H${-w / 2 + h * 0.08}q${-h * 0.08},0 ${-h * 0.08},${-h * 0.08}V${h * 0.02}Q${-w / 2},${-h * 0.14} ${-w * 0.2},${-h * 0.24}z`;
  return stack(
    cel(shape, colour, { inside: line(path`M${-w * 0.32},${h * 0.02}v${h * 0.36}`, light(colour, 0.6), 6) }),
    cel(roundRect(-w * 0.27, -h / 2, w * 0.54, h * 0.13, 4), '#B5713F', { line: 4 }),
    label &&
      stack(
        cel(roundRect(-w * 0.42, h * 0.04, w * 0.84, h * 0.28, 4), PAPER, { line: 3 }),
        at(words(label, h * 0.2, { width: w * 0.74 }), 0, h * 0.18),
      ),
  );
}

/** A photo with a white rim, of anything. */
export function photo(
  motif: Drawing,
  { width: w = 96, height: h = 112, colour = '#BFE8F5', turn = 0 }: NoteOptions = {},
): Drawing {
  const size = Math.min((w - 24) / motif.width, (h - 40) / motif.height, 1);
  const middle = at(motif, -(motif.x + motif.width / 2) * size, -(motif.y + motif.height / 2) * size - 8, {
    scale: size,
  });
  const window = roundRect(-w / 2 + 9, -h / 2 + 9, w - 18, h - 34, 3);
  return at(
    stack(
      cel(roundRect(-w / 2, -h / 2, w, h, 5), CARD),
      fill(window, gradient([colour, light(colour, 0.5)])),
      middle,
      line(window, INK, 3),
    ),
    0,
    0,
    { turn },
  );
}
