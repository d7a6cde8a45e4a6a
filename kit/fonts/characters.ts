/** Which characters the game's texts really contain, and which of them the first screens need. */
import fs from 'node:fs';
import path from 'node:path';
import { ROOT } from '../../scripts/paths.ts';

/** 'shell' is loaded before the first screen, 'levels' before the first level, 'tc' only by readers of traditional Chinese. */
export type Cut = 'shell' | 'levels' | 'tc';

/** Titles and task lines join the first cut in playing order, as long as it has no more characters than this. */
const FIRST_CUT = 480;

/** Latin letters and digits stand in the round face; the middle dot belongs to Chinese names. */
export function isLatin(character: string): boolean {
  const code = character.codePointAt(0) ?? 0;
  return code < 0x100 && character !== '·';
}

function sources(folder: string): string[] {
  return fs
    .readdirSync(path.join(ROOT, 'src', folder), { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.ts') && !/\.(test|d)\.ts$/.test(name) && !/(pictures|sounds)\.ts$/.test(name))
    .map((name) => path.join(ROOT, 'src', folder, name));
}

const STRINGS_AND_COMMENTS = /\/\*[\s\S]*?\*\/|\/\/[^\n]*|'(?:[^'\\\n]|\\.)*'|"(?:[^"\\\n]|\\.)*"|`(?:[^`\\]|\\.)*`/g;

/** Everything between quotation marks in a source text, with escapes resolved. */
export function stringsOf(source: string): string {
  return [...source.matchAll(STRINGS_AND_COMMENTS)]
    .map(([found]) => (found.startsWith('/') ? '' : found.slice(1, -1)))
    .join('\n')
    .replace(/\\u\{?([0-9a-fA-F]{4,6})\}?/g, (_, code: string) => String.fromCodePoint(Number.parseInt(code, 16)));
}

/** Title and task line of each level, the first to be played first. */
function cards(): string[] {
  const read = (file: string) => fs.readFileSync(file, 'utf8');
  return sources('levels')
    .filter((file) => path.basename(file) === 'texts.ts')
    .map((file) => {
      const row = path.join(path.dirname(file), 'row.ts');
      const place = fs.existsSync(row) ? Number(/\bplace:\s*(\d+)/.exec(read(row))?.[1] ?? Infinity) : Infinity;
      const lines = [...read(file).matchAll(/^\s*(?:title|task):\s*(.+)$/gm)].map(([, text = '']) => stringsOf(text));
      return { place, text: lines.join('') };
    })
    .sort((a, b) => a.place - b.place)
    .map(({ text }) => text);
}

const visible = (text: string) => [...text].filter((character) => character > ' ' && !isLatin(character));

/** The Chinese characters of each cut, sorted; none stands in two. */
export async function characters(): Promise<Record<Cut, string[]>> {
  const textsIn = (folder: string) => sources(folder).map((file) => stringsOf(fs.readFileSync(file, 'utf8')));
  const shell = new Set(visible([...textsIn('gameScript'), ...textsIn('framework')].join('')));
  for (const text of cards()) {
    const more = visible(text).filter((character) => !shell.has(character));
    if (shell.size + new Set(more).size > FIRST_CUT) break;
    for (const character of more) shell.add(character);
  }
  const all = new Set(visible([...textsIn('levels'), ...textsIn('common')].join('')));
  const levels = [...all].filter((character) => !shell.has(character));

  const { toTraditional } = await import('../../src/framework/utils/traditional.ts');
  const known = new Set([...shell, ...levels]);
  const traditional = new Set(toTraditional([...known].join('')));
  const tc = [...traditional].filter((character) => !known.has(character));
  return { shell: [...shell].sort(), levels: levels.sort(), tc: tc.sort() };
}
