/** Which characters the game's texts really contain, and which of them the first screens need. */
import fs from 'node:fs';
import path from 'node:path';
import { ROOT } from '../../scripts/paths.ts';

/**
 * 'shell' is loaded before the first screen. The others come when a text needs them: 'levels1', 'levels2' … in playing
 * order, and 'tc1', 'tc2' … for readers of traditional Chinese.
 */
export type Cut = 'shell' | `levels${number}` | `tc${number}`;

/** Titles and task lines join the first cut in playing order, as long as it has no more characters than this. */
const FIRST_CUT = 480;
/** Characters of every further cut: some 50 KB; traditional ones already count on the first screen. */
const SLICE = { levels: 300, tc: 120 } as const;
/** What readers of traditional Chinese see first, with so many cards. */
const FIRST_SEEN = ['gameScript/screen/App', 'gameScript/screen/StageSelect', 'gameScript/item'];
const FIRST_CARDS = 6;
/** Opened by few players, and read slowly: their rarer characters may come when they are asked for. */
const SELDOM = /popup\/(AgeTip|Cheats)\/|traditional\.ts$/;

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

interface Said {
  title: string;
  /** Title and task line. */
  card: string;
  /** Everything that the level's sources have in quotation marks. */
  all: string;
}

/** What each level says, the first to be played first. */
function levels(): Said[] {
  const folders = new Map<string, string[]>();
  for (const file of sources('levels')) {
    const folder = path.dirname(file);
    folders.set(folder, [...(folders.get(folder) ?? []), file]);
  }
  return [...folders.values()]
    .map((files) => {
      const read = files.map((file) => fs.readFileSync(file, 'utf8'));
      const place = Number(
        /\bplace:\s*(\d+)/.exec(read[files.findIndex((file) => /\brow\.ts$/.test(file))] ?? '')?.[1],
      );
      const texts = read[files.findIndex((file) => /\btexts\.ts$/.test(file))] ?? '';
      const [title = '', task = ''] = ['title', 'task'].map((name) =>
        stringsOf(new RegExp(`^\\s*${name}:\\s*(.+)$`, 'm').exec(texts)?.[1] ?? ''),
      );
      return { place: place || Infinity, title, card: title + task, all: read.map(stringsOf).join('') };
    })
    .sort((a, b) => a.place - b.place);
}

const visible = (text: string) => [...text].filter((character) => character > ' ' && !isLatin(character));

/** The Chinese characters of each cut, sorted; none stands in two. */
export async function characters(): Promise<[Cut, string[]][]> {
  const read = (files: string[]) => files.map((file) => stringsOf(fs.readFileSync(file, 'utf8')));
  const textsIn = (folder: string) => read(sources(folder));
  const said = levels();
  const outside = ['gameScript', 'framework'].flatMap(sources);
  const usual = read(outside.filter((file) => !SELDOM.test(file)));
  const shell = new Set(visible([...usual, ...said.slice(0, FIRST_CARDS).map(({ title }) => title)].join('')));
  for (const { card } of said) {
    const more = visible(card).filter((character) => !shell.has(character));
    if (shell.size + new Set(more).size > FIRST_CUT) break;
    for (const character of more) shell.add(character);
  }
  const texts = [...read(outside), textsIn('common').join(''), ...said.map(({ all }) => all)];
  const known = new Set([...shell, ...visible(texts.join(''))]);

  const { toTraditional } = await import('../../src/framework/utils/traditional.ts');
  // Some characters change only beside certain others, so that whole texts count too.
  const first = [...FIRST_SEEN.flatMap(textsIn), ...said.slice(0, FIRST_CARDS).map(({ card }) => card)].join('');
  const traditional = new Set([first, ...texts, [...known].join('')].flatMap((text) => visible(toTraditional(text))));
  return [
    ['shell', [...shell].sort()],
    ...sliced('levels', [...known].slice(shell.size)),
    ...sliced(
      'tc',
      [...traditional].filter((character) => !known.has(character)),
    ),
  ];
}

const sliced = (name: 'levels' | 'tc', all: readonly string[]): [Cut, string[]][] =>
  Array.from({ length: Math.ceil(all.length / SLICE[name]) }, (_, i) => [
    `${name}${i + 1}`,
    all.slice(i * SLICE[name], (i + 1) * SLICE[name]).sort(),
  ]);
