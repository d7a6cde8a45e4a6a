/** Everything that the kit can draw or play, read from what its files export: nobody has to keep a list. */
import fs from 'node:fs';
import path from 'node:path';
import type { Drawing } from '../../kit/draw/drawing.ts';
import { OWN_ICONS } from '../../kit/draw/icons/own.ts';
import { iconNames } from '../../kit/draw/icons/store.ts';
import * as kit from '../../kit/index.ts';
import type { PersonOptions } from '../../kit/people/index.ts';
import type { PlaceName } from '../../kit/places/index.ts';
import { PLANS } from '../../kit/places/plans/index.ts';
import { ROOT } from '../paths.ts';

/** One thing that a level may use. */
export interface Item {
  /** As it is written in a recipe. */
  name: string;
  /** Options and purpose, from the source. */
  about: string;
  /** Which board it belongs on. */
  kind: string;
  draw?: () => Drawing;
}

type Table = Readonly<Record<string, unknown>>;

const person = (options: PersonOptions) => () => kit.person({ outfit: 'hoodie', ...options });
const bust = (options: PersonOptions) => () => kit.bust({ outfit: 'hoodie', ...options });
/** How the names of a table are used, and what they look like. Names of other tables are found as well, as `TABLE.name`. */
const TABLES: Readonly<Record<string, (key: string) => Omit<Item, 'about'> & Partial<Item>>> = {
  PLANS: (key) => ({
    name: `place('${key}')`,
    about: aboutPlace(key),
    kind: 'places',
    draw: () => kit.scene(kit.place(key as PlaceName)),
  }),
  LOOKS: (key) => ({ name: `cast('${key}')`, kind: 'people', draw: () => kit.cast(key as kit.CastName) }),
  OUTFITS: (key) => ({ name: `outfit: '${key}'`, kind: 'people', draw: person({ outfit: key as kit.OutfitName }) }),
  MOODS: (key) => ({ name: `mood: '${key}'`, kind: 'people', draw: bust({ mood: key as kit.Mood }) }),
  POSES: (key) => ({ name: `pose: '${key}'`, kind: 'people', draw: person({ pose: key as kit.PoseName }) }),
  HAIR_STYLES: (key) => ({ name: `hair: '${key}'`, kind: 'people', draw: bust({ hair: key as kit.HairStyle }) }),
  WEAR: (key) => ({ name: `wears: ['${key}']`, kind: 'people', draw: bust({ wears: [key as 'glasses'] }) }),
  HATS: (key) => ({ name: `wears: ['${key}']`, kind: 'people', draw: bust({ wears: [key as 'glasses'] }) }),
  COLOURED_HATS: (key) => ({
    name: `wears: [['${key}', colour]]`,
    kind: 'people',
    draw: bust({ wears: [key as 'cap'] }),
  }),
  FACIAL_HAIR: (key) => ({ name: `wears: ['${key}']`, kind: 'people', draw: bust({ wears: [key as 'beard'] }) }),
  FACE_PAINT: (key) => ({ name: `wears: ['${key}']`, kind: 'people', draw: bust({ wears: [key as 'soot'] }) }),
  FACE_SPOTS: (key) => ({ name: `wears: ['${key}']`, kind: 'people', draw: bust({ wears: [key as 'scar'] }) }),
  ON_BODY: (key) => ({
    name: `wears: [['${key}', colour]]`,
    kind: 'people',
    draw: person({ wears: [key as 'scarf'] }),
  }),
  COSTUMES: (key) => ({ name: `as: '${key}'`, kind: 'people', draw: person({ as: key as kit.CostumeName }) }),
  ANIMALS: (key) => ({ name: `animal: '${key}'`, kind: 'people', draw: person({ animal: key as kit.AnimalName }) }),
  STATES: (key) => ({ name: `pairOf(who, '${key}', …)`, kind: 'people', draw: person(kit.STATES[key as kit.State]) }),
  MOVES: (key) => ({ name: `move '${key}' of people`, kind: 'moves' }),
  THING_MOVES: (key) => ({ name: `move '${key}' of things`, kind: 'moves' }),
  EFFECTS: (key) => ({ name: `effect('${key}')`, kind: 'things', draw: kit.EFFECTS[key as 'smoke'] }),
  effects: (key) => ({ name: `sound '${key}'`, kind: 'sounds' }),
  tunes: (key) => ({ name: `tune:${key}`, kind: 'sounds' }),
};

