import { type Move, tap, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** What follows by itself takes a moment. */
const build = (...ids: readonly number[]): Move[] => ids.flatMap((id) => [...giving(options, id), wait(1.4)]);
const indoors = [...build(54, 41, 40, 48, 49, 50), wait(2), tap('doorNode'), wait(2)];

/** The walls fall, the house falls silent or during the party, or it stands and is empty. */
export default {
  win: [...indoors, ...build(37, 43, 47, 36, 34, 46, 32), wait(2)],
  lose: [
    giving(options, 50),
    [...indoors, ...giving(options, 32)],
    [...indoors, ...build(47, 36, 34, 46, 32)],
    [...indoors, ...build(37, 43, 32)],
  ],
};
