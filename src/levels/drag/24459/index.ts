import { cutTo, effect, hit, type Placed, type PlaceListOptions } from '../../../common/place/index.ts';

/** Ten famous people of old times travel home among everybody else. */
const IDS = [104, 102, 112, 103, 106, 107, 108, 110, 111, 101];
/** The youngest lets the oldest go first, what is weighed has to be whole, and one passes his own door until all are home. */
const AFTER: Readonly<Record<number, readonly number[]>> = {
  102: [104],
  103: [112],
  101: IDS.filter((id) => id !== 101),
};

export default {
  items: Object.fromEntries(
    IDS.map((id): [number, Placed] => [id, { onto: `part_${id}`, needs: (AFTER[id] ?? []).map(String) }]),
  ),
  hit: hit.boxes,
  closing: [effect('train'), cutTo('home')],
} satisfies PlaceListOptions;
