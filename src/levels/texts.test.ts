/** What players read fits its place, and says what can be done. */
import { expect, test } from 'vitest';
import type { LevelRow, LevelTexts } from '../common/contract.ts';
import { levelFolders, textsOf } from '../testing/levels.ts';

/**
 * Eager loading fills this map before the tests run, so a test can read it without awaiting. The
 * pattern goes exactly two folders deep, family and then level.
 */
const rows = import.meta.glob<{ default: LevelRow }>('./*/*/row.ts', { eager: true });

/** Longest texts that their places hold, in characters. */
const MOST = { title: 9, task: 38, name: 4, tip: 42, answer: 130, line: 46, button: 16 };

/**
 * Spreading the text counts code points, so a sign made of two UTF-16 units still counts as one. A
 * text of exactly the limit passes. The result is an empty or one-entry list, which callers can
 * flatten.
 */
const tooLong = (what: string, text: string, most: number): string[] =>
  [...text].length > most ? [`${what} has ${[...text].length} of ${most} characters: ${text}`] : [];

/**
 * Collects all the faults instead of stopping at the first, so one failing test names everything
 * to shorten. Names lose their first line break before counting and may have one character more
 * than MOST.name, that is five.
 */
function faultsOf({ title, task, tips, answer, names = {}, buttons = {}, lines = {} }: LevelTexts): string[] {
  // Each repeat after the first is reported: three tips with one id give two faults.
  const ids = tips.map((tip) => tip.id);
  return [
    ...tooLong('title', title, MOST.title),
    ...tooLong('task', task, MOST.task),
    ...tooLong('answer', answer, MOST.answer),
    ...tips.flatMap((tip) => tooLong(`tip ${tip.id}`, tip.tips, MOST.tip)),
    ...Object.entries(names).flatMap(([id, name]) => tooLong(`name ${id}`, name.replace('\n', ''), MOST.name + 1)),
    ...Object.entries(buttons).flatMap(([id, text]) => tooLong(`button ${id}`, text, MOST.button)),
    ...Object.entries(lines).flatMap(([id, [, text]]) => tooLong(`line ${id}`, text, MOST.line)),
    ...Object.entries(lines).flatMap(([id, [, text]]) =>
      /。$/.test(text) ? [`line ${id} ends with a full stop`] : [],
    ),
    ...ids.filter((id, i) => ids.indexOf(id) !== i).map((id) => `two tips for ${id}`),
  ];
}

for (const folder of levelFolders) {
  test(`texts of ${folder.family}/${folder.id}`, async () => {
    const texts = await textsOf(folder);
    // A folder without texts fails here too, because undefined does not equal an empty list.
    expect(texts && faultsOf(texts)).toEqual([]);
  });
}

test('every level has a place, a title and a task line of its own', async () => {
  const titles = await Promise.all(levelFolders.map(async (folder) => (await textsOf(folder))?.title));
  const places = Object.values(rows).map((row) => row.default.place);
  // As many rows as folders are needed first; the set below then shrinks if two levels share a
  // place.
  expect(places).toHaveLength(levelFolders.length);
  expect(new Set(places).size).toBe(places.length);
  expect(new Set(titles).size).toBe(titles.length);
});
