/** Which things are drawn, and which answers each question offers. */
import { type Chance, shuffle } from '../../engine/core/random.ts';

/** Things by category. */
export type WordList = Readonly<Record<string, readonly string[]>>;

/** The category of the first thing. */
const FIRST = '5';

/** Twelve things: the first of category 5, seven of as many others, and two each of two more. */
export function drawWords(words: WordList, chance: Chance): string[] {
  const others = shuffle(
    Object.keys(words).filter((key) => key !== FIRST),
    chance,
  );
  const some = (key: string | undefined, count: number) =>
    shuffle([...(words[key ?? ''] ?? [])], chance).slice(0, count);
  return [
    ...some(FIRST, 1),
    ...others.slice(0, 7).flatMap((key) => some(key, 1)),
    ...others.slice(7, 9).flatMap((key) => some(key, 2)),
  ];
}

/** Five sets of four answers each, the right one first; `cells` are the things in their order on the wall. */
export function getAnswerItem(cells: readonly string[], words: WordList, chance: Chance): string[][] {
  const any = (list: readonly string[]) => list[Math.floor(chance() * list.length)] ?? '';
  /** Another thing of the same category that is not offered yet. */
  const decoy = (word: string, ...offered: readonly string[]) =>
    any(
      (Object.values(words).find((list) => list.includes(word)) ?? []).filter(
        (one) => one !== word && !offered.includes(one),
      ),
    );
  /** Words of categories that the set does not touch yet, one of each, side by side. */
  const strangers = (set: readonly string[], count: number): string[] => {
    const free = Object.values(words).filter((list) => !list.some((word) => set.includes(word)));
    const from = Math.floor(chance() * free.length);
    return Array.from({ length: count }, (_, i) => any(free[(from + i) % free.length] ?? []));
  };
  const at = (...places: number[]) => places.map((place) => cells[place] ?? '');
  const filled = (set: readonly string[]) => [...set, ...strangers(set, 4 - set.length)];
  const [fifth, second, tenth] = [cells[4] ?? '', cells[1] ?? '', cells[9] ?? ''];
  return [
    filled([fifth, decoy(fifth)]),
    filled([second, fifth, decoy(second, fifth)]),
    filled([tenth, decoy(tenth)]),
    filled(at(0, 1, 2)),
    filled(at(6, 3, 0)),
  ];
}