const modules = import.meta.glob<Table>([
  '../../kit/{cast,figures,people,sound}/*.ts',
  '../../kit/places/plans/index.ts',
  '!**/{board,main,bake,*.test}.ts',
]);

/** What the kit offers, without the thousands of icons. */
export async function catalogue(): Promise<Item[]> {
  const sources = sourcesOf(path.join(ROOT, 'kit'));
  const functions = Object.entries(kit).flatMap(([name, made]): Item[] => {
    if (typeof made !== 'function') return [];
    const { about = '', folder = '' } = sources.get(name) ?? {};
    const kind = folder.includes('furniture') ? 'furniture' : folder.includes('people') ? 'people' : 'things';
    return [{ name: `${name}()`, about, kind, draw: () => attempt(made as (...values: unknown[]) => unknown) }];
  });
  const tables: Item[] = [];
  const seen = new Set<unknown>();
  for (const load of Object.values(modules)) {
    for (const [table, value] of Object.entries(await load())) {
      if (seen.has(value) || !isTable(value) || !(table in TABLES || /^[A-Z_]{4,}$/.test(table))) continue;
      seen.add(value);
      const use = TABLES[table] ?? ((key: string) => ({ name: `${table}.${key}`, kind: 'tables' }));
      for (const key of Object.keys(value)) tables.push({ about: '', ...use(key) });
    }
  }
  return [...tables, ...functions];
}

const written = import.meta.glob<Table>([
  '../../src/common/words.ts',
  '../../src/common/*/index.ts',
  '../../src/common/level/moves.ts',
]);

/** What scenes, rules, steps and solutions are written with; where only one family has a word, it says so. */
export async function words(): Promise<Item[]> {
  const sources = new Map(['src/engine', 'src/common'].flatMap((room) => [...sourcesOf(path.join(ROOT, room))]));
  const found = new Map<string, Item>();
  // What all share comes first: each family has it as well.
  const files = Object.keys(written).sort((a, b) => Number(a.endsWith('index.ts')) - Number(b.endsWith('index.ts')));
  for (const file of files) {
    const kind = file.endsWith('index.ts')
      ? `scenes and rules of ${path.basename(path.dirname(file))}`
      : 'scenes and rules';
    for (const name of Object.keys((await written[file]?.()) ?? {})) {
      const about = sources.get(name)?.about;
      if (about && !found.has(name)) found.set(name, { name: `${name}()`, about, kind });
    }
  }
  return [...found.values()];
}

/** Icons for `prop()`, without the variants of one thing. */
export function icons(): Item[] {
  const names = [
    ...Object.keys(OWN_ICONS),
    ...iconNames('noto'),
    ...iconNames('fluent-emoji-flat').map((name) => `fluent:${name}`),
    ...iconNames('ph').flatMap((name) => (name.endsWith('-duotone') ? [`ph:${name.replace('-duotone', '')}`] : [])),
  ];
  return names
    .filter((name) => !/skin-tone|-tone\d|(dark|light|medium)$/.test(name))
    .map((name) => ({ name: `prop('${name}')`, about: '', kind: 'icons', draw: () => kit.prop(name, 90) }));
}

/** Names of the pieces in each place: for `without`, `instead`, `move` and `open`. */
export function pieces(): Item[] {
  return Object.keys(PLANS).flatMap((key) => {
    const { pieces, front, opens } = kit.place(key as PlaceName, { things: 'all' });
    return [...pieces, ...front].map(({ name, drawing }) => ({
      name: `${name} in place('${key}')`,
      about: opens.includes(name) ? 'opens' : '',
      kind: 'pieces',
      draw: () => drawing,
    }));
  });
}

