/*
 * Plays the level to its win and to two losses, one in room 1 and one in room 3. The win begins
 * with outOfFirstRoom, which looks at the level to decide its moves, since play may start with
 * that room open.
 */
import { type Solution, swipe } from '../../../common/contract.ts';
import { depends, drag, inTurn } from '../../../common/level/moves.ts';

const FIRST_ROOM = [drag('bone', 'pullover'), drag('liquid', 'web'), 'scratch', 'barefoot'];
/** Whoever looked behind the first door has to search that room before going back. */
const outOfFirstRoom = depends((level) => {
  const isSeen = (name: string) => level.find(name)?.activeInTree === true;
  if (!isSeen('room1')) return [];
  // The paper covers the bone, so it is swiped away first, but only while it still shows.
  return [...(isSeen('paper') ? inTurn(swipe('paper', -80, 0)) : []), ...inTurn(...FIRST_ROOM, '再想想')];
});

export default {
  win: [
    outOfFirstRoom,
    ...inTurn(
      'door3',
      drag('slippers', 'noLegs'),
      drag('pillow', 'stand'),
      '再想想',
      'door2',
      'blood',
      drag('girlShoe', 'lshoe'),
      drag('chainsaw', 'seam'),
      'lshoe',
      '进入',
    ),
  ],
  lose: [
    inTurn('door1', swipe('paper', -80, 0), ...FIRST_ROOM, '进入'),
    inTurn('door3', drag('slippers', 'noLegs'), drag('pillow', 'stand'), '进入'),
  ],
} satisfies Solution;
