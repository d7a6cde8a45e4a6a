/** The edition table: one set of settings for each host and channel that the game is published on. */
import { Android } from '../platform/Android.ts';
import { AndroidOPPO } from '../platform/AndroidOPPO.ts';
import { AndroidVOZE } from '../platform/AndroidVOZE.ts';
import { AndroidXiaoMi } from '../platform/AndroidXiaoMi.ts';
import { BasePlatform } from '../platform/BasePlatform.ts';
import { HW } from '../platform/HW.ts';
import { IOS } from '../platform/IOS.ts';
import { KS } from '../platform/KS.ts';
import { OPPO } from '../platform/OPPO.ts';
import { QQ } from '../platform/QQ.ts';
import { TT } from '../platform/TT.ts';
import { VOZE } from '../platform/VOZE.ts';
import { WX } from '../platform/WX.ts';
import { XM } from '../platform/XM.ts';
import { AgeTipType, EPlatform, FitUIType, LoginType, LogoType, PrivacyPolicyType } from './editionOptions.ts';

/**
 * Passes the choices on, so that importers of the table find them here too. Code that needs
 * nothing but the choices can take them from editionOptions.ts, which loads none of the platform
 * classes.
 */
export { AgeTipType, EPlatform, FitUIType, LoginType, LogoType, PrivacyPolicyType };

/** 1 = yes. */
type Switch = 0 | 1;

/** The web edition; every other one says what differs. */
export class BaseConfig {
  /**
   * Holds the class itself, not an instance, so reading an edition builds no platform. The
   * declared type is as wide as `BasePlatform`, which leaves each edition free to name its own
   * class.
   */
  platformClass: typeof BasePlatform = BasePlatform;
  /** Name towards the remote configuration. "oppo" and "tt" in it switch features on. */
  flag = 'lingguang_web';
  /** Shown to the player. "uvd", "voze" and "oppo" in it switch features on. */
  version = 'web 1.0.0';
  appID = '';
  /**
   * TT, OPPO, VOZE, WX and HW name `bannerID`, `insertID` and `rewardID` together; the other
   * editions inherit the empty values of all three.
   */
  bannerID = '';
  insertID = '';
  /** Unit of the rewarded videos. */
  rewardID = '';
  blockID = '';
  boxID = '';
  nativeID = '';
  /**
   * The annotation is needed: a bare 0 in a field that can be changed is inferred as `number`.
   * Overrides repeat it for the same reason, since `number` does not fit 0 | 1.
   */
  hasRecord: Switch = 0;
  hasShare: Switch = 0;
  fitUIType: FitUIType = FitUIType.Normal;
  hasHomeBtn: Switch = 0;
  /**
   * Separate from `ageTipType`: several editions choose AGE_16 and still leave this at 0, so
   * setting one does not set the other.
   */
  hasAgeTip: Switch = 0;
  /** Seconds that the loading view stays at least. */
  loadingDelay = 0;
  privacyPolicyType: PrivacyPolicyType = PrivacyPolicyType.NO;
  hasMoreGame: Switch = 0;
  hasCopyright: Switch = 0;
  hasCustomerService: Switch = 0;
  ageTipType: AgeTipType = AgeTipType.NO;
  /**
   * No edition in this table overrides the logo, so each one has index 0; a change here reaches
   * all of them.
   */
  logoType: LogoType = LogoType.LingGuangYiShan;
  loginType: LoginType = LoginType.NO;
  company = '灵光';
  email = 'service@lingguang.example';
  address = '';
  /** Chooses the main theme's table; a start in review mode changes it once. */
  configSuffix = '';
  /** Health notice of the loading view. */
  hasHealthy: Switch = 1;
  registerNumber = '登记中';
  registerPerson = '灵光工作室';
  customAd_topImg_bottomText = '';
  customAd_leftImg_rightText = '';
  /** Seconds between interstitials, until the remote configuration says otherwise. */
  AdIntervals = 0;
}

// The ad units are names until the hosts have given theirs: an empty one switches its ads off.

class TTConfig extends BaseConfig {
  override platformClass = TT;
  override rewardID = 'tt-reward';
  override bannerID = 'tt-banner';
  override insertID = 'tt-insert';
  /**
   * Contains "tt", so this name is more than a label: renaming it would also change which features
   * are on.
   */
  override flag = 'lingguang_tt';
  override version = 'tt 1.0.0';
  /**
   * Unlike the switches, this needs no annotation: the option object is declared `as const`, so
   * the field gets the literal type 1, which fits `FitUIType`.
   */
  override fitUIType = FitUIType.TT;
  override hasRecord: Switch = 1;
}

