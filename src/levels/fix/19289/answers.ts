/** What does not please her, and is remarked upon all the same, mostly as a little too much of something. */
import { effect, type Fix, hide, say, shake, show, used, wear } from '../../../common/fix/index.ts';

/**
 * Makes one fix per entry, whose only step is to say the line. So remarked('coffee', { guest:
 * 'scalding' }) gives a single fix for coffee on guest, without id, conditions or ruin. Targets
 * are object keys, so one call holds one line for each target.
 */
const remarked = (on: string, places: Readonly<Record<string, string>>): Fix[] =>
  Object.entries(places).map(([onto, line]) => used(on, onto, { runs: [say(line)] }));

/**
 * Fixes tied to what is seen stand before the plain remark on the same pair: bucket on tub asks
 * for tapOff, then for ashes, and only then comes 'enough'. Keep that order when adding one. Each
 * lamp yields four fixes, two for the hooks and two remarks; those for the hooks need vent, where
 * the level's own need vent2. The foam shown here is hidden again in bath.ts when the tap closes.
 */
export const answers: readonly Fix[] = [
  used('match', 'guest', {
    id: 'book',
    ruins: true,
    runs: [effect('fire'), wear('guest1', 'book', 1), wear('guest1', 'head', 2)],
  }),
  used('bucket', 'guest', { id: 'poured', ruins: true, runs: [effect('splash'), hide('guest1'), show('iced')] }),
  used('soap', 'tub', { seen: ['tapOn'], runs: [effect('bubbles'), show('foam', 0.3), say('foam')] }),
  used('bucket', 'tub', { seen: ['tapOff'], runs: [effect('pour'), say('leaks')] }),
  used('bucket', 'tub', { seen: ['ashes'], runs: [effect('splash'), say('colder')] }),
  ...remarked('bucket', { tub: 'enough', oven: 'wetAsh', cheng: 'showered' }),
  ...remarked('plank', { guest: 'board', tub: 'straight', oven: 'firewood', patch: 'twoPlanks' }),
  ...remarked('match', { oven: 'burning', patch: 'notWood', cheng: 'smoker' }),
  ...remarked('wrench', { tapOff: 'tight', tapOn: 'tight', guest: 'neck', chest: 'gently' }),
  ...remarked('brush', { guest: 'harder', tub: 'years', patch: 'years', cheng: 'lefter' }),
  ...remarked('soap', { tub: 'drySoap', guest: 'perfume', cheng: 'washed' }),
  ...remarked('fan', { oven: 'flames', guest: 'breeze', cheng: 'faster', vent: 'rivals' }),
  ...remarked('comb', { guest: 'teeth', cheng: 'combed', ledge: 'parting' }),
  ...remarked('petals', { tub: 'dryPetals', guest: 'confetti' }),
  ...remarked('rose', { guest: 'thorns', cheng: 'counted', tub: 'thorns' }),
  ...remarked('key', { hole: 'noLock', patch: 'noLock', guest: 'notMe' }),
  ...remarked('towel', { cheng: 'wedding', tub: 'wetTowel' }),
  ...remarked('coffee', { guest: 'scalding' }),
  ...['coffee', 'cooled'].flatMap((cup) => remarked(cup, { tub: 'brewed', cheng: 'bitter' })),
  ...['lamp1', 'lamp2'].flatMap((lamp) => [
    ...['hook1', 'hook2'].map((hook) =>
      used(lamp, hook, { seen: ['vent'], runs: [effect('wind'), shake('vent'), say('blownOut')] }),
    ),
    ...remarked(lamp, { guest: 'lit', ledge: 'crowded' }),
  ]),
];
