/** Outlines of single characters. Once read they are kept: the Chinese fonts take half a second to open. */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Font, PathCommand } from 'opentype.js';

const FILES = {
  latin: '@fontsource/fredoka/files/fredoka-latin-700-normal.woff',
  bold: '@expo-google-fonts/noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
  black: '@expo-google-fonts/noto-sans-sc/900Black/NotoSansSC_900Black.ttf',
};
/** The round face for Latin letters, the Chinese one in two weights. */
export type Face = keyof typeof FILES;

export interface Glyph {
  /** Way to the next character, as a share of the font size. */
  advance: number;
  /** Outline in units of the font, y down. */
  outline: readonly PathCommand[];
  /** Units of the font in its size. */
  units: number;
}

/** What is kept of a face: character to advance and outline, in units of the font. */
interface Shelf {
  file: string;
  known: Record<string, [advance: number, outline: PathCommand[]]>;
  unitsPerEm: number;
}

const FOLDER = fileURLToPath(new URL('../../.cache/letters/', import.meta.url));
const shelves = new Map<Face, Shelf>();
const fonts = new Map<Face, Font>();
const require = createRequire(import.meta.url);

function shelf(face: Face): Shelf {
  const open = shelves.get(face);
  if (open) return open;
  const { version } = require(`${FILES[face].split('/').slice(0, 2).join('/')}/package.json`) as { version: string };
  const file = path.join(FOLDER, `${face}-${version}.json`);
  const made: Shelf = { file, known: {}, unitsPerEm: 1000 };
  if (fs.existsSync(file)) Object.assign(made, JSON.parse(fs.readFileSync(file, 'utf8')), { file });
  shelves.set(face, made);
  return made;
}

/** The shape of a character; nothing when the face lacks it. */
export function glyph(face: Face, character: string): Glyph | undefined {
  const { known, unitsPerEm } = shelf(face);
  const [advance, outline] = known[character] ?? read(face, character) ?? [];
  if (advance === undefined || !outline) return undefined;
  return { advance: advance / unitsPerEm, outline, units: unitsPerEm };
}

/** The outline of a character in this size, with the pen at (x, y). */
export function placed({ outline, units }: Glyph, x: number, y: number, size: number): PathCommand[] {
  const scale = size / units;
  return outline.map((step) => {
    const moved: PathCommand = { type: step.type };
    for (const key of ['x1', 'x2', 'x'] as const) if (step[key] !== undefined) moved[key] = x + step[key] * scale;
    for (const key of ['y1', 'y2', 'y'] as const) if (step[key] !== undefined) moved[key] = y + step[key] * scale;
    return moved;
  });
}

/** Looks a character up in the font itself, and keeps what it finds. */
function read(face: Face, character: string): Shelf['known'][string] | undefined {
  const { known } = shelf(face);
  const font = fonts.get(face) ?? open(face);
  const found = font.charToGlyph(character);
  if (found.index === 0) return undefined;
  const outline = found.getPath(0, 0, font.unitsPerEm).commands;
  const entry: Shelf['known'][string] = [found.advanceWidth ?? font.unitsPerEm, outline];
  known[character] = entry;
  return entry;
}

function open(face: Face): Font {
  const bytes = fs.readFileSync(require.resolve(FILES[face]));
  const { parse } = require('opentype.js') as typeof import('opentype.js');
  const buffer = bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength) as ArrayBuffer;
  const font = parse(buffer, { lowMemory: true });
  fonts.set(face, font);
  shelf(face).unitsPerEm = font.unitsPerEm;
  // Whoever opened a font had characters to add.
  process.once('exit', () => keep(face));
  return font;
}

/** Written whole, under a name of its own first. Of several that write at once the last counts: the others read again. */
function keep(face: Face): void {
  const { file, known, unitsPerEm } = shelf(face);
  const draft = `${file}.${process.pid}`;
  try {
    const others = fs.existsSync(file) ? (JSON.parse(fs.readFileSync(file, 'utf8')) as Shelf).known : {};
    fs.mkdirSync(FOLDER, { recursive: true });
    fs.writeFileSync(draft, JSON.stringify({ unitsPerEm, known: { ...others, ...known } }));
    fs.renameSync(draft, file);
  } catch {
    // It only saves time.
  }
}
