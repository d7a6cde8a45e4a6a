/*
 * Gives the level's three sounds the names it uses.
 */
import { sounds } from '../../../../kit/index.ts';

export default sounds('f22001', { outside: 'steps', phoneP: 'phone', write: 'write' });
