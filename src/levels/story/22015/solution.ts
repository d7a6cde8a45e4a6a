/*
 * Plays both endings with moves that consult the level, so a thing that is gone or an empty layer
 * costs no drag. Order matters: 105 needs guest3 in 'tipsy', where 104 sends him, and 110 and 109
 * appear only after 106 and 108 have been used.
 */
import { depends, drag, type Solution, wait } from '../../../common/contract.ts';
import { seek } from '../../../common/level/moves.ts';

const touch = (id: number) => [seek(`${id}_touchShowNode`), wait(0.5)];
/** What was used already is left alone. */
const carry = (id: number, to: string) =>
  depends((level) => {
    const thing = `${id}_touchShowNode`;
    return level.find(thing)?.activeInTree ? [seek(thing, [seek(to, [drag(thing, to)])]), wait(1.5)] : [];
  });
/** To whoever is still there. */
const bring = (id: number, among = 'targets') =>
  depends((level) => {
    const guests = level.find(among)?.children ?? [];
    // The last one left is taken. Once guest2 and guest7 are gone as well, that is guest8 for 110,
    // then guest4 for 109 and guest1 for 103, just as the rules want them.
    const guest = guests.filter(({ key }) => among !== 'targets' || !MEANT.includes(key)).at(-1);
    return guest ? [carry(id, guest.key), wait(2)] : [];
  });
const MEANT = ['guest3', 'guest5', 'guest6'];

export default {
  win: [
    wait(4),
    carry(104, 'guest5'),
    wait(2),
    carry(104, 'guest3'),
    wait(5),
    ...touch(3),
    bring(105, 'tipsy'),
    carry(102, 'guest5'),
    wait(2),
    ...touch(1),
    ...touch(1),
    wait(5),
    carry(106, 'frame'),
    bring(110),
    carry(108, 'landlord'),
    bring(109),
    ...touch(2),
    bring(103),
    carry(107, 'guest6'),
    wait(2),
  ],
  lose: [[wait(4), bring(101)]],
} satisfies Solution;
