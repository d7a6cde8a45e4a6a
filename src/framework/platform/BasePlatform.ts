/** What the game can ask of the host it runs in. Each operation has a harmless default; an adapter brings what its host offers. */

import type { Host } from '../../engine/host.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Stage } from '../../engine/scene/Stage.ts';
import type { GameChannel } from '../constant/GameEvents.ts';
import type { BaseConfig } from '../constant/PlatformConst.ts';
import type { Globals } from '../globals.ts';
import type { AudioManager } from '../manager/AudioManager.ts';
import type { BmsManager } from '../manager/BmsManager.ts';
import type { EventManager } from '../manager/EventManager.ts';
import type { TipManager } from '../manager/TipManager.ts';
import type { UserManager } from '../manager/UserManager.ts';

/** How a rewarded video ended. Only `watched` grants the reward. */
export const RewardCode = { watched: 0, closed: 1, failed: -1, notOffered: -2, noUnit: -3 } as const;
export type RewardResult = (typeof RewardCode)[keyof typeof RewardCode];
export type RewardCallback = (code: RewardResult) => void;
/** However often a host answers, only the first answer counts. */
export function once(done: RewardCallback): RewardCallback {
  let isOpen = true;
  return (code) => {
    if (!isOpen) return;
    isOpen = false;
    done(code);
  };
}

/** 0 = done. */
export type CodeCallback = (code: number) => void;

/** The services that adapters work with. */
export interface AdapterServices {
  host: Host;
  stage: Stage;
  channel: GameChannel;
  globals: Globals;
  User: UserManager;
  BMS: BmsManager;
  Event: EventManager;
  Audio: AudioManager;
  Tip: TipManager;
}

export interface BannerOptions {
  /** Empty or missing = the edition's `bannerID`. */
  id?: string;
}

export interface BlockAdOptions {
  /** Pixels of the host's window. */
  top: number;
  left: number;
  id: string;
  hideCb: () => void;
}

export class BasePlatform {
  protected _config: BaseConfig | undefined;

  constructor(protected readonly services: AdapterServices) {}

  setConfig(config: BaseConfig): void {
    this._config = config;
  }

  // --- rewarded videos --------------------------------------------------------------------------

  /** Calls back once with how it ended. A host without videos grants them at once. */
  showRewardAds(done: RewardCallback): void {
    done(RewardCode.watched);
  }

  // --- interstitials and banners ----------------------------------------------------------------

  showInsert(): void {}
  destroyInsert(): void {}
  showInsertImg(): void {}
  showInsertBannerImg(_argument?: unknown, _flag = false): void {}
  hideInsertBannerImg(): void {}
  /** Calls back with 0 when the banner shows, 1 when it failed, where the host tells. */
  showBanner(_options: BannerOptions = { id: '' }, _done?: CodeCallback): void {}
  hideBanner(_argument?: unknown): void {}
  showSplash(): void {}
  showSplashAd(): void {}

  // --- native feeds -----------------------------------------------------------------------------

  showBannerFeed(_argument?: unknown): void {}
  showBannerFeed2(_argument?: unknown): void {}
  removeBannerFeed(): void {}
  showInterstitialFeed(_id = '', _type = 3, _x = 0, _y = 0): void {}
  removeInterstitialFeed(_argument?: unknown): void {}
  showLargeFeed(_argument?: unknown, _number = 0): void {}
  removeLargePicFeed(_argument?: unknown): void {}
  showNativeAds(_options?: unknown): void {}
  hideNativeAds(): void {}
  showNativeAdvanceBannerType(): void {}
  showNativeAdvanceBigBanner(_argument?: unknown, _flag = false): void {}
  hideNativeAdvanceBigBanner(): void {}
  saveNativeAdPosId(): void {}

  // --- block, box and custom ads ----------------------------------------------------------------

  showBlockAds(_options?: BlockAdOptions, _done?: CodeCallback): void {}
  hideBlockAds(): void {}
  changeBlockAdsPos(_argument?: unknown): void {}
  showAppBoxAds(): void {}
  hideAppBoxAds(): void {}
  showBoxPortalAd(): void {}
  showCustomAd(_argument?: unknown): void {}
  hideCustomAd(): void {}
  /** Beside the node; the same for the second one. */
  showCustomAd1(_at?: Node): void {}
  showCustomAd2(_at?: Node): void {}
  hideCustomAd1(): void {}
  hideCustomAd2(): void {}
  showCustomAd_1(_unitId?: string, _onHide?: () => void): void {}
  showCustomAd_2(_unitId?: string, _argument?: unknown): void {}
  hideCustomAd_1(): void {}
  hideCustomAd_2(): void {}
  clickAdJump(): void {}
  showAdDebugger(): void {}

  // --- the player's account, sharing, recording ---------------------------------------------------

  /** Resolves once the player has logged in. */
  login(): Promise<void> {
    return Promise.resolve();
  }
  /** The result comes as "androidSignInSuc" on the string channel. */
  signIn(): void {}
  follow(done: CodeCallback): void {
    done(0);
  }
  share(_argument?: unknown): void {}
  getShareStatus(): number | null {
    return null;
  }
  startRecordCap(_argument?: unknown): void {}
  stopRecordCap(): void {}
  shareRecordCap(done: CodeCallback): void {
    done(0);
  }
  showMoreGame(): void {}
  showPrivacyPolicy(): void {}
  /** Asks for a rating in the store. */
  gameComment(): void {}
  getWxScene(): number {
    return 0;
  }

  // --- analytics and the host's own settings ------------------------------------------------------

  /** Logs the device in for the events that follow. */
  taInit(_userId: string): void {}
  /** One event with its properties as JSON text. */
  report(_name: string, _properties: string): void {}
  gameLog(): void {}
  gameTimePageLog(): void {}
  gameLevelLog(): void {}
  /** The app's version for the remote configuration, where the app knows better. */
  gainIOSBMSVersion(): string | undefined {
    return undefined;
  }
  /** Tells the app that ads are tracked. */
  gainGameState(_state: number): void {}
}
