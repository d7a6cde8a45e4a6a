import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';
import { PARCELS } from './parcels.ts';

/** Who lives in the snow needs the down coat, one thinks. */
const idea = [pull('45', 'north', 'nodeList', [0, 100]), wait(2)];

export default {
  win: [
    ...idea,
    ...PARCELS.flatMap(([north, south], i) => [...giving(options, i % 2 ? south : north), wait(2)]),
    wait(2),
  ],
};
