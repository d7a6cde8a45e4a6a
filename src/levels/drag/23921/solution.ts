/*
 * Gives one winning order in which the messages are spent on the fifteen things.
 */
import type { Solution } from '../../../common/contract.ts';
import { spend } from '../../../common/drag/tokenSolution.ts';

/**
 * Both parents (10, 11) and the line (9) come before the chairs (1), and 15 before 12, as the
 * needs demand.
 */
export default { win: spend(10, 11, 9, 1, 7, 6, 8, 13, 2, 5, 3, 4, 15, 12, 14) } satisfies Solution;
