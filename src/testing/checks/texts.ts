/** What players read fits its place, and says what can be done. */
import type { LevelTexts } from '../../common/contract.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import { optionsOf } from './names.ts';

/** Longest texts that their places hold, in characters. */
const MOST = { title: 9, task: 38, name: 6, tip: 42, answer: 130, line: 46, button: 16 };
/** An answer may name several steps at once, but not leave out a quarter of them. */
const NAMED = 0.75;
/** What people say of themselves or to others; tips quote it, if at all. */
const SPOKEN = /我|咱|您|吗|呢/;
/** Characters that any two texts share. */
const COMMON = /[，。、；：？！“”（）《》\s0-9a-zA-Z点它的了一在上下里有个是人出他她左右边不着只把和]/g;

export function textFaults({ title, task, tips, answer, names = {}, buttons = {}, lines = {} }: LevelTexts): string[] {
  const ids = tips.map((tip) => tip.id);
  return [
    ...tooLong('title', title, MOST.title),
    ...tooLong('task', task, MOST.task),
    ...tooLong('answer', answer, MOST.answer),
    ...tips.flatMap((tip) => tooLong(`tip ${tip.id}`, tip.tips, MOST.tip)),
    ...Object.entries(names).flatMap(([id, name]) => tooLong(`name ${id}`, name.replace('\n', ''), MOST.name)),
    ...Object.entries(buttons).flatMap(([id, text]) => tooLong(`button ${id}`, text, MOST.button)),
    ...Object.entries(lines).flatMap(([id, [, text]]) => tooLong(`line ${id}`, text, MOST.line)),
    ...Object.entries(lines).flatMap(([id, [, text]]) =>
      /。$/.test(text) ? [`line ${id} ends with a full stop`] : [],
    ),
    ...ids.filter((id, i) => ids.indexOf(id) !== i).map((id) => `two tips for ${id}`),
    ...mixedUp(tips, lines),
    ...leftOut({ tips, answer, names, lines }),
  ];
}

/** In a row for a thing, what is said comes before the tip. */
function mixedUp(tips: LevelTexts['tips'], lines: NonNullable<LevelTexts['lines']>): string[] {
  const isSpoken = (text: string) => SPOKEN.test(text.replace(/“[^”]*”/g, ''));
  const both = tips.filter(({ id }) => lines[id]);
  const spoken = both.filter(({ tips: text }) => isSpoken(text));
  if (spoken.length < 2 || spoken.length <= both.filter(({ id }) => isSpoken(lines[id]?.[1] ?? '')).length) return [];
  return [`tips sound like lines, and lines like tips: ${spoken.map(({ id }) => id).join(', ')}`];
}

const tooLong = (what: string, text: string, most: number): string[] =>
  [...text].length > most ? [`${what} has ${[...text].length} of ${most} characters: ${text}`] : [];

/** Steps that the answer does not name: it has too few parts, and shares no character with tip, clue name and line. */
function leftOut({ tips, answer, names = {}, lines = {} }: Pick<LevelTexts, 'tips' | 'answer' | 'names' | 'lines'>) {
  if (answer.includes('img')) return [];
  const offered = tips.filter((tip) => tip.tips);
  const words = wordsOf(answer);
  const parts = answer.split(/[、，；：和]/).length;
  // A riddle and its solution may have no word in common.
  if (parts >= offered.length) return [];
  const missing = offered.filter(({ id, tips: text }) =>
    wordsOf(text + (names[id] ?? '') + (lines[id]?.[1] ?? '')).every((word) => !words.includes(word)),
  );
  return [
    ...missing.map(({ id, tips: text }) => `the answer does not name ${id}: ${text}`),
    ...(parts < offered.length * NAMED ? [`the answer names ${parts} of ${offered.length} steps`] : []),
  ];
}

const wordsOf = (text: string): string[] => [...text.replace(COMMON, '')];

/** What a find, an item, a repair or a clue has to have: one text of each of these lists. */
const WANTED = {
  finds: [['names'], ['lines']],
  items: [['names']],
  fixes: [['lines', 'tips']],
  clues: [['lines']],
} as const;

/** Things that a player finds, mends or places, and nobody says a word about. */
export function wordless(level: SceneLevel): string[] {
  const { names = {}, lines = {}, tips = [] } = level.texts ?? {};
  const texts = { names, lines, tips: Object.fromEntries(tips.map((tip) => [tip.id, tip.tips])) };
  return Object.entries(thingsOf(level)).flatMap(([kind, ids]) =>
    WANTED[kind as keyof typeof WANTED].flatMap((wanted) =>
      ids
        .filter((id) => !wanted.some((one) => id in texts[one]))
        .map((id) => `'${id}' has no text under ${wanted.map((one) => `'${one}'`).join(' or ')}`),
    ),
  );
}

/** Ids by what their things are to the player. */
function thingsOf(level: SceneLevel): Record<keyof typeof WANTED, readonly string[]> {
  const {
    items = {},
    fixes = [],
    scenes = {},
  } = (optionsOf(level) ?? {}) as {
    items?: object;
    fixes?: readonly { id?: string }[];
    scenes?: Readonly<Record<string, { clues?: Readonly<Record<string, string | { id: string }>> }>>;
  };
  const clues = Object.values(scenes).flatMap((scene) => Object.values(scene.clues ?? {}));
  return {
    finds: (level.dict.node_tab?.children ?? []).flatMap(({ key }) => (key === 'green' ? [] : key)),
    items: Object.keys(items),
    fixes: [...new Set(fixes.flatMap(({ id }) => id ?? []))],
    clues: [...new Set(clues.map((clue) => (typeof clue === 'string' ? clue : clue.id)))],
  };
}
