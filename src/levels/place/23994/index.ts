import { cutTo, effect, type PagedOptions, remark, show } from '../../../common/place/index.ts';

/** What each of them lacks, stop by stop. */
export const STOPS = Array.from({ length: 7 }, (_, i) => [39, 40, 41].map((id) => id + i * 3));
/** Passenger `i` asleep in the mirror, as seen from the stop `at`. */
export const asleep = (i: number, at: number): string => `asleep${i}from${at}`;

/** The box is dug through while the bus goes: what lies deeper comes up after the first, second and third stop. */
const DEEPER: readonly (readonly number[])[] = [
  [48, 49, 50],
  [53, 54, 59],
  [55, 56, 58],
];

/** One lost-property box, seven people who are half awake: whoever is nudged says what feels wrong, until nothing does. */
export default {
  exact: true,
  later: Object.fromEntries(DEEPER.flatMap((ids, i) => ids.map((id) => [id, i + 1]))),
  rules: STOPS.flatMap((ids, i) =>
    ids.map((id) => ({ on: `nudge${i}`, again: true, unless: [`${id}`], runs: [remark(`ask${id}`)] })),
  ),
  // Who is complete sits down, and is seen in the mirror from the next stop on.
  ends: Object.fromEntries(
    STOPS.slice(1).map((_, i) => [i + 1, [show(STOPS.slice(i + 1).map((_ids, k) => asleep(i, i + 1 + k)))]]),
  ),
  closing: [effect('brake'), cutTo('ending')],
} satisfies PagedOptions;
