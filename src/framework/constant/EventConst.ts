/** Numbers of the signals on the `Event` bus. They are fixed: other editions of the game speak the same ones. */
export const EventConst = {
  START_RECORD: 0,
  STOP_RECORD: 1,
  UPDATE_RECORD_TIME: 2,
  SET_MUSIC_MUTE: 3,
  SET_EFFECT_MUTE: 4,
  /** The player may leave the loading view. */
  ENTER_MAIN: 5,
  CLICK_BACK: 6,
  /** Stamina was spent. */
  POWER_UPDATE: 7,
  /** Stamina was gained: true. */
  POWER_EFFECT: 8,
  /** Keys were spent. */
  KEY_UPDATE: 9,
  /** Keys were gained. */
  KEY_EFFECT: 10,
  CLICK_NEXT: 11,
  /** Infinite stamina starts (true) or ends (false). */
  UPDATE_INFINITE_POWER: 12,
  /** The timed unlock of all levels starts (true) or ends (false). */
  updateAllUnlock: 13,
  UPDATE_IS_UNLOCK_TIP: 14,
  /** With the number of the theme just unlocked. */
  ENTER_ID: 15,
  /** True starts the pulse of the tip button. */
  TIP_BTN_ANIM: 16,
  destroyInsert: 17,
  enterNewMode: 18,
  extendTime: 19,
  addTime: 20,
  hideWelfareBtn: 21,
  hideLimitWelfareBtn: 22,
  EnterSidebar: 23,
  StopTimer: 24,
  restoreTime: 25,
  /** Asks for an interstitial at any moment. */
  checkFullAd: 26,
  /** Asks for an interstitial after a win. */
  checkFullAd_result: 27,
} as const;

export type EventId = (typeof EventConst)[keyof typeof EventConst];

/** What signals bring along; the others nothing. */
interface Brought {
  [EventConst.POWER_EFFECT]: [isGained: true];
  [EventConst.UPDATE_INFINITE_POWER]: [isRunning: boolean];
  [EventConst.updateAllUnlock]: [isRunning: boolean];
  [EventConst.ENTER_ID]: [theme: number];
  [EventConst.TIP_BTN_ANIM]: [pulses: boolean];
}
export type SignalArgs = { [Id in EventId]: Id extends keyof Brought ? Brought[Id] : [] };

export default EventConst;
