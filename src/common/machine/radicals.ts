/** Which parts make which characters, and in what order the parts of a passage are dealt. */
import { type Chance, shuffle } from '../../engine/core/random.ts';

/** How a character is made: one or two parts by number, and how often the passage holds it. */
export interface CharacterRow {
  id: number;
  c1: number;
  c2: number | null;
  w: string;
  t: number;
  /** Not in the passage: the character that belongs where this one would fit as well. */
  instead?: string | undefined;
}

/** Parts dealt in the passage's order are shuffled among so many neighbours. */
const BLOCK = 30;

const partsOf = ({ c1, c2 }: CharacterRow): number[] => [c1, c2].filter((part): part is number => Boolean(part));

/** Parts that are dealt for a character; for one that only tempts, what the right one does not need as well. */
export const dealtFor = (rows: readonly CharacterRow[], row: CharacterRow): number[] => {
  const right = rows.find(({ w }) => w === row.instead);
  return right ? partsOf(row).filter((part) => !partsOf(right).includes(part)) : partsOf(row);
};

/** Parts of these characters, one after the other. */
const partsIn = (rows: readonly CharacterRow[], characters: readonly string[]): number[] =>
  characters.flatMap((char) => rows.filter(({ w }) => w === char).flatMap((row) => dealtFor(rows, row)));

export function poolAtRandom(rows: readonly CharacterRow[], chance: Chance): number[] {
  return shuffle(
    rows.flatMap((row) => Array.from({ length: row.t || 1 }, () => dealtFor(rows, row)).flat()),
    chance,
  );
}

export function poolInOrder(rows: readonly CharacterRow[], characters: readonly string[], chance: Chance): number[] {
  const dealt = characters.flatMap((char, i) => {
    const isFirst = characters.indexOf(char) === i;
    return [char, ...rows.filter(({ instead }) => isFirst && instead === char).map(({ w }) => w)];
  });
  const parts = partsIn(rows, dealt);
  const blocks = Array.from({ length: Math.ceil(parts.length / BLOCK) }, (_, i) =>
    parts.slice(i * BLOCK, (i + 1) * BLOCK),
  );
  return blocks.flatMap((block) => shuffle(block, chance));
}

/** Parts that these characters need beyond those that are there. */
export function lacking(
  rows: readonly CharacterRow[],
  characters: readonly string[],
  there: readonly number[],
): number[] {
  const left = [...there];
  return partsIn(rows, characters).filter((part) => {
    const at = left.indexOf(part);
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}
