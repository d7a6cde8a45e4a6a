/** When a saved period began: an unlock of all levels, endless stamina. */
import type { UserData } from '../framework/constant/UserConst.ts';
import { game, User } from '../framework/services.ts';

type StartKey = (typeof UserData)['allUnlockStartTime' | 'OWN_INF_POWER_START_TIME'];

/**
 * Milliseconds since the epoch; 0 without a period. One that would begin later, by a clock that is wrong for once,
 * counts as just begun; what is saved stays, for when the clock is right again.
 */
export const startOf = (key: StartKey): number => Math.min(User.get(key) ?? 0, game.host.now());
