/** What mini-game and quick-game hosts hand to the game, as far as the game uses it. Every host lacks something. */

/** What others see when the game is shared with them. */
export const SHARED_TITLE = '妈说她没进过我房间，你信吗？';

export interface AdError {
  errCode?: number;
  errMsg?: string;
}

/** An ad of any kind. Loading and showing may fail by a rejection, by the error notice, or by both. */
export interface HostAd {
  load(): Promise<unknown> | undefined;
  show(): Promise<unknown> | undefined;
  hide?(): void;
  destroy(): void;
  readonly isDestroyed?: boolean;
  onLoad(heard: () => void): void;
  onClose(heard: (how?: { isEnded?: boolean }) => void): void;
  onError(heard: (error: AdError) => void): void;
}

/** The ad unit is `posId` on one host and `adUnitId` on the others. */
export interface AdOptions {
  posId?: string;
  adUnitId?: string;
  style?: Readonly<Record<string, number>>;
  image?: string;
  marginTop?: number;
}

type AdFactory = (options: AdOptions) => HostAd;

/** How the game was opened, or came back. */
export interface LaunchOptions {
  scene?: string;
  query?: unknown;
  launch_from?: string;
  location?: string;
}

export interface ShareData {
  title: string;
  /** A recorded video in place of a card. */
  channel?: 'video';
  extra?: { videoPath: string };
  success?: () => void;
  fail?: (reason: unknown) => void;
}

/** Records the screen. */
export interface HostRecorder {
  start(options: { duration: number }): void;
  stop(): void;
  onStop(heard: (video: { videoPath: string }) => void): void;
  onError(heard: (error: unknown) => void): void;
}

export interface MiniHost {
  createRewardedVideoAd?: AdFactory;
  createBannerAd?: AdFactory;
  createInterstitialAd?: AdFactory;
  createBoxPortalAd?: AdFactory;
  createCustomAd?: AdFactory;
  getSystemInfoSync?(): {
    appName?: string;
    screenHeight?: number;
    windowWidth?: number;
    windowHeight?: number;
    safeArea?: { height: number };
  };
  getLaunchOptionsSync?(): LaunchOptions;
  onShow?(heard: (options?: LaunchOptions) => void): void;
  onHide?(heard: () => void): void;
  showShareMenu?(options: { withShareTicket: boolean }): void;
  onShareTimeline?(answer: () => ShareData): void;
  onShareAppMessage?(answer: () => ShareData): void;
  shareAppMessage?(data: ShareData): void;
  getGameRecorderManager?(): HostRecorder;
  login?(options: { success: () => void; fail: (reason: unknown) => void }): void;
}
