/** Misspelt options where the compiler does not look: rows and items made in a loop, or by a class of the level's own. */
import fs from 'node:fs';
import path from 'node:path';
import { type Prefab, split } from '../../engine/scene/prefab.ts';

/** Where the compiler knows the rows of these lists and tables from. */
const TOLD_BY = {
  rules: ['hands/Rules.ts', 'find/FindLevel.ts', 'fix/FixSceneLevel.ts'],
  fixes: ['hands/Rules.ts', 'fix/FixSceneLevel.ts'],
  items: ['place/PlaceListLevel.ts'],
  clues: ['story/storyData.ts'],
  choices: ['story/storyData.ts'],
};
/** "  needs?: readonly string[];", and "{ bares?: number }" within a line. */
const OPTION = /(?:^ +|\{ )(\w+)\??: /gm;

const KNOWN = new Map(
  Object.entries(TOLD_BY).map(([field, files]) => {
    const texts = files.map((file) => fs.readFileSync(path.join(import.meta.dirname, '../../common', file), 'utf8'));
    return [field, new Set(texts.flatMap((text) => [...text.matchAll(OPTION)].map(([, word]) => word)))];
  }),
);

/** Options that no template knows. */
export function strangeOptions(data: unknown): string[] {
  if (Array.isArray(data)) return data.flatMap(strangeOptions);
  if (!isPlain(data)) return [];
  return Object.entries(data).flatMap(([field, value]) => {
    const known = KNOWN.get(field);
    const rows = known && typeof value === 'object' && value ? Object.entries(value) : [];
    const strange = rows.flatMap(([name, row]) =>
      isPlain(row)
        ? Object.keys(row)
            .filter((word) => !known?.has(word))
            .map((word) => `'${word}' is no option of '${field}': see '${String(row.on ?? name)}'`)
        : [],
    );
    return [...strange, ...strangeOptions(value)];
  });
}

/** Options of nodes that no node has. */
export function strangePlaces({ name, options, children }: Prefab): string[] {
  const [, strange] = split(options);
  return [
    ...Object.entries(strange).flatMap(([word, value]) =>
      value === undefined ? [] : [`'${word}' is no option of a node: see '${name}'`],
    ),
    ...children.flatMap(strangePlaces),
  ];
}

const isPlain = (data: unknown): data is Record<string, unknown> =>
  typeof data === 'object' && data !== null && Object.getPrototypeOf(data) === Object.prototype;
