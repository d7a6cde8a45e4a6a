import type { Solution } from '../../../common/contract.ts';
import level from './index.ts';
import { leadAll } from './leading.ts';

export default { win: leadAll(level.places) } satisfies Solution;
