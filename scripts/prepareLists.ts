/** Before the tests: sizes, moves, lengths and tables of all levels, which play without pictures and sounds. */
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import type { TestProject } from 'vitest/node';
import { CACHE, ROOT } from './paths.ts';
import { runFile } from './runFile.ts';

declare module 'vitest' {
  export interface ProvidedContext {
    /** What was said while the lists were made: recipes that do not hold. */
    complaints: string;
  }
}

/** Lists follow from the kit and from the levels, not from the screens around them. */
const SOURCES = ['kit', 'src', 'scripts', 'package-lock.json'];
const ELSEWHERE = /^src\/gameScript\/|\.test\.ts$/;
const NOTE = path.join(CACHE, 'lists.txt');

/** Brings all lists and tables up to date; answers what was complained about. */
export async function makeLists(): Promise<string> {
  const stamp = stampOfSources();
  if (fs.existsSync(NOTE) && fs.readFileSync(NOTE, 'utf8') === stamp) return '';
  const done = await Promise.all([
    runFile('kit/bake/main.ts', ['--lists']),
    runFile('kit/sound/main.ts', ['--lists']),
    runFile('scripts/tables.ts'),
  ]);
  const failed = done.filter(({ code }) => code !== 0);
  if (!failed.length) fs.writeFileSync(NOTE, stamp);
  return failed.map(({ text }) => text.trim() || 'failed without a word').join('\n');
}

/** Changes with every file that a list may depend on. */
function stampOfSources(): string {
  const hash = createHash('sha1');
  const files = SOURCES.flatMap((name) => {
    const at = path.join(ROOT, name);
    return fs.statSync(at).isFile() ? [name] : fs.readdirSync(at, { recursive: true }).map((file) => `${name}/${file}`);
  });
  for (const file of files.sort()) {
    if (ELSEWHERE.test(file)) continue;
    const { mtimeMs, size } = fs.statSync(path.join(ROOT, file));
    hash.update(`${file} ${mtimeMs} ${size}\n`);
  }
  return hash.digest('hex');
}

export default async function prepareLists(project: TestProject): Promise<void> {
  project.provide('complaints', await makeLists());
}
