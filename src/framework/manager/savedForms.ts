/** Checks what was read from storage: a value of another form than expected is mended as far as it goes, or dropped. */
import type { SavedValues } from '../constant/UserConst.ts';

interface Form<T> {
  /** The value, mended where a part of it is broken; nothing when it cannot be used. */
  read(value: unknown): T | undefined;
  /** What two tabs of the game have won together; without it the later value stands. */
  join?(one: T, other: T): T;
}

const isNumber = (value: unknown): value is number => typeof value === 'number' && Number.isFinite(value);
const isMap = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const number: Form<number> = { read: (value) => (isNumber(value) ? value : undefined) };
/** A moment that the calendar knows. */
const time: Form<number> = {
  read: (value) => (isNumber(value) && !Number.isNaN(new Date(value).getTime()) ? value : undefined),
};
const flag: Form<boolean | number> = {
  read: (value) => (isNumber(value) || typeof value === 'boolean' ? value : undefined),
};
const text: Form<string> = { read: (value) => (typeof value === 'string' ? value : undefined) };

const union = (one: readonly number[], other: readonly number[]): number[] => {
  const known = new Set(one);
  return [...one, ...other.filter((entry) => !known.has(entry))];
};
const list: Form<number[]> = {
  read: (value) => (Array.isArray(value) ? value.filter(isNumber) : undefined),
  join: union,
};

function byTheme<T>(form: Form<T>, join: (one: T, other: T) => T): Form<Record<string, T>> {
  return {
    read(value) {
      if (!isMap(value)) return undefined;
      const sound: Record<string, T> = {};
      for (const [theme, entry] of Object.entries(value)) {
        const read = form.read(entry);
        if (read !== undefined && theme !== '__proto__') sound[theme] = read;
      }
      return sound;
    },
    join(one, other) {
      const both = { ...one };
      for (const [theme, entry] of Object.entries(other)) {
        const mine = both[theme];
        both[theme] = mine === undefined ? entry : join(mine, entry);
      }
      return both;
    },
  };
}
const numbers = byTheme(number, Math.max);
const lists = byTheme(list, union);

/** The form of each saved key. */
export const FORMS: { readonly [K in keyof SavedValues]: Form<SavedValues[K]> } = {
  power: number,
  key: number,
  recoveryTime: time,
  levelList: numbers,
  infPowerVideoTimes: number,
  allUnlockVideoTimes: number,
  infPowerStartTime: time,
  infPowerOwnStartTime: time,
  firstDayDate: number,
  isUnlockUgc: flag,
  unlock_mode_list: list,
  is_comment: flag,
  levelCommentMark: flag,
  hasUseKey: flag,
  cryHelpTimes: number,
  offlineTime: time,
  isFollow: flag,
  isCompatible_233_tt_tt: flag,
  alreadyPlay: lists,
  alreadyUnlock: lists,
  alreadyUnlockDevelopIDList: lists,
  OpenNum: number,
  PlayDays: number,
  FreeUnlockTimes: number,
  EnterSidebar: number,
  IsReceive: flag,
  isReport: flag,
  isReport2: flag,
  isUseSecondDayAddTime: flag,
  LimitedCoid: number,
  LimitedCoinGetLevel: list,
  HasAddDesktop: flag,
  uuid: text,
  maxTime: number,
  musicMute: flag,
  effectMute: flag,
};
