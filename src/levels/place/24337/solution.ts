import { drag, pull, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';

/** What does not stick to teeth is the dentist's, one thinks. */
const idea = [pull('1', 'shop2'), wait(2)];
/** The last one never comes into the tray: it is carried from the boy's chest to its shop. */
const { 12: _last, ...items } = options.items;

export default {
  win: [...idea, ...placeSolution({ ...options, items }, { padding: [wait(3), drag('padding', 'shop12')] }).win],
};
