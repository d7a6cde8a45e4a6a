import { comesOff, cutTo, effect, type FindOptions, show } from '../../../common/find/index.ts';

const IDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
/** Rush hour on a Sunday evening: whoever is caught gets a ticket, and the worst of them is towed home. */
export default {
  rules: [comesOff('news', { find: '11' }), comesOff('cover', { find: '12' })],
  also: { balloon: 8 },
  does: Object.fromEntries(IDS.map((id) => [id, [show(`ticket${id}`)]])),
  closing: [effect('siren'), cutTo('tow')],
} satisfies FindOptions;
