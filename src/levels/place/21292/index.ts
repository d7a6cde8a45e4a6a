import {
  effect,
  hide,
  on,
  type Placed,
  type PlaceListOptions,
  pause,
  putOn,
  show,
  together,
} from '../../../common/place/index.ts';

const PEOPLE = [1, 2, 3, 4, 5, 6, 7, 8, 9];
/** What they saved, from left to right on the thief's rail in the end. */
const SAVED = [15, 11, 13, 12, 14, 18, 19];

const person_ = (i: number): [number, Placed] => [
  i,
  { onto: `${i}_touchShowNode`, runs: [show(`who${i}`, 0.2), ...(i === 7 ? [hide('vacant')] : [])] },
];
const thing_ = (i: number): [number, Placed] => [i, { onto: `${i - 10}_touchShowNode`, needs: [String(i - 10)] }];

/** First the people, then what they saved. Two have saved nothing but themselves, and one of them has no home: he is given it all. */
export default {
  items: Object.fromEntries([...PEOPLE.map(person_), ...SAVED.map(thing_)]),
  closing: [
    hide(PEOPLE.map((i) => `who${i}`)),
    show(PEOPLE.map((i) => `gives${i}`)),
    effect('pop'),
    together(...SAVED.map((id, i) => putOn(String(id), on('rail', (i + 0.5) / SAVED.length), 0.5))),
    pause(0.3),
  ],
} satisfies PlaceListOptions;
