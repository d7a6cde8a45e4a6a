/** What an edition can choose from. Plain objects stand for enumerations; their values index picture lists where told. */

export const EPlatform = {
  WEB: 'web',
  TT: 'tt',
  OPPO: 'oppo',
  XIAOMI: 'xiaomi',
  VOZE: 'voze',
  KS: 'ks',
  WX: 'wx',
  HW: 'hw',
  QQ: 'qq',
  IOS: 'ios',
  IOS_HAIWAI: 'ios_haiwai',
  ANDROID: 'android',
  ANDROID_GOOGLE: 'android_google',
  OPPO_ANDROID: 'oppo_android',
  VOZE_ANDROID: 'voze_android',
  XIAOMI_ANDROID: 'xiaomi_android',
  VENTRA_ANDROID: 'ventra_android',
  HUAWEI_ANDROID: 'huawei_android',
} as const;
export type EPlatform = (typeof EPlatform)[keyof typeof EPlatform];

/** Room that the host's own buttons need at the top. */
export const FitUIType = { Normal: 0, TT: 1, KS: 2 } as const;
export type FitUIType = (typeof FitUIType)[keyof typeof FitUIType];

/** Who asks for the player's consent. Every member but `NO` also shows the privacy button. */
export const PrivacyPolicyType = { NO: 0, NATIVE: 1, MINI_GAME: 2, MINI_GAME_XM: 3, MINI_GAME_VOZE: 4 } as const;
export type PrivacyPolicyType = (typeof PrivacyPolicyType)[keyof typeof PrivacyPolicyType];

export const LoginType = { NO: 0, HW: 1, HWAndriod: 2 } as const;
export type LoginType = (typeof LoginType)[keyof typeof LoginType];

/** Index of the age picture. */
export const AgeTipType = { NO: 0, AGE_12: 1, AGE_16: 2 } as const;
export type AgeTipType = (typeof AgeTipType)[keyof typeof AgeTipType];

/** Titles under which the game is published; index of the logo picture. */
export const LogoType = {
  LingGuangYiShan: 0,
  NaoDongShiJian: 1,
  ShuiZaiShuoHuang: 2,
  ZhaoChaGaoShou: 3,
  YiYanKanChuan: 4,
  JiZhiRuWo: 5,
  NaoJinZhuanWan: 6,
  XiaoXinYouZha: 7,
  WoTaiNanLe: 8,
  QiaoMiaoTuoXian: 9,
  ShengHuoDaMaoXian: 10,
  BuAnTaoLu: 11,
  KaiNaoKong: 12,
  MiTuanXiaoZhen: 13,
  DaNaoTiCao: 14,
  ShenTanXiaoMing: 15,
  ZhenXiangXiaoWu: 16,
  TianCaiDeNao: 17,
  RenJianQingXing: 18,
  XiJingXianSheng: 19,
  BrightIdea: 20,
  ThinkTwice: 21,
  SpotIt: 22,
  OutsideTheBox: 23,
  AhaMoments: 24,
  PuzzledPeople: 25,
} as const;
export type LogoType = (typeof LogoType)[keyof typeof LogoType];
