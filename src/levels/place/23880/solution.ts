import { drag, inTurn, type Solution, seek, wait } from '../../../common/level/moves.ts';

const brings = (thing: string, to = 'wmy') => seek(thing, [drag(thing, to)]);
const gives = (...ids: readonly number[]) => inTurn(...ids.map((id) => brings(`p${id}`)));

export default {
  win: [
    // A helmet comes first, one thinks, and that fireworks give light.
    brings('p1'),
    wait(2),
    ...gives(2, 1, 3, 4, 6, 5),
    ...inTurn(brings('p77')),
    wait(2),
    ...gives(8, 9, 10),
    ...inTurn(brings('p77', 'p7'), brings('p7')),
    wait(4),
  ],
} satisfies Solution;
