import { cutTo, effect, type PlaceListOptions } from '../../../common/place/index.ts';

/**
 * One suitcase, two holidays. What belongs to whom the posters tell: crabs and a loudspeaker on his beach, a hot
 * spring on her mountain. Both dress in the order in which one can.
 */
export const his = ['shirt', 'shorts', 'socks', 'straw', 'muffs', 'mask', 'fins', 'ring', 'shades'];
export const hers = [
  'down',
  'pants',
  'boots',
  'wool',
  'goggles',
  'scarf',
  'gloves',
  'knee',
  'towel',
  'sandal',
  'skates',
  'pack',
];
/** What cannot be put on any more once this is. */
const FIRST: Readonly<Record<string, string[]>> = {
  ring: ['shirt', 'shorts'],
  boots: ['pants'],
  knee: ['pants'],
  muffs: ['straw'],
  gloves: ['scarf'],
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
