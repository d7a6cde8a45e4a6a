/** Breaks and shrinks texts to fit a box. Pure: every host gets the same lines. */
import { textWidth } from './widths.ts';

/** 'free': the box follows the text; 'shrink': one size smaller until it fits; 'wrap': lines break, then shrink. */
export type Fit = 'free' | 'shrink' | 'wrap';

export interface TextBox {
  fontSize: number;
  weight: number;
  /** Distance of the lines in design units. */
  lineHeight: number;
  fit: Fit;
  width: number;
  height: number;
  /** Smallest share of the font size that shrinking may reach. */
  least: number;
}

export interface TextLines {
  lines: string[];
  fontSize: number;
  lineHeight: number;
  width: number;
  height: number;
}

/** From the middle of a line down to its base line, as a share of the font size: centres Chinese characters and digits. */
export const BASE = 0.37;

/** A piece of a text in one colour. */
export interface Span {
  text: string;
  colour?: string;
}

const MARKS_NOT_FIRST = '，。！？：；、）》」』”’…,.!?:;)';
const MARKS_NOT_LAST = /[（《「『“‘(]+$/;
/** Of two lines, the second one is too short below this share of the width. */
const LONELY = 0.35;
const TAG = /<color=(#[0-9a-fA-F]{3,8})>|<\/color>/g;
/** Tags, words that stay whole, and everything else one by one. */
const PIECES = /<color=#[0-9a-fA-F]{3,8}>|<\/color>|[A-Za-z0-9'%+-]+|[\s\S]/gu;

/** Only the first "<br/>" and every line feed break lines. */
const splitLines = (text: string): string[] => text.replace('<br/>', '\n').split('\n');

/** Splits '<color=#f00>red</color>' into coloured pieces. */
export function spansOf(text: string): Span[] {
  const spans: Span[] = [];
  let at = 0;
  let colour: string | undefined;
  for (const match of text.matchAll(TAG)) {
    if (match.index > at) spans.push({ text: text.slice(at, match.index), colour });
    colour = match[1];
    at = match.index + match[0].length;
  }
  if (at < text.length) spans.push({ text: text.slice(at), colour });
  return spans;
}

const withoutTags = (text: string): string => text.replace(TAG, '');

export function layoutText(text: string, box: TextBox): TextLines {
  const paragraphs = splitLines(text);
  if (box.fit === 'free' || box.width <= 0) return measured(paragraphs, box, 1);
  for (let share = 1; ; share -= 0.04) {
    const last = share <= box.least + 1e-9;
    const size = last ? box.least : share;
    const lines =
      box.fit === 'wrap' ? paragraphs.flatMap((p) => wrap(p, box.width, box.fontSize * size, box.weight)) : paragraphs;
    const result = measured(lines, box, size);
    const fits = result.width <= box.width + 0.01 && (box.height <= 0 || result.height <= box.height + 0.01);
    if (fits || last) return result;
  }
}

function measured(lines: string[], box: TextBox, share: number): TextLines {
  const fontSize = box.fontSize * share;
  const lineHeight = box.lineHeight * share;
  const width = Math.max(0, ...lines.map((line) => textWidth(withoutTags(line), fontSize, box.weight)));
  return { lines: coloured(lines), fontSize, lineHeight, width, height: lines.length * lineHeight };
}

/** A colour that goes on over a line's end is closed there and opened again, so that each line stands for itself. */
function coloured(lines: readonly string[]): string[] {
  let open: string | undefined;
  return lines.map((line) => {
    const whole = open ? `<color=${open}>${line}` : line;
    open = spansOf(`${whole} `).at(-1)?.colour;
    return open ? `${whole}</color>` : whole;
  });
}

/** Chinese breaks anywhere but before a closing mark, Latin words stay whole; a comma near the middle is the best place. */
function wrap(text: string, width: number, fontSize: number, weight: number): string[] {
  const full = textWidth(withoutTags(text), fontSize, weight);
  if (full <= width) return [text];
  if (full <= width * 2) {
    const pair = atComma(text, width, fontSize, weight);
    if (pair) return pair;
  }
  const lines = fillLines(text, width, fontSize, weight);
  const rest = textWidth(withoutTags(lines.at(-1) ?? ''), fontSize, weight);
  if (lines.length !== 2 || rest > width * LONELY) return lines;
  // no character is left alone: both lines become alike
  for (let narrow = full / 2; narrow < width; narrow += fontSize / 4) {
    const even = fillLines(text, narrow, fontSize, weight);
    if (even.length === 2) return even;
  }
  return lines;
}

/** As much in each line as it takes. */
function fillLines(text: string, width: number, fontSize: number, weight: number): string[] {
  const lines: string[] = [];
  let line = '';
  let used = 0;
  for (const word of text.match(PIECES) ?? []) {
    const more = textWidth(withoutTags(word), fontSize, weight);
    const opening = line.match(MARKS_NOT_LAST)?.[0] ?? '';
    if (used + more > width && line !== opening && !MARKS_NOT_FIRST.includes(word)) {
      lines.push(line.slice(0, line.length - opening.length).trimEnd());
      line = opening;
      used = textWidth(opening, fontSize, weight);
      if (word === ' ') continue;
    }
    line += word;
    used += more;
  }
  if (line) lines.push(line);
  return lines;
}

function atComma(text: string, width: number, fontSize: number, weight: number): [string, string] | undefined {
  let best: [string, string] | undefined;
  let bestGap = Number.POSITIVE_INFINITY;
  for (const match of text.matchAll(/[，。！？：；]|,(?!\d)/g)) {
    const pair: [string, string] = [text.slice(0, match.index + 1), text.slice(match.index + 1).trimStart()];
    if (!pair[1] || MARKS_NOT_FIRST.includes(pair[1].charAt(0))) continue;
    const [a, b] = pair.map((part) => textWidth(withoutTags(part), fontSize, weight)) as [number, number];
    if (a > width || b > width || Math.abs(a - b) >= bestGap) continue;
    bestGap = Math.abs(a - b);
    best = pair;
  }
  return best;
}
