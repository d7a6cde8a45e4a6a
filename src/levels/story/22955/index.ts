import { cutTo, effect, hit, type PlaceListOptions } from '../../../common/place/index.ts';

/** As their names say: the great one only sleeps when the little one does. */
const AFTER: Readonly<Record<string, string[]>> = { 12: ['11'], 21: ['20'], 24: ['23'] };

/** Everybody has a palace of their own; whoever stands before the wrong one goes back. One more month comes when all doors are taken. */
export default {
  hit: hit.within(50),
  items: Object.fromEntries(
    Array.from({ length: 24 }, (_, i) => [String(i + 1), { ...(AFTER[i + 1] && { needs: AFTER[i + 1] }) }]),
  ),
  closing: [effect('steps'), cutTo('full')],
} satisfies PlaceListOptions;
