/** Many people of whom no two look alike. */
import { at, type Drawing, small, stack } from '../draw/index.ts';
import { type HairStyle, type Mood, type OutfitName, type PersonOptions, person, type SKINS } from '../people/index.ts';

const COLOURS = [
  '#4FB3F0',
  '#FF9A3D',
  '#5CC94C',
  '#9B78F0',
  '#FF86AE',
  '#35BDB2',
  '#FFCB3D',
  '#E8555F',
  '#7A8FB5',
  '#C98A4E',
  '#F7F5FF',
];
/**
 * The children's keys are put together from the sex and "Child" when a style is looked up, so they
 * must keep this form.
 */
const HAIR = {
  m: ['short', 'spiky', 'crew', 'fringe', 'curly', 'receding', 'topknot'],
  f: ['long', 'bob', 'bun', 'tail', 'wavy', 'curly', 'twin', 'short'],
  mChild: ['spiky', 'short', 'fringe', 'crew'],
  fChild: ['twin', 'bob', 'tail', 'bun'],
  oldM: ['bald', 'receding', 'curly', 'crew'],
  oldF: ['bun', 'curly', 'bob'],
} as const satisfies Record<string, readonly HairStyle[]>;
const OUTFIT = {
  m: ['tee', 'hoodie', 'shirt', 'checked', 'sport', 'suit', 'dungarees'],
  f: ['skirt', 'dress', 'shirt', 'hoodie', 'tee', 'checked', 'coat'],
  old: ['granny', 'vest', 'coat', 'tang', 'shirt', 'flowered'],
  child: ['kid', 'school', 'dungarees', 'sport', 'hoodie'],
} as const satisfies Record<string, readonly OutfitName[]>;
/**
 * Repeats are weights: black holds three places of seven here, and adults hold five of eight in
 * the ages.
 */
const HAIR_COLOURS = ['black', 'brown', 'black', 'chestnut', 'black', 'blonde', 'red'] as const;
const AGES = ['adult', 'adult', 'old', 'adult', 'child', 'adult', 'adult', 'old'] as const;
const MOODS: readonly Mood[] = ['calm', 'happy', 'smug', 'calm', 'laugh', 'doubt', 'wink', 'calm'];

/** `crowd(12, 3, { wears: [['scarf', '#5CC94C']] })`: twelve different people, each with the mark given; another seed, other people. */
export function crowd(count: number, seed = 1, mark: PersonOptions = {}): PersonOptions[] {
  const seen = new Set<string>();
  const people: PersonOptions[] = [];
  // Nothing is random, so the same seed brings the same people. A duplicate is skipped and i moves
  // on, so count must stay within the number of different combinations, or the loop does not end.
  for (let i = seed * 13; people.length < count; i++) {
    // Walks a list in strides and moves one further after each full length, so that lists of
    // different lengths drift apart and a stride that divides the length still reaches other
    // entries. With seed 1, i starts at 13 and the age is (39 + 1 + 1) % 8 = 1, an adult. The seed
    // must be a whole number, not below zero.
    const pick = <T>(list: readonly T[], step: number): T =>
      list[(i * step + Math.floor(i / list.length) + seed) % list.length] as T;
    const sex = pick(['f', 'm', 'm', 'f', 'f', 'm'] as const, 1);
    const age = pick(AGES, 3);
    const styles =
      age === 'old' ? (sex === 'f' ? HAIR.oldF : HAIR.oldM) : age === 'child' ? HAIR[`${sex}Child`] : HAIR[sex];
    const outfit = pick<OutfitName>(age === 'old' ? OUTFIT.old : age === 'child' ? OUTFIT.child : OUTFIT[sex], 3);
    const look: PersonOptions = {
      sex,
      age,
      hair: pick<HairStyle>(styles, 5),
      hairColour: age === 'old' ? pick(['grey', 'white'], 1) : pick(HAIR_COLOURS, 2),
      skin: pick(['light', 'fair', 'light', 'tan', 'light', 'light'] as (keyof typeof SKINS)[], 5),
      outfit,
      colour: outfit === 'suit' ? undefined : pick(COLOURS, 4),
      weight: pick([0, 0, 0.5, 0, 0.9, 0.2], 1),
      mood: pick(MOODS, 3),
      wears: pick<PersonOptions['wears']>([[], [], ['glasses'], [], []], 1),
    };
    // Only what shows in the outline or the hair counts as different; two people who differ just
    // in mood, skin, weight or colour are taken for the same.
    const key = `${sex}${age}${look.hair}${look.hairColour}${outfit}`;
    if (seen.has(key)) continue;
    seen.add(key);
    // The mark wins over what was picked, except that its worn things are added: somebody with
    // glasses keeps them under a scarf.
    people.push({ ...look, ...mark, wears: [...(look.wears ?? []), ...(mark.wears ?? [])] });
  }
  return people;
}

export interface ThrongOptions {
  /** From the leftmost to the rightmost, in units. */
  width?: number;
  rows?: number;
  /** Size of the front row. */
  scale?: number;
}

/** People in rows, those behind higher and between the others; their ink stays thick. Origin in the middle of the front row's feet. */
export function throng(
  people: readonly PersonOptions[],
  { width = 640, rows = 2, scale = 0.5 }: ThrongOptions = {},
): Drawing {
  // Rounded up, so the rearmost row takes the shortage: seven people in two rows stand four in
  // front and three behind.
  const each = Math.ceil(people.length / rows);
  // The rearmost row is drawn first, so that those in front cover it.
  return stack(
    Array.from({ length: rows }, (_, r) => rows - 1 - r).map((row) => {
      const line = people.slice(row * each, (row + 1) * each);
      const size = scale * 0.93 ** row;
      // Taken from a full row, so that a short one keeps the same spacing. The lower limit of 1
      // avoids dividing by zero when each row holds one person.
      const gap = width / Math.max(1, each - 1);
      return line.map((look, i) => {
        // A full odd row moves half a gap to stand between the heads in front. A short row is
        // centred instead: three behind four fall into the gaps by themselves.
        const x = (i - (line.length - 1) / 2) * gap + (row % 2 && line.length === each ? gap / 2 : 0);
        return at(small(person(look), size), x, -row * 130 * scale);
      });
    }),
  );
}
