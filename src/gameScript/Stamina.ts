/** Stamina: a new level costs some, time gives it back, for a day it may be endless. Off until the operator sets a cap. */
import { TempData, UserData } from '../framework/constant/UserConst.ts';
import { BMS, game, User } from '../framework/services.ts';
import { startOf } from './startOf.ts';

/** What a new level costs. */
const LEVEL_COST = 5;
/** Seconds in which one point comes back. */
const RECOVERY = 300;
/** Seconds that infinite stamina lasts. */
const INFINITE = 86_400;
/** Videos that begin it. */
const INFINITE_VIDEOS = 3;

/** What the player has at a moment. */
export interface StaminaNow {
  count: number;
  /** Seconds until the next point is back; 0 while none is on its way. */
  next: number;
}

export const Stamina = {
  /** Whether levels cost anything at all. */
  get isOn(): boolean {
    return BMS.checkKey('TiLi');
  },

  /** The count, with every point that has come back since the last look; a new player begins with all of it. */
  look(): StaminaNow {
    const cap = BMS.getKey('TiLi');
    const now = game.host.now();
    const stored = storedCount() ?? cap;
    if (!cap) return { count: stored, next: 0 };
    if (stored >= cap) {
      keep(stored, now);
      return { count: stored, next: 0 };
    }
    const since = User.get(UserData.RECOVERY_TIME) ?? now;
    // A clock that was set back takes nothing away: the interval begins anew.
    const passed = Math.max(Math.floor((now - since) / 1000), 0);
    const rest = passed % RECOVERY;
    const count = Math.min(stored + Math.floor(passed / RECOVERY), cap);
    if (count > stored || since >= now) keep(count, now - rest * 1000);
    return { count, next: count < cap ? RECOVERY - rest : 0 };
  },

  /** Takes the price of a new level. With too little nothing is taken, and the answer is false. */
  payLevel(): boolean {
    const { count } = Stamina.look();
    if (count < LEVEL_COST) return false;
    User.set(UserData.POWER, count - LEVEL_COST);
    return true;
  },

  /** Whether a new level can be paid. */
  isEnough: (): boolean => Stamina.look().count >= LEVEL_COST,

  /** Adds stamina, beyond the cap as well; a level that could not be paid before is paid from it. */
  gain(points: number, paysLevel: boolean): void {
    const { count } = Stamina.look();
    User.set(UserData.POWER, Math.max(count + points - (paysLevel ? LEVEL_COST : 0), 0));
  },

  /** Counts a video towards infinite stamina; true when it has begun. */
  watchForInfinite(): boolean {
    const videos = (User.get(UserData.INF_POWER_VIDEO_TIMES) ?? 0) + 1;
    User.set(UserData.INF_POWER_VIDEO_TIMES, videos);
    if (videos < INFINITE_VIDEOS) return false;
    User.set(infiniteKey(), game.host.now());
    return Stamina.infiniteLeft() > 0;
  },

  /** Seconds that infinite stamina still lasts; 0 without it. A period that is over is ended here. */
  infiniteLeft(): number {
    const start = BMS.checkKey('WuxianTiLi') ? startOf(infiniteKey()) : 0;
    const left = start ? INFINITE - (game.host.now() - start) / 1000 : 0;
    if (start && left <= 0) {
      User.set(infiniteKey(), 0);
      User.set(UserData.INF_POWER_VIDEO_TIMES, 0);
    }
    User.setTempData(TempData.IS_INFINITE_POWER, left > 0);
    return Math.max(left, 0);
  },
};

/** The unlock of all levels keeps its start under the same name: while that is on offer, stamina has a key of its own. */
const infiniteKey = () =>
  BMS.checkKey('UnlockAllLevel') ? UserData.OWN_INF_POWER_START_TIME : UserData.INF_POWER_START_TIME;

/** Nothing for a player who never had a count. A 0 of an earlier run reads as null, so the stored text decides. */
function storedCount(): number | undefined {
  const count = User.get(UserData.POWER);
  if (count !== null) return count;
  try {
    const text = game.host.storage.get(`${User.prefix}_${UserData.POWER}`);
    return text && text !== 'null' ? 0 : undefined;
  } catch {
    return undefined;
  }
}

function keep(count: number, since: number): void {
  User.set(UserData.POWER, count);
  User.set(UserData.RECOVERY_TIME, since);
}
