import type { Solution } from '../../../common/level/moves.ts';
import { fetchAll } from '../22841/following.ts';
import texts from './texts.ts';

export default { win: fetchAll(texts.tips.map(({ id }) => id ?? '')) } satisfies Solution;
