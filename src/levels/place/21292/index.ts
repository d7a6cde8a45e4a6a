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
const SAVED = [11, 12, 13, 14, 15, 18, 19];
/** What lands on the thief's rail in the end, from left to right; the rest he has in his hands and on his head. */
const GIVEN = [12, 13, 19, 14];

const person_ = (i: number): [number, Placed] => [
  i,
  { onto: `${i}_touchShowNode`, runs: [show(`who${i}`, 0.2), ...(i === 7 ? [hide(['vacant', 'drillman'])] : [])] },
];
const thing_ = (i: number): [number, Placed] => [i, { onto: `${i - 10}_touchShowNode`, needs: [String(i - 10)] }];

/** First the people, then what they saved. Two have saved nothing but themselves, and one of them is a thief: all look at him. */
export default {
  items: Object.fromEntries([...PEOPLE.map(person_), ...SAVED.map(thing_)]),
  closing: [
    hide([...PEOPLE.map((i) => `who${i}`), '11', '15', '18']),
    show(PEOPLE.map((i) => `gives${i}`)),
    effect('pop'),
    together(...GIVEN.map((id, i) => putOn(String(id), on('rail', 0.08 + i * 0.28), 0.5))),
    pause(0.3),
  ],
} satisfies PlaceListOptions;