/**
 * Carries "oppo" in both `flag` and `version`, so the features tied to either text are on.
 * Changing only one of the two would split them.
 */
class OPPOConfig extends BaseConfig {
  override platformClass = OPPO;
  override rewardID = 'oppo-reward';
  override bannerID = 'oppo-banner';
  override insertID = 'oppo-insert';
  override customAd_topImg_bottomText = 'oppo-custom';
  override flag = 'lingguang_oppo';
  override version = 'oppo 1.0.0';
  override hasCopyright: Switch = 1;
  override privacyPolicyType = PrivacyPolicyType.MINI_GAME;
  override ageTipType = AgeTipType.AGE_16;
}

/**
 * Sets no ad units, so its ads stay off through the inherited empty names, and it has a kind of
 * consent of its own.
 */
class XiaomiConfig extends BaseConfig {
  override platformClass = XM;
  override flag = 'lingguang_xiaomi';
  override version = 'xiaomi 1.0.0';
  override ageTipType = AgeTipType.AGE_16;
  override hasCopyright: Switch = 1;
  override privacyPolicyType = PrivacyPolicyType.MINI_GAME_XM;
}

/**
 * Has "voze" in its `version`, while its `flag` contains neither "oppo" nor "tt"; of the features
 * switched by name, it gets only those that look at the version.
 */
class VOZEConfig extends BaseConfig {
  override platformClass = VOZE;
  override rewardID = 'voze-reward';
  override bannerID = 'voze-banner';
  override insertID = 'voze-insert';
  override customAd_topImg_bottomText = 'voze-custom';
  override flag = 'lingguang_voze';
  override version = 'voze 1.0.0';
  override hasCopyright: Switch = 1;
  override privacyPolicyType = PrivacyPolicyType.MINI_GAME_VOZE;
}

class KSConfig extends BaseConfig {
  override platformClass = KS;
  override flag = 'lingguang_ks';
  override version = 'ks 1.0.0';
  override fitUIType = FitUIType.KS;
  override hasCopyright: Switch = 1;
}

/**
 * Adds a field that `BaseConfig` lacks. `PlatformConfig` is typed with `BaseConfig`, so code that
 * gets its edition from the table must narrow the type before it can read `blockID2`.
 */
class WXConfig extends BaseConfig {
  override platformClass = WX;
  override rewardID = 'wx-reward';
  override bannerID = 'wx-banner';
  override insertID = 'wx-insert';
  override flag = 'lingguang_wx';
  override version = 'wx 1.0.0';
  override hasShare: Switch = 1;
  /** Second block ad. */
  blockID2 = '';
}

class HWConfig extends BaseConfig {
  override platformClass = HW;
  override rewardID = 'hw-reward';
  override bannerID = 'hw-banner';
  override insertID = 'hw-insert';
  override flag = 'lingguang_hw';
  override version = 'hw 1.0.0';
  override privacyPolicyType = PrivacyPolicyType.MINI_GAME;
  /**
   * HW and the Huawei Android edition use different members, so a test for "has a login" has to
   * compare with `LoginType.NO` and not with one of them.
   */
  override loginType = LoginType.HW;
  override hasCopyright: Switch = 1;
}

class QQConfig extends BaseConfig {
  override platformClass = QQ;
  override flag = 'lingguang_qq';
  override version = 'qq 1.0.0';
  override hasCopyright: Switch = 1;
  override privacyPolicyType = PrivacyPolicyType.MINI_GAME;
}

class IOSConfig extends BaseConfig {
  override platformClass = IOS;
  override flag = 'lingguang_ios';
  override version = 'ios 1.0.0';
  override ageTipType = AgeTipType.AGE_16;
}

/**
 * Shares the platform class with `IOSConfig` but extends `BaseConfig`, so the age picture set
 * there does not carry over.
 */
class IOSHaiwaiConfig extends BaseConfig {
  override platformClass = IOS;
  override flag = 'lingguang_ios_haiwai';
  override version = 'ios haiwai 1.0.0';
  override hasHealthy: Switch = 0;
}

class AndroidConfig extends BaseConfig {
  /**
   * Annotated with the wide type because subclasses replace it again; without that, the field
   * would be inferred as `typeof Android` and every override would have to fit that class.
   */
  override platformClass: typeof BasePlatform = Android;
  override flag = 'lingguang_android';
  override version = 'uvd 1.0.0';
  /**
   * The OPPO and VOZE Android editions inherit these 60 seconds; Android editions that extend
   * `BaseConfig` directly start from 0.
   */
  override AdIntervals = 60;
  override hasCopyright: Switch = 1;
}

