import { cutTo, effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

const IDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
/** What hides a driver comes off to whichever side it is pulled. */
const pulled = (on: string, find: string) =>
  ({ on, do: 'pull', uses: true, find, runs: [effect('cloth'), hide(on, 0.2)] }) as const;

/** Rush hour on a Sunday evening: whoever is caught gets a ticket, and the worst of them is towed home. */
export default {
  rules: [pulled('news', '11'), pulled('cover', '12')],
  does: Object.fromEntries(IDS.map((id) => [id, [show(`ticket${id}`)]])),
  closing: [effect('siren'), cutTo('tow')],
} satisfies FindOptions;
