import { cutTo, effect, type PlaceListOptions } from '../../../common/place/index.ts';

/**
 * One suitcase, two holidays. What belongs to whom the posters tell, and not the season: crabs, wind, a ball and a
 * loudspeaker on his beach; sun on the snow and a hot spring with fish and a swimming ring on her mountain. Both dress in the order in
 * which one can.
 */
export const his = ['shirt', 'shorts', 'socks', 'wool', 'muffs', 'scarf', 'knee', 'gloves', 'fins'];
export const hers = [
  'down',
  'pants',
  'boots',
  'straw',
  'goggles',
  'shades',
  'ring',
  'mask',
  'towel',
  'sandal',
  'skates',
  'pack',
];
/** What cannot be put on any more once this is. */
const FIRST: Readonly<Record<string, string[]>> = {
  ring: ['down'],
  boots: ['pants'],
  knee: ['shorts'],
  muffs: ['wool'],
  pack: ['down'],
};
const worn = (who: string, ids: readonly string[]) =>
  Object.fromEntries(ids.map((id) => [id, { who, needs: FIRST[id] ?? [] }]));

export default {
  costs: 10,
  // The last strip is pasted up, and both posters are one island.
  closing: [effect('rip'), cutTo('island')],
  items: { ...worn('a1', his), ...worn('a2', hers) },
} satisfies PlaceListOptions;