/** What may be said of people and places beside their names: `nails`, `weather`. */
export const options = (): Item[] =>
  [['people', 'people/options.ts'] as const, ['places', 'places/place.ts'] as const].flatMap(([whose, file]) => {
    const text = fs.readFileSync(path.join(ROOT, 'kit', file), 'utf8');
    const fields = /interface \w+Options[^{]*\{([\s\S]*?)\n\}/.exec(text)?.[1] ?? '';
    return [...fields.matchAll(/(?:\/\*\*([^/]*)\*\/\s*)?\b(\w+)\?: ([^;]+);/g)].map(
      ([, purpose = '', name = '', type = '']): Item => ({
        name: `${name}: ${type}`.replace(/\s+/g, ' '),
        about: plain(purpose) || 'as it says',
        kind: `options of ${whose}`,
      }),
    );
  });

const isTable = (value: unknown): value is Table =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && Object.keys(value).length > 2;

const TRIES = (thing: Drawing): unknown[][] => [
  [],
  [{}],
  [240],
  [240, 120],
  [thing],
  ['你好'],
  [['你好', '再见']],
  [thing, thing],
];

/** Calls a function of the kit with what such functions usually take. */
function attempt(make: (...values: unknown[]) => unknown): Drawing {
  const thing = kit.prop('teddy-bear', 90);
  for (const values of TRIES(thing)) {
    try {
      const made = make(...values) as Partial<Drawing> | undefined;
      const { svg, width = 0, height = 0 } = made ?? {};
      // Moved, so that what took a wrong value without complaint fails here.
      if (svg && !svg.includes('NaN') && width < 3000 && Math.max(width, height) > 30)
        return kit.at(made as Drawing, 1, 0);
    } catch {
      // It wants something else.
    }
  }
  return kit.NOTHING;
}

/** What is said beside a place's plan, and whether no level has it yet. */
function aboutPlace(key: string): string {
  const text = fs.readFileSync(path.join(ROOT, `kit/places/plans/${key.split('.')[0]}.ts`), 'utf8');
  const plan = new RegExp(`'${key}': (?:\\w+\\()?(\\w+)`).exec(text)?.[1] ?? key;
  const comment = new RegExp(`/\\*\\*((?:(?!\\*/)[\\s\\S])*)\\*/\\nconst ${plan}\\b`).exec(text)?.[1] ?? '';
  levels ??= fs
    .readdirSync(path.join(ROOT, 'src/levels'), { recursive: true, encoding: 'utf8' })
    .filter((file) => /pictures\.ts$/i.test(file))
    .map((file) => fs.readFileSync(path.join(ROOT, 'src/levels', file), 'utf8'))
    .join('\n');
  const isNew = !levels.includes(`'${key}'`);
  return [plain(comment), isNew && 'Unused so far.'].filter(Boolean).join(' ');
}
/** The pictures of all levels as they are written. */
let levels: string | undefined;

const plain = (comment: string): string => comment.replace(/\s*\n\s*\*\s*/g, ' ').trim();

interface Source {
  about: string;
  folder: string;
}

/** The comment and the first line of every exported function. */
function sourcesOf(folder: string): Map<string, Source> {
  const found = new Map<string, Source>();
  for (const entry of fs.readdirSync(folder, { recursive: true, withFileTypes: true })) {
    if (!entry.isFile() || !/(?<!\.test|\.d)\.ts$/.test(entry.name)) continue;
    const text = fs.readFileSync(path.join(entry.parentPath, entry.name), 'utf8');
    for (const [, comment = '', name = '', rest = ''] of text.matchAll(EXPORT)) {
      const purpose = plain(comment);
      const takes = rest.replace(/\s+/g, ' ').replace(/^ ?= ?/, '');
      found.set(name, { about: [takes, purpose].filter(Boolean).join('  '), folder: entry.parentPath });
    }
  }
  return found;
}
const EXPORT =
  /(?:\/\*\*((?:(?!\*\/)[\s\S])*)\*\/\n)?export (?:function|const) (\w+)((?: = )?\((?:[^()]|\([^()]*\)){0,300}\))/g;
