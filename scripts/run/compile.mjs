// Makes of TypeScript what Node can run, and keeps it in .cache/run until the file has another content.
import { createHash, randomUUID } from 'node:crypto';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const ROOT = fileURLToPath(new URL('../..', import.meta.url));
const CACHE = path.join(ROOT, '.cache/run');

/** The same text comes out otherwise with other settings, with another compiler, or when this file has changed. */
const METHOD = ['tsconfig.json', 'package-lock.json', 'scripts/run/compile.mjs'].reduce(
  (hash, file) => hash.update(fs.readFileSync(path.join(ROOT, file))),
  createHash('sha1'),
);

let compiler;

/** The code of a file, and the names of all that has to be there before it runs. */
export async function compiled(file) {
  const text = fs.readFileSync(file, 'utf8');
  const note = `'use strict'; // ${METHOD.copy().update(text).digest('hex')} `;
  const kept = keptAs(file);
  let code = fs.existsSync(kept) ? fs.readFileSync(kept, 'utf8') : '';
  if (!code.startsWith(note)) {
    const made = await compile(file, text);
    code = `${note}${JSON.stringify(made.imports)}\n${made.code}`;
    fs.mkdirSync(CACHE, { recursive: true });
    write(`${kept}.map`, JSON.stringify(made.maps));
    write(kept, code);
  }
  return { code, imports: JSON.parse(code.slice(note.length, code.indexOf('\n'))) };
}

/** The ways back from the code of a file to its text, the last step first. */
export function mapsOf(file) {
  return JSON.parse(fs.readFileSync(`${keptAs(file)}.map`, 'utf8'));
}

const keptAs = (file) => path.join(CACHE, `${path.relative(ROOT, file).replaceAll(path.sep, '!')}.js`);

/** Several processes may write the same file. */
function write(file, text) {
  const draft = `${file}.${randomUUID()}`;
  fs.writeFileSync(draft, text);
  fs.renameSync(draft, file);
}

async function compile(file, text) {
  // The one that also builds the page. It is not even loaded when nothing has changed.
  compiler ??= import(createRequire(import.meta.resolve('vite')).resolve('rolldown/experimental'));
  const { transform, moduleRunnerTransform } = await compiler;
  const plain = await transform(file, text, { sourcemap: true });
  if (plain.errors.length) throw new Error(plain.errors.map(({ message }) => message).join('\n'));
  const made = await moduleRunnerTransform(file, plain.code, { sourcemap: true });
  return {
    // What is imported is there already: nothing has to be awaited.
    code: made.code.replace(/^(const __vite_ssr_import_\d+__ = )await /gm, '$1'),
    imports: made.deps,
    maps: [made.map, plain.map].map(({ version, mappings }) => ({ version, mappings, sources: [file], names: [] })),
  };
}
