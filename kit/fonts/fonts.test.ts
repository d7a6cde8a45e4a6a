/*
 * Holds the font cuts and the width table to the texts and fonts they are made from. The first
 * test runs `characters()` over the real sources and compares its cuts with the level texts loaded
 * as modules, and the last rebuilds the table and compares it with the written file. The two
 * between feed small samples to the helpers.
 */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { expect, test } from 'vitest';
import { ROOT } from '../../scripts/paths.ts';
import { textWidth } from '../../src/engine/parts/widths.ts';
import { FONTS, rangesOf } from './bake.ts';
import { characters, isLatin, stringsOf } from './characters.ts';
import { widthTable } from './widths.ts';

const { parse } = createRequire(import.meta.url)('opentype.js') as typeof import('opentype.js');

test('every character that a level says is in a cut, and the fonts can draw it', async () => {
  const texts = import.meta.glob('../../src/levels/*/*/texts.ts', { eager: true, import: 'default' });
  const cuts = await characters();
  // Leaves the 'tc' cuts out, so a character found only there still counts as missing.
  const charactersOf = (names: RegExp) => cuts.flatMap(([cut, sorted]) => (names.test(cut) ? sorted : []));
  const inCuts = new Set(charactersOf(/shell|levels/));
  const bytes = fs.readFileSync(FONTS['Noto Sans SC 700']);
  // A Buffer may be a view into a larger ArrayBuffer, so just its own bytes are passed on.
  const font = parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength) as ArrayBuffer);
  // Glyph 0 is the font's sign for a missing character.
  const drawable = (character: string) => font.charToGlyph(character).index > 0;

  const missing = Object.entries(texts).flatMap(([file, said]) =>
    [...JSON.stringify(said)]
      .filter((character) => !isLatin(character) && !(inCuts.has(character) && drawable(character)))
      .map((character) => `${character} in ${file}`),
  );
  expect(missing).toEqual([]);
  const all = charactersOf(/./);
  expect(all.filter((character) => !drawable(character))).toEqual([]);
  expect(new Set(all).size).toBe(all.length);
});

test('strings are found with escapes and without comments', () => {
  // The escaped quote must not end its string, and the `//` before 庚 is text, not a comment.
  const source = `// 甲\nconst a = '乙\\'丙'; /* 丁 */ const b = \`戊\${c}\`, d = "\\u5DF1 // 庚";`;
  expect([...stringsOf(source)].filter((character) => character > '\u2e80').join('')).toBe('乙丙戊己庚');
});

test('ranges join neighbours', () => {
  expect(rangesOf(['一', '丁', '上', '下'])).toBe('U+4E00-4E01,U+4E0A-4E0B');
});

test('the table of widths fits the fonts, and lines are measured with it', () => {
  const written = fs.readFileSync(path.join(ROOT, 'src/engine/parts/widths.ts'), 'utf8');
  const numbers = (text: string) => text.match(/\d+/g);
  expect(numbers(written)).toEqual(numbers(widthTable()));
  // Four characters of 1000 thousandths at size 100, so the middle dot has to count as a full one.
  expect(textWidth('关卡·第', 100, 900)).toBe(400);
  expect(textWidth('12', 100, 700)).toBeCloseTo(94.5);
});
