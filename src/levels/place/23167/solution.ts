import { pull, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** The pink satchel for the little girl, one thinks. */
const idea = [pull('40', 'node_2', 'nodeList', [0, 200]), wait(2)];

export default {
  win: [...idea, ...[36, 50, 40, 45, 37, 49, 34, 35, 38].flatMap((id) => [...giving(options, id), wait(2.4)]), wait(2)],
};
