/** Finds what levels can be drawn and played with: npm run find -- tea cup, or 茶杯; a picture shows what was found. */
import fs from 'node:fs/promises';
import path from 'node:path';
import { board } from './find/board.ts';
import { catalogue, type Item, icons, options, pieces, words as written } from './find/catalogue.ts';
import { chineseOf } from './find/chinese.ts';
import { CACHE, ROOT } from './paths.ts';

const USAGE = `usage: npm run find -- <word…>
  tea cup    all whose name or purpose has one of these words: icons, things, places, people, moves, sounds, steps
  茶杯        the same in Chinese
  --boards   draws docs/kit anew: everything with its name`;

/** Lines of one kind, and pictures: more help nobody. */
const MOST_LINES = 40;
const MOST_PICTURES = 90;
/** Kinds that have boards of their own; the places draw theirs. */
const BOARDS = ['furniture', 'things', 'people'];

export async function main(args: string[]): Promise<number> {
  if (args.includes('--boards')) return drawBoards();
  const words = args.map((word) => word.toLowerCase());
  if (!words.length) {
    console.error(USAGE);
    return 2;
  }
  const all = [...(await catalogue()), ...(await written()), ...options(), ...icons(), ...pieces()];
  const whole = hits(all, words, WHOLE);
  const found = whole.length ? whole : hits(all, words, PART);
  const kinds = [...new Set(found.map(({ kind }) => kind))];
  for (const kind of kinds) {
    const same = found.filter((item) => item.kind === kind).slice(0, MOST_LINES);
    const plain = same.filter(({ about }) => !about).map(({ name }) => name);
    console.log(`${kind}: ${plain.join('  ')}`);
    for (const { name, about } of same) if (about) console.log(`  ${name}  ${about}`.slice(0, 240));
  }
  if (!found.length) console.log('nothing found');
  const picture = await board(found.filter(({ draw }) => draw).slice(0, MOST_PICTURES));
  if (picture) await write(path.join(CACHE, 'shots/found.png'), picture);
  return found.length ? 0 : 1;
}

type Fits = (part: string, word: string) => boolean;
const WHOLE: Fits = (part, word) => part === word || part === `${word}s`;
const PART: Fits = (part, word) => part.includes(word);

/** A word in the name counts more than one in what is said about it; those that have all words come first. */
function hits(all: readonly Item[], words: readonly string[], fits: Fits): Item[] {
  const pointsOf = ({ name, about }: Item) =>
    words.reduce((sum, word) => {
      const has = (text: string) => partsOf(text).some((part) => fits(part, word));
      return sum + (has(name) || (isChinese(word) && has(chineseOf(name))) ? 3 : has(about) ? 1 : 0);
    }, 0);
  const found = all.map((item) => ({ item, points: pointsOf(item) })).filter(({ points }) => points > 0);
  return found.sort((a, b) => b.points - a.points).map(({ item }) => item);
}

const isChinese = (word: string): boolean => /\p{Script=Han}/u.test(word);

/** The words of a text; `stillCat` is one, and its two parts. */
const partsOf = (text: string): string[] =>
  `${text} ${text.replace(/([a-z])([A-Z])/g, '$1 $2')}`.toLowerCase().split(/[^\p{L}\p{N}]+/u);

async function drawBoards(): Promise<number> {
  const all = await catalogue();
  for (const kind of BOARDS) {
    const picture = await board(
      all.filter((item) => item.kind === kind),
      { columns: 12, cell: 120 },
    );
    if (picture) await write(path.join(ROOT, `docs/kit/${kind}.png`), picture);
  }
  const { main: drawPlaces } = await import('../kit/places/board.ts');
  await drawPlaces(['docs']);
  return 0;
}

async function write(file: string, picture: Buffer): Promise<void> {
  await fs.mkdir(path.dirname(file), { recursive: true });
  await fs.writeFile(file, picture);
  console.log(file);
}
