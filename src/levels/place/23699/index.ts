import { bump, cutTo, effect, type Placed, type PlaceListOptions, say } from '../../../common/place/index.ts';

const onto = (where: string, ...ids: number[]) =>
  Object.fromEntries(ids.map((id): [number, Placed] => [id, { onto: where }]));

/** A wedding across a road; next spring somebody stands between the two. */
export default {
  items: {
    ...onto('bride', 27, 31, 21),
    ...onto('groom', 28, 30, 29),
    ...onto('road', 20, 22, 23, 24, 25, 26, 32, 33, 35),
  },
  closing: [cutTo('next', 0.4), effect('pop'), bump('sapling'), say('who')],
} satisfies PlaceListOptions;
