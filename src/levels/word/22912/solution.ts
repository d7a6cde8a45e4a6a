/*
 * Wins with reply(10) and loses with reply(10, 1).
 */
import type { Solution } from '../../../common/contract.ts';
import { reply } from '../../../common/level/moves.ts';

export default { win: reply(10), lose: [reply(10, 1)] } satisfies Solution;
