/** Reads icons by name from the installed icon packages, without parsing their large files each time. */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export type IconSet = 'noto' | 'ph' | 'fluent-emoji-flat';

export interface Icon {
  /** SVG elements, as they stand in the package. */
  body: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

interface PackageIcon {
  body: string;
  width?: number;
  height?: number;
  left?: number;
  top?: number;
}
interface PackageFile {
  width?: number;
  height?: number;
  icons: Record<string, PackageIcon>;
  aliases?: Record<string, { parent: string; hFlip?: boolean }>;
}

/** Where an icon stands in the packed file: start and length in bytes, then x, y, width, height. */
type Entry = [start: number, length: number, x: number, y: number, width: number, height: number];
interface Shelf {
  file: number;
  entries: Record<string, Entry>;
}

const FOLDER = fileURLToPath(new URL('../../../.cache/icons/', import.meta.url));
const shelves = new Map<IconSet, Shelf>();

/** Written under a name of its own first: several bakers may start at once. */
function writeWhole(file: string, content: string): void {
  const draft = `${file}.${process.pid}.${Math.random().toString(36).slice(2)}`;
  fs.writeFileSync(draft, content);
  fs.renameSync(draft, file);
}

/** Packs a set: one text with all bodies, one small list of where each stands. */
function pack(source: string, bodies: string, list: string): void {
  const set = JSON.parse(fs.readFileSync(source, 'utf8')) as PackageFile;
  const entries: Record<string, Entry> = {};
  const texts: string[] = [];
  let start = 0;
  const add = (name: string, body: string, icon: PackageIcon) => {
    const length = Buffer.byteLength(body);
    const width = icon.width ?? set.width ?? 16;
    const height = icon.height ?? set.height ?? 16;
    entries[name] = [start, length, icon.left ?? 0, icon.top ?? 0, width, height];
    texts.push(body);
    start += length;
  };
  for (const [name, icon] of Object.entries(set.icons)) add(name, icon.body, icon);
  for (const [name, { parent, hFlip }] of Object.entries(set.aliases ?? {})) {
    const icon = set.icons[parent];
    const entry = entries[parent];
    if (!icon || !entry) continue;
    const width = icon.width ?? set.width ?? 16;
    if (hFlip) add(name, `<g transform="translate(${width} 0) scale(-1 1)">${icon.body}</g>`, icon);
    else entries[name] = entry;
  }
  fs.mkdirSync(path.dirname(list), { recursive: true });
  writeWhole(bodies, texts.join(''));
  writeWhole(list, JSON.stringify(entries));
}

function shelf(set: IconSet): Shelf {
  const open = shelves.get(set);
  if (open) return open;
  const require = createRequire(import.meta.url);
  const { version } = require(`@iconify-json/${set}/package.json`) as { version: string };
  const name = path.join(FOLDER, `${set}-${version}`);
  if (!fs.existsSync(`${name}.json`)) {
    pack(require.resolve(`@iconify-json/${set}/icons.json`), `${name}.txt`, `${name}.json`);
  }
  const entries = JSON.parse(fs.readFileSync(`${name}.json`, 'utf8')) as Record<string, Entry>;
  const opened = { file: fs.openSync(`${name}.txt`, 'r'), entries };
  shelves.set(set, opened);
  return opened;
}

function parts(name: string): Set<string> {
  return new Set(name.split('-').flatMap((word) => [word, word.slice(0, 4)]));
}

/** Names that share words or beginnings with a mistyped one, best first. */
function closeTo(name: string, names: string[]): string[] {
  const wanted = parts(name);
  const score = (other: string) => {
    const shared = [...parts(other)].filter((word) => wanted.has(word)).length;
    return (other.includes(name) || name.includes(other) ? 2 : 0) + shared - other.length / 100;
  };
  return names
    .map((other) => ({ other, points: score(other) }))
    .filter(({ points }) => points > 0.5)
    .sort((a, b) => b.points - a.points)
    .slice(0, 6)
    .map(({ other }) => other);
}

/** All names of a set. */
export function iconNames(set: IconSet): string[] {
  return Object.keys(shelf(set).entries);
}

export const hasIcon = (set: IconSet, name: string): boolean => Object.hasOwn(shelf(set).entries, name);

/** An icon by name; an unknown name is an error that tells similar ones. */
export function readIcon(set: IconSet, name: string): Icon {
  const { file, entries } = shelf(set);
  const entry = Object.hasOwn(entries, name) ? entries[name] : undefined;
  if (!entry) {
    const similar = closeTo(name, Object.keys(entries));
    throw new Error(`no icon "${name}" in ${set}${similar.length ? `; close: ${similar.join(', ')}` : ''}`);
  }
  const [start, length, x, y, width, height] = entry;
  const bytes = Buffer.alloc(length);
  fs.readSync(file, bytes, 0, length, start);
  return { body: bytes.toString('utf8'), x, y, width, height };
}
