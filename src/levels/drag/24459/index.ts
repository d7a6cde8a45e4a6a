import { cutTo, effect, hit, type Placed, type PlaceListOptions } from '../../../common/place/index.ts';

/** Ten famous people of old times travel home among everybody else. */
const IDS = [101, 102, 103, 104, 106, 107, 108, 110, 111, 112];

export default {
  items: Object.fromEntries(IDS.map((id): [number, Placed] => [id, { onto: `part_${id}` }])),
  hit: hit.boxes,
  closing: [effect('train'), cutTo('home')],
} satisfies PlaceListOptions;
