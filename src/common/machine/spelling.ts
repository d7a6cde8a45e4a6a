/** A passage and what its characters are made of: the parts that lie in the pile, and the rows that the level reads. */
import type { CharacterRow } from './radicals.ts';

/**
 * Characters and their one or two parts. A part without a character of its own is half of one that has it: '韩|' on the
 * left, '铅>' on the right, '学^' above, '算_' below.
 */
export type Parts = Readonly<Record<string, string>>;

export interface Spelling {
  passage: string;
  /** Every part once; its place, from 1, is its picture's number. */
  radicals: readonly string[];
  rows: readonly CharacterRow[];
}

/**
 * Punctuation and whatever else has no parts stands for itself. `either` are characters that would fit as well, each with
 * the right one: `{ 他: '你' }`. Where 你 belongs one sees a gap; both can be spelled, and 他 falls off again.
 */
export function spell(passage: string, parts: Parts, either: Readonly<Record<string, string>> = {}): Spelling {
  const characters = [...new Set([...passage.replaceAll(' ', ''), ...Object.keys(either)])];
  const partsOf = (w: string): readonly string[] => parts[w]?.match(/.[|>^_]?/gu) ?? [w];
  const radicals = [...new Set(characters.flatMap(partsOf))];
  const numberOf = (part: string | undefined) => (part === undefined ? null : radicals.indexOf(part) + 1);
  const rows = characters.map((w, i) => {
    const [first, second] = partsOf(w);
    return {
      id: i + 1,
      c1: numberOf(first) ?? 0,
      c2: numberOf(second),
      w,
      t: passage.split(w).length - 1,
      instead: either[w],
    };
  });
  return { passage, radicals, rows };
}
