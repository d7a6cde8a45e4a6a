/** The unlock of all levels for a day: a few videos start it, further ones and rewards lengthen it. */
import { TempData, UserData } from '../framework/constant/UserConst.ts';
import { BMS, game, User } from '../framework/services.ts';
import { startOf } from './startOf.ts';

/** Seconds that a fresh period lasts. */
const DAY = 86_400;

export const AllUnlock = {
  get isOffered(): boolean {
    return BMS.checkKey('UnlockAllLevel');
  },

  /** Videos watched for the next period. */
  get videos(): number {
    return User.get(UserData.allUnlockVideoTimes) ?? 0;
  },

  /** Videos that start a period. */
  get needed(): number {
    return BMS.getKey('UnlockAllLevelNum');
  },

  get isRunning(): boolean {
    return Boolean(User.getTempData(TempData.isAllUnlock));
  },

  /** Whether a period was started and not ended yet. */
  get isStarted(): boolean {
    return Boolean(User.get(UserData.allUnlockStartTime));
  },

  /** Seconds left of the period. */
  left(): number {
    const start = startOf(UserData.allUnlockStartTime);
    return start ? (User.get('maxTime') ?? 0) - (game.host.now() - start) / 1000 : 0;
  },

  /** Counts a watched video; true when it has started a period. */
  watched(): boolean {
    const count = AllUnlock.videos + 1;
    User.set(UserData.allUnlockVideoTimes, count);
    if (count < AllUnlock.needed) return false;
    AllUnlock.begin();
    return true;
  },

  begin(): void {
    User.setTempData(TempData.isAllUnlock, true);
    User.set(UserData.allUnlockStartTime, game.host.now());
    User.set('maxTime', DAY);
  },

  /** A period that ran out while the player watched the video for it begins anew. */
  extend(seconds: number): void {
    const length = User.get('maxTime') ?? 0;
    if (!AllUnlock.isStarted) AllUnlock.begin();
    User.set('maxTime', length + seconds);
  },

  end(): void {
    User.set(UserData.allUnlockStartTime, 0);
    User.set('maxTime', 0);
    User.set(UserData.allUnlockVideoTimes, 0);
    User.set(UserData.isUseSecondDayAddTime, false);
    User.setTempData(TempData.isAllUnlock, false);
  },
};
