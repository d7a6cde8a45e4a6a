/** Keys of the player's data with the form of each value: what is saved, and what lives for one run. */
import type { Node } from '../../engine/scene/Node.ts';

/** True, or a number other than 0. */
export type Flag = boolean | number;
/** Theme number to a value. */
export type ByTheme<T> = Record<string, T>;

/** Saved keys. */
export const UserData = {
  POWER: 'power',
  KEY: 'key',
  RECOVERY_TIME: 'recoveryTime',
  LEVEL_LIST: 'levelList',
  INF_POWER_VIDEO_TIMES: 'infPowerVideoTimes',
  allUnlockVideoTimes: 'allUnlockVideoTimes',
  INF_POWER_START_TIME: 'infPowerStartTime',
  /** One stored time for both features. */
  allUnlockStartTime: 'infPowerStartTime',
  /** Start of infinite stamina while both features are on. */
  OWN_INF_POWER_START_TIME: 'infPowerOwnStartTime',
  FIRST_DAY_DATE: 'firstDayDate',
  isUnlockUgc: 'isUnlockUgc',
  UNLOCK_MODE_LIST: 'unlock_mode_list',
  IS_COMMENT: 'is_comment',
  LEVEL_COMMENT_MARK: 'levelCommentMark',
  hasUseKey: 'hasUseKey',
  cryHelpTimes: 'cryHelpTimes',
  offlineTime: 'offlineTime',
  isFollow: 'isFollow',
  IS_COMPATIBLE_233: 'isCompatible_233_tt_tt',
  ALREADY_PLAY: 'alreadyPlay',
  ALREADY_UNLOCK: 'alreadyUnlock',
  alreadyUnlockDevelopIDList: 'alreadyUnlockDevelopIDList',
  OpenNum: 'OpenNum',
  PlayDays: 'PlayDays',
  FreeUnlockTimes: 'FreeUnlockTimes',
  EnterSidebar: 'EnterSidebar',
  IsReceive: 'IsReceive',
  isReport: 'isReport',
  isReport2: 'isReport2',
  isUseSecondDayAddTime: 'isUseSecondDayAddTime',
  /** Spelled like this in every save there is. */
  LimitedCoin: 'LimitedCoid',
  LimitedCoinGetLevel: 'LimitedCoinGetLevel',
  HasAddDesktop: 'HasAddDesktop',
} as const;

/** The form of every saved value. Times are in milliseconds since the epoch unless told otherwise. */
export interface SavedValues {
  power: number;
  key: number;
  recoveryTime: number;
  /** Highest unlocked level number. */
  levelList: ByTheme<number>;
  infPowerVideoTimes: number;
  allUnlockVideoTimes: number;
  infPowerStartTime: number;
  infPowerOwnStartTime: number;
  /** Day of the month of the first start. */
  firstDayDate: number;
  isUnlockUgc: Flag;
  unlock_mode_list: number[];
  is_comment: Flag;
  levelCommentMark: Flag;
  hasUseKey: Flag;
  cryHelpTimes: number;
  /** When the last new day began. */
  offlineTime: number;
  isFollow: Flag;
  isCompatible_233_tt_tt: Flag;
  /** Level numbers won. */
  alreadyPlay: ByTheme<number[]>;
  /** Level numbers unlocked. */
  alreadyUnlock: ByTheme<number[]>;
  /** Under 0: the unlocked stage ids of the main theme. */
  alreadyUnlockDevelopIDList: ByTheme<number[]>;
  OpenNum: number;
  PlayDays: number;
  FreeUnlockTimes: number;
  /** 1 = came from the host's sidebar, 2 = took the reward for it. */
  EnterSidebar: number;
  IsReceive: Flag;
  isReport: Flag;
  isReport2: Flag;
  isUseSecondDayAddTime: Flag;
  LimitedCoid: number;
  LimitedCoinGetLevel: number[];
  HasAddDesktop: Flag;
  /** Made once for each device. */
  uuid: string;
  /** Seconds that the running unlock of all levels lasts. */
  maxTime: number;
  musicMute: Flag;
  effectMute: Flag;
}

/** Keys that live for one run. */
export const TempData = {
  CURRENT_MODE: 'current_mode',
  CURRENT_MODE_TOP_LEVEL: 'current_mode_top_level',
  CURRENT_LEVEL: 'current_level',
  CURRENT_LEVEL_ID: 'current_level_id',
  CURRENT_ALL_MODE: 'current_all_mode',
  NEXT_MODE_ID: 'next_mode_id',
  POWER_TYPE: 'power_type',
  IS_INFINITE_POWER: 'is_infinite_power',
  isAllUnlock: 'isAllUnlock',
  IS_NO_AD: 'is_no_ad',
  IS_WIN: 'is_win',
  CURRENT_MODE_UNLOCK_ID: 'current_mode_unlock_id',
  CURRENT_PLAY_TIMES: 'current_play_times',
  current_key_type: 'current_key_type',
  cryHelpList: 'cryHelpList',
  screenshotStr: 'screenshotStr',
} as const;

/** A theme as the theme list names it. */
export interface ThemeInfo {
  /** 0 is the main theme. */
  theme: number;
  /** Place in the menus. */
  id: number;
  themeName: string;
  /** Number of levels; filled by `getDataByID`. */
  amount?: number;
}

/** The form of every value that lives for one run. */
export interface TempValues {
  /** Theme on the screen; 0 when unset. */
  current_mode: number;
  current_mode_top_level: number;
  /** Place of the level in the list shown, from 1; 1 when unset. */
  current_level: number;
  /** Stage id. */
  current_level_id: number;
  current_all_mode: ThemeInfo[];
  /** Theme that follows the one being played. */
  next_mode_id: number;
  /** 0 while the stamina popups are open because a level start was refused. */
  power_type: number;
  is_infinite_power: boolean;
  isAllUnlock: boolean;
  is_no_ad: boolean;
  is_win: boolean;
  /** Theme that the new-theme popup offers. */
  current_mode_unlock_id: number;
  current_play_times: number;
  /** 1 while the shop is open as the key offer. */
  current_key_type: number;
  /** Levels that already showed the help popup. */
  cryHelpList: number[];
  screenshotStr: string;
  /** Category page of the stage list, 0 to 6; 0 when unset. */
  currentChoosePage: number;
  /** 0 = tip, 1 = answer. */
  tipsType: number;
  /** 1 = tips come one by one from the level. */
  newtips: number;
  /** Root of the level being played. */
  levelContent: Node;
  levelTime: number;
  levelTime2: number;
  /** The locked card that was tapped is a horror level. */
  isTerror: boolean;
  /** The horror warning was opened from the win popup. */
  winTerror: boolean;
  isBack: boolean;
  backByGameTimes: number;
  isNeedInsert: boolean;
  /** Developer mode. */
  cheats: Flag;
  currentLevelProgress: number;
}
