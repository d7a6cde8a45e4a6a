/**
 * Misspelt options where the compiler does not look: in rows that a loop makes, and in classes of a level's own. A word before
 * a colon is either an option of something, or the name of something in the level.
 */
import fs from 'node:fs/promises';
import path from 'node:path';

const SOURCES = path.resolve(import.meta.dirname, '../..');
/** "  needs?: readonly string[];", "{ bares?: number }" and "  delay = 1;" */
const TOLD = /(?:^ +|[{;] )(?:readonly |override |declare )*(\w+)(?:\??: | = )/gm;
/** "{ at: …" and "  finds: …" */
const USED = /(?:[{,]\s*|^\s*)([a-zA-Z]\w*): /gm;
/** All of a group: `runs: { place3: […] }`. */
const GROUP = /^place\d+$/;
const COMMENT = /\/\*[\s\S]*?\*\/|\/\/.*/g;

const wordsIn = (text: string, form: RegExp): string[] =>
  [...text.replace(COMMENT, '').matchAll(form)].map(([, word = '']) => word);

const read = async (folder: string, isWanted: (file: string) => boolean): Promise<Map<string, string>> => {
  const files = (await fs.readdir(folder, { recursive: true })).filter(
    (file) => file.endsWith('.ts') && isWanted(file),
  );
  const texts = await Promise.all(files.map((file) => fs.readFile(path.join(folder, file), 'utf8')));
  return new Map(files.map((file, i) => [file, texts[i] ?? '']));
};

let options: Promise<ReadonlySet<string>> | undefined;

/** Every option that templates and parts of the engine know. */
const known = async (): Promise<ReadonlySet<string>> => {
  const folders = ['common', 'engine'].map((folder) =>
    read(path.join(SOURCES, folder), (file) => !/\.test\./.test(file)),
  );
  const texts = (await Promise.all(folders)).flatMap((files) => [...files.values()]);
  return new Set(texts.flatMap((text) => wordsIn(text, TOLD)));
};

/** Words of a level's folder that are no option, and that nothing else in it mentions; `names` are those of its nodes. */
export async function strangeOptions(folder: string, names: ReadonlySet<string>): Promise<string[]> {
  options ??= known();
  const files = await read(path.join(SOURCES, 'levels', folder), () => true);
  return strangeWords(files, new Set([...(await options), ...names]));
}

export function strangeWords(files: ReadonlyMap<string, string>, known: ReadonlySet<string>): string[] {
  const all = [...files.values()].join('\n').replace(COMMENT, '');
  const isAlone = (word: string) => all.match(new RegExp(word, 'g'))?.length === 1;
  return ['index.ts', 'scene.ts'].flatMap((file) =>
    wordsIn(files.get(file) ?? '', USED)
      .filter((word) => !known.has(word) && !GROUP.test(word) && isAlone(word))
      .map((word) => `'${word}' in ${file} is no option of anything`),
  );
}
