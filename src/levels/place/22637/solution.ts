import { type Move, pull, tap, wait } from '../../../common/level/moves.ts';
import { giving } from '../../../common/place/placeSolution.ts';
import { options } from './options.ts';

const build = (...ids: readonly number[]): Move[] => giving(options, ...ids);
const indoors = [...build(54, 39, 41, 38, 40, 31, 48, 42, 49, 44, 50), wait(2), tap('doorNode'), wait(2)];

/** A roof keeps a song in, one thinks, and she herself wishes for flowers on the wall. */
const idea = (id: string): Move[] => [pull(id, 'site'), wait(2.4)];

/** The walls fall, the house falls silent or during the party, or it stands and is empty. */
export default {
  win: [...idea('42'), ...indoors, ...idea('56'), ...build(37, 43, 45, 47, 56, 36, 34, 33, 46, 35, 32), wait(2)],
  lose: [
    build(50),
    [...indoors, ...build(32)],
    [...indoors, ...build(47, 56, 36, 34, 33, 46, 35, 32)],
    [...indoors, ...build(37, 43, 45, 32)],
  ],
};
