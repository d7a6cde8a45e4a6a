import type { Solution } from '../../../common/contract.ts';
import { leadAll } from '../22952/leading.ts';
import level from './index.ts';

export default { win: leadAll(level.places) } satisfies Solution;
