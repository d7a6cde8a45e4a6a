import {
  bump,
  comesOff,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  pause,
  remark,
  show,
} from '../../../common/find/index.ts';

const IDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];
/** No ticket without a breath test: the balloon shows what somebody has had. */
const tested = (id: string, ...needs: string[]): FindRule[] => [
  { on: `${id}_touchShowNode`, again: true, unless: [id], runs: [bump(`driver${id}`), remark(`denies${id}`)] },
  {
    on: 'balloon',
    do: 'drop',
    onto: `driver${id}`,
    needs: ['8', ...needs],
    find: id,
    runs: [effect('swoosh'), show(`blown${id}`), bump(`blown${id}`), pause(0.9), hide(`blown${id}`)],
  },
];
/** The officer's turn: right at his lip it is his, although the tricycle is close; farther off only when nobody else is meant. */
const breathes = (near: number): FindRule => ({
  on: 'balloon',
  do: 'drop',
  onto: 'lip',
  hit: hit.within(near),
  needs: ['8'],
  find: '5',
  runs: [effect('swoosh'), show('blown'), bump('blown')],
});

/**
 * Rush hour on a Sunday evening: whoever is caught gets a ticket, and the worst of them is towed home. The balloon that
 * flew too high tests breath, and one officer has milk on his lip.
 */
export default {
  rules: [
    { on: 'balloon', find: '8', uses: false },
    { on: '8_touchShowNode', find: '8' },
    comesOff('news', { find: '11' }),
    { on: 'cover', again: true, runs: [remark('cover')] },
    { on: 'unripe', uses: true, done: 'ripe', runs: [effect('pop'), hide('unripe', 0.3), remark('ripe')] },
    { on: '10_touchShowNode', again: true, unless: ['ripe'], runs: [bump('driver10'), remark('green')] },
    comesOff('cover', { done: 'asleep' }),
    breathes(60),
    ...tested('1'),
    ...tested('12', 'asleep'),
    breathes(130),
  ],
  does: Object.fromEntries(IDS.map((id) => [id, [show(`ticket${id}`)]])),
  closing: [effect('siren'), cutTo('tow')],
} satisfies FindOptions;
