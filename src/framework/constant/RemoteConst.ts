/** Keys of the remote configuration with their built-in values. */

/** Values that the operator may change while an edition is out; lists hold numbers or stage ids. */
export const REMOTE_DEFAULTS = {
  /** Stamina on when not 0; also its cap. */
  TiLi: 0,
  /** Infinite-stamina offer. */
  WuxianTiLi: 0,
  /** Stamina for a video. */
  BuchongTiLi: 20,
  fullAdsType: 0,
  /** "no" turns interstitials off. */
  fullScreenAd: 'no' as string | number | boolean,
  /** Lowest level number with an interstitial after the win. */
  startWinFullScreenAd: 5,
  /** Every so many levels on the first day … */
  spaceWinFullScreenAd: 5,
  /** … on later days … */
  spaceWinFullScreenAdND: 5,
  /** … and from this level number on … */
  startLevelWinFullScreenAds: 5,
  /** … every so many. */
  spaceLevelWinFullScreenAd: 5,
  /** 1 = review: other level tables. */
  isAuditing: 0,
  isAuditingLevelMap: 1,
  /** Seconds between interstitials. */
  AdIntervals: 0,
  /** Seconds between banners. */
  bannerAdIntervals: 0,
  DownDT: [0, 0] as number[],
  isbanner: 0,
  banCloseChance: 0,
  fullSettleChance: 0,
  fullChance: 0,
  fullClickNum: 0,
  fullAdChance: 0,
  fullCloseChance: 0,
  /** A custom ad in place of a video (OPPO quick game). */
  videoEx: 0,
  isCheck: 1,
  natId: '',
  natId1: '',
  natId2: '',
  natId3: '',
  /** Developer panel. */
  GM: 0,
  /** Player-made levels. */
  ugc: 0,
  ugcad: 0,
  newmodead: 0,
  evaluatebtndelay: 0,
  /** Level numbers after whose win the rating popup opens. */
  evaluatelv: [1200000, 2500000, 5000000] as number[],
  evaluatestar: 5,
  ys5x5: 0,
  freekeylv: 0,
  freekeychance: 0,
  lvinys5x5lv: 0,
  lvinys5x5chance: 0,
  /** Level of the main theme at which keys are offered. */
  keyVideo: 0,
  nativead: 0,
  /** Restarts before the help popup. */
  FriendHelp: 10000,
  configSuffix: '',
  openkp: 0,
  /** Idle seconds before an interstitial (OPPO app). */
  timeTC: 30,
  ip: 0,
  openads: 1,
  openvideo: 1,
  nextAdChange: 0,
  /** New-theme offer: first level and period; a first level of 0 turns it off. */
  UnlockThemeMainLv: [0, 0] as number[],
  UnlockThemeSubLv: [0, 0] as number[],
  UnlockThemeList: [] as number[],
  PatternsState: 0,
  ReturnTheme: 0,
  ReturnThemeList: [] as number[],
  /** Seconds that added time gives. */
  AddTime: 60,
  UnlockAllLevel: 1,
  /** Videos that unlock all levels. */
  UnlockAllLevelNum: 3,
  gameMinTime: 0,
  /** Warning before horror levels. */
  isTerror: 0,
  /** Interstitial when a level is left. */
  BackFullAD: 1,
  /** Seconds until the second-day popup closes itself; 0 = never. */
  UALboxtimer: 0,
  HotLevel: [] as number[],
  Sidebar: 0,
  LimitedLevel: [] as number[],
};

export type RemoteValues = typeof REMOTE_DEFAULTS;
export type RemoteKey = keyof RemoteValues;
