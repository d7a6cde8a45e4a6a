/** Tells whether a recipe, or anything that it is drawn with, has changed: a hash over the file and all that it imports. */
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { ROOT } from '../../scripts/paths.ts';

interface Source {
  hash: string;
  imports: string[];
}

const IMPORT = /(?:\bfrom|\bimport)\s*\(?\s*['"](\.[^'"]+)['"]/g;
/** Read once: a process draws with the sources as it first loaded them, whatever is saved later. */
const known = new Map<string, Source>();

/** A short hash of a text, for file names and comparisons. */
export function hashOf(...texts: string[]): string {
  const hash = createHash('sha256');
  for (const text of texts) hash.update(text).update('\0');
  return hash.digest('hex').slice(0, 12);
}

function read(file: string): Source {
  const before = known.get(file);
  if (before) return before;
  const text = fs.readFileSync(file, 'utf8');
  const imports = [...text.matchAll(IMPORT)].map(([, name = '']) => path.resolve(path.dirname(file), name));
  const source = { hash: hashOf(text), imports: imports.filter((name) => fs.existsSync(name)) };
  known.set(file, source);
  return source;
}

/** Changes with the file, with whatever it imports (types too), and with the installed packages. */
export function stampOf(...files: string[]): string {
  const seen = new Set([path.join(ROOT, 'package-lock.json'), ...files]);
  const hashes: string[] = [];
  // A set hands out what is added while it is being walked through.
  for (const file of seen) {
    const source = read(file);
    hashes.push(source.hash);
    if (file.endsWith('.ts')) for (const name of source.imports) seen.add(name);
  }
  return hashOf(...hashes.sort());
}
