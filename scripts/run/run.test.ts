/** Files run as they stand now, whatever was kept of them, and faults name their lines. */
import fs from 'node:fs';
import path from 'node:path';
import { beforeEach, expect, test } from 'vitest';
import { CACHE, ROOT } from '../paths.ts';
import { runFile } from '../runFile.ts';

const folder = path.join(CACHE, 'run-test');

// The returned function is what Vitest runs after each test. Without `force`, removal throws if
// the folder is missing, so every test has to write a file first.
beforeEach(() => () => fs.rmSync(folder, { recursive: true }));

const write = (name: string, text: string) => {
  fs.mkdirSync(path.dirname(path.join(folder, name)), { recursive: true });
  fs.writeFileSync(path.join(folder, name), text);
};
const run = () => runFile(path.relative(ROOT, path.join(folder, 'main.ts')));

test('a changed file runs changed, also one of the same length and age', async () => {
  write('main.ts', `import { word } from './word.ts'; export const main = () => console.log(word);`);
  const printed: string[] = [];
  for (const word of ['tea', 'pot']) {
    write('word.ts', `export const word: string = '${word}';`);
    // Both words have three letters and the time is pinned, so size and age match in both rounds.
    // Only the hash of the text in `compiled` tells them apart.
    fs.utimesSync(path.join(folder, 'word.ts'), 1, 1);
    printed.push((await run()).text.trim());
  }
  expect(printed).toEqual(['tea', 'pot']);
});

test('modules know each other, and find others by patterns', async () => {
  // `a.ts` and `b.ts` import each other. That holds because neither calls the other while loading:
  // `both` runs later and gives 'a' + 'A'.
  write('a.ts', `import { b } from './b.ts'; export const a = () => 'a'; export const both = () => a() + b();`);
  write('b.ts', `import { a } from './a.ts'; export const b = () => a().toUpperCase();`);
  write('all.ts', `export * from './a.ts'; export * from './b.ts';`);
  // The braces leave out `z`, and the pattern after '!' drops `its.ts`, so two of four remain.
  for (const name of ['x/1/it.ts', 'y/2/it.ts', 'y/2/its.ts', 'z/3/it.ts']) write(name, `export default '${name}';`);
  write(
    'main.ts',
    `import * as all from './all.ts';
    const found = import.meta.glob(['./{x,y}/*/it*.ts', '!**/its.ts']);
    export async function main() {
      const there = await Promise.all(Object.values(found).map(async (load) => (await load()).default));
      console.log(all.both(), Object.keys(found).join(), there.join());
      return 3;
    }`,
  );
  // The number that `main` returns becomes the exit code.
  expect(await run()).toEqual({ code: 3, text: 'aA ./x/1/it.ts,./y/2/it.ts x/1/it.ts,y/2/it.ts\n' });
});

test('what went wrong is told with its place', async () => {
  // The interface vanishes in compiling, so 6:7, where `new` stands, is found only through the
  // kept maps.
  write(
    'main.ts',
    `interface Cup {\n  tea: string;\n}\n\nexport const main = () => ({}) as Cup;\nthrow new Error('no tea');`,
  );
  expect((await run()).text).toMatch(/no tea[\s\S]*main\.ts:6:7/);
  write('main.ts', `import './gone.ts';`);
  expect((await run()).text).toMatch(/main\.ts imports \S+gone\.ts, which does not exist/);
});
