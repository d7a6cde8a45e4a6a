import { type Solution, swipe } from '../../../common/contract.ts';
import { drag, inTurn } from '../../../common/level/moves.ts';

export default {
  win: inTurn(
    'door3',
    'noLegs',
    'stand',
    '再想想',
    'door2',
    'blood',
    drag('girlShoe', 'lshoe'),
    drag('chainsaw', 'seam'),
    'lshoe',
    '进入',
  ),
  lose: [
    inTurn('door1', swipe('paper', -80, 0), 'bone', 'liquid', 'scratch', 'barefoot', '进入'),
    inTurn('door3', 'noLegs', 'stand', '进入'),
  ],
} satisfies Solution;
