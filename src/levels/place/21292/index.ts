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
/** What lands on the thief's rail in the end, from left to right; the soup he has on his head. */
const GIVEN = [15, 12, 13, 19, 14, 18];

const person_ = (i: number): [number, Placed] => [
  i,
  { onto: `${i}_touchShowNode`, runs: [show(`who${i}`, 0.2), ...(i === 7 ? [hide(['vacant', 'drillman'])] : [])] },
];
const thing_ = (i: number): [number, Placed] => [i, { onto: `${i - 10}_touchShowNode`, needs: [String(i - 10)] }];

/** First the people, then what they saved. Two have saved nothing but themselves, and one of them is a thief: all look at him. */
export default {
  before: [PEOPLE.map(String)],
  items: Object.fromEntries([...PEOPLE.map(person_), ...SAVED.map(thing_)]),
  closing: [
    hide([...PEOPLE.map((i) => `who${i}`), '11', 'drill']),
    show(PEOPLE.map((i) => `gives${i}`)),
    effect('pop'),
    together(...GIVEN.map((id, i) => putOn(String(id), on('rail', 0.02 + i * 0.192), 0.5))),
    effect('click'),
    show('searchlight', 0.2),
    pause(0.3),
  ],
} satisfies PlaceListOptions;
