/** When a saved period began: an unlock of all levels, endless stamina. */
import type { UserData } from '../framework/constant/UserConst.ts';
import { game, User } from '../framework/services.ts';

type StartKey = (typeof UserData)['allUnlockStartTime' | 'OWN_INF_POWER_START_TIME'];

/** Milliseconds since the epoch; 0 without a period. One that would begin later, by a clock that was set back, begins now. */
export function startOf(key: StartKey): number {
  const start = User.get(key) ?? 0;
  const now = game.host.now();
  if (start <= now) return start;
  User.set(key, now);
  return now;
}