/**
 * Uses the same platform class as `AndroidConfig` without extending it, so `AdIntervals` and
 * `hasCopyright` both stay 0.
 */
class AndroidGoogleConfig extends BaseConfig {
  override platformClass = Android;
  override flag = 'lingguang_google';
  override version = 'google 1.0.0';
  override hasHealthy: Switch = 0;
}

/**
 * Inherits `AdIntervals` 60 and `hasCopyright` 1, so a change in `AndroidConfig` reaches this
 * edition. Its own `version` replaces 'uvd 1.0.0': features looked up by "uvd" do not come along,
 * those by "oppo" do.
 */
class OPPOAndroidConfig extends AndroidConfig {
  override platformClass = AndroidOPPO;
  override flag = 'lingguang_oppo_android';
  override version = 'oppo android 1.0.0';
  override ageTipType = AgeTipType.AGE_16;
  override loadingDelay = 1;
  override hasMoreGame: Switch = 1;
  override privacyPolicyType = PrivacyPolicyType.NATIVE;
  override hasCustomerService: Switch = 1;
}

class VOZEAndroidConfig extends AndroidConfig {
  override platformClass = AndroidVOZE;
  override flag = 'lingguang_voze_android';
  override version = 'voze android 1.0.0';
  override ageTipType = AgeTipType.AGE_16;
  override loadingDelay = 1;
  override privacyPolicyType = PrivacyPolicyType.NATIVE;
}

/**
 * Extends `BaseConfig`, not `AndroidConfig`, and therefore has to set `hasCopyright` itself.
 */
class XiaomiAndroidConfig extends BaseConfig {
  override platformClass = AndroidXiaoMi;
  override flag = 'lingguang_xiaomi_android';
  override version = 'xiaomi android 1.0.0';
  override ageTipType = AgeTipType.AGE_16;
  override loadingDelay = 1;
  override hasCopyright: Switch = 1;
  override privacyPolicyType = PrivacyPolicyType.NATIVE;
}

/**
 * The one edition that sets `hasAgeTip`; `hasCopyright` stays at the inherited 0.
 */
class VentraAndroidConfig extends BaseConfig {
  override platformClass = Android;
  override flag = 'lingguang_ventra';
  override version = 'ventra 1.0.0';
  override hasHomeBtn: Switch = 1;
  override loadingDelay = 1;
  override ageTipType = AgeTipType.AGE_16;
  override privacyPolicyType = PrivacyPolicyType.NATIVE;
  override hasAgeTip: Switch = 1;
}

class HuaweiAndroidConfig extends BaseConfig {
  override platformClass = Android;
  override flag = 'lingguang_huawei';
  override version = 'huawei 1.0.0';
  override hasHomeBtn: Switch = 1;
  override ageTipType = AgeTipType.AGE_16;
  override loadingDelay = 1;
  override hasCopyright: Switch = 1;
  override loginType = LoginType.HWAndriod;
}

/** The edition of each host. */
export const PlatformConfig: Readonly<Record<EPlatform, typeof BaseConfig>> = {
  [EPlatform.WEB]: BaseConfig,
  [EPlatform.TT]: TTConfig,
  [EPlatform.OPPO]: OPPOConfig,
  [EPlatform.XIAOMI]: XiaomiConfig,
  [EPlatform.VOZE]: VOZEConfig,
  [EPlatform.KS]: KSConfig,
  [EPlatform.WX]: WXConfig,
  [EPlatform.HW]: HWConfig,
  [EPlatform.QQ]: QQConfig,
  [EPlatform.IOS]: IOSConfig,
  [EPlatform.IOS_HAIWAI]: IOSHaiwaiConfig,
  [EPlatform.ANDROID]: AndroidConfig,
  [EPlatform.ANDROID_GOOGLE]: AndroidGoogleConfig,
  [EPlatform.OPPO_ANDROID]: OPPOAndroidConfig,
  [EPlatform.VOZE_ANDROID]: VOZEAndroidConfig,
  [EPlatform.XIAOMI_ANDROID]: XiaomiAndroidConfig,
  [EPlatform.VENTRA_ANDROID]: VentraAndroidConfig,
  [EPlatform.HUAWEI_ANDROID]: HuaweiAndroidConfig,
};
