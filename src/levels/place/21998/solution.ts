/*
 * Plays the winning run: three pulls onto node_3, then the reasons of the guests in GUESTS order.
 * Before each of those, give checks whether the guest is active and waits 0.5 if not; after forty
 * such waits it pulls regardless, so it cannot loop forever.
 */
import { depends, type Move, type Solution, swipe, wait } from '../../../common/contract.ts';
import { pull } from '../../../common/level/moves.ts';
import { GUESTS, REASONS } from './guests.ts';

/** Waits until the guest sits at the table. */
const give = (id: string, who: string, tries = 40): Move =>
  depends((level) =>
    level.find(who)?.active || !tries ? [pull(id, who, 'nodeList', [0, 60])] : [wait(0.5), give(id, who, tries - 1)],
  );

export default {
  win: [
    // Three bad reasons are three more bowls.
    ...['68', '66', '60'].flatMap((id) => [pull(id, 'node_3', 'nodeList', [0, 60]), wait(1.5)]),
    ...GUESTS.flatMap((who) => [
      ...(REASONS[who] ?? []).flatMap((id, i, all) => [give(`${id}`, who), wait(i < all.length - 1 ? 4 : 0.5)]),
      ...(who === 'node_2' ? [swipe('move', 90, 0), wait(0.5)] : []),
    ]),
    wait(4),
    wait(2),
    wait(2),
  ],
} satisfies Solution;
