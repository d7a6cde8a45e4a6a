import { effect, type Placed, type PlaceListOptions, show } from '../../../common/place/index.ts';

const person_ = (i: number): [number, Placed] => [i, { onto: `${i}_touchShowNode` }];
const thing_ = (i: number): [number, Placed] => [i + 10, { onto: `${i}_touchShowNode`, needs: [String(i)] }];

/** First the people, then what they saved. Two have saved nothing but themselves. */
export default {
  items: Object.fromEntries([...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(person_), ...[1, 2, 3, 4, 5, 8, 9].map(thing_)]),
  closing: [effect('click'), show('tea', 0.3)],
} satisfies PlaceListOptions;
