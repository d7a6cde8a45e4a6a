import { drag, inTurn, type Solution, seek, wait } from '../../../common/level/moves.ts';

const brings = (thing: string, to = 'wmy') => seek(thing, [drag(thing, to)]);

export default {
  win: [
    // A helmet comes first, one thinks.
    brings('p1'),
    wait(2),
    ...inTurn(...[2, 1, 3, 4, 6, 5, 8, 9, 10].map((id) => brings(`p${id}`)), brings('p77', 'p7'), brings('p7')),
    wait(4),
  ],
} satisfies Solution;
