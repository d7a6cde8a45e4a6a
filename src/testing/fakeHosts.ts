/** Hosts that exist only for tests: they answer as real ones do, or badly. Each function stands alone, so that a page can run it too. */

/** What becomes of every video that a fake host is asked for. */
export type Fate = 'watched' | 'closed' | 'does not load' | 'does not show' | 'never answers' | 'answers twice';

/** A mini-game host. Its ads are hidden views: `log` tells what they do. */
export function fakeMiniGame(first: Fate) {
  /** Can be changed on the way. */
  const plan = { fate: first, /** Videos stay until `tell('video over')`. */ isLong: false };
  type Heard = (value?: unknown) => void;
  const log: string[] = [];
  const hearers: Record<string, Heard[]> = {};
  const hears = (what: string) => (heard: Heard) => {
    hearers[what] = [...(hearers[what] ?? []), heard];
  };
  const tell = (what: string, value?: unknown) => {
    for (const heard of hearers[what] ?? []) heard(value);
  };
  const factory = (kind: string) => (options: Record<string, unknown>) => {
    log.push(`make ${kind} ${options.posId ?? options.adUnitId}`);
    const isVideo = kind === 'video';
    const own: Record<string, Heard[]> = {};
    const on = (what: string) => (heard: Heard) => {
      own[what] = [...(own[what] ?? []), heard];
    };
    const say = (what: string, value?: unknown) => {
      for (const heard of own[what] ?? []) heard(value);
    };
    const fails = (reason: string) => {
      say('error', { errMsg: reason });
      return Promise.reject({ errMsg: reason });
    };
    const end = () => {
      hearers['video over'] = [];
      say('close', { isEnded: plan.fate !== 'closed' });
    };
    // interstitials load by themselves
    if (kind === 'interstitial') Promise.resolve().then(() => say('load'));
    return {
      onLoad: on('load'),
      onClose: on('close'),
      onError: on('error'),
      async load() {
        await null;
        if (isVideo && plan.fate === 'never answers') return new Promise(() => {});
        if (isVideo && plan.fate === 'does not load') return fails('no ad');
        return say('load');
      },
      async show() {
        await null;
        if (isVideo && plan.fate === 'does not show') return Promise.reject({ errMsg: 'no show' });
        if (hearers['video over']?.length) return Promise.reject({ errMsg: 'on screen already' });
        log.push(`show ${kind}`);
        if (isVideo && plan.isLong) hears('video over')(end);
        if (!isVideo || plan.isLong) return undefined;
        Promise.resolve().then(() => {
          end();
          if (plan.fate === 'answers twice') say('close', { isEnded: true });
          if (plan.fate === 'answers twice') say('error', { errMsg: 'late' });
        });
        return undefined;
      },
      hide: () => log.push(`hide ${kind}`),
      destroy: () => log.push(`destroy ${kind}`),
    };
  };
  return {
    log,
    plan,
    /** Hides the app, or shows it again. */
    tell,
    createRewardedVideoAd: factory('video'),
    createBannerAd: factory('banner'),
    createInterstitialAd: factory('interstitial'),
    createCustomAd: factory('custom'),
    createBoxPortalAd: factory('box'),
    getSystemInfoSync: () => ({
      appName: 'Douyin',
      screenHeight: 1334,
      windowWidth: 375,
      windowHeight: 667,
      safeArea: { height: 720 },
    }),
    getGameRecorderManager: () => ({
      start: () => log.push('record'),
      stop: () => tell('recorded', { videoPath: 'level.mp4' }),
      onStop: hears('recorded'),
      onError: hears('not recorded'),
    }),
    getLaunchOptionsSync: () => ({ scene: '021036' }),
    onShow: hears('show'),
    onHide: hears('hide'),
    shareAppMessage(data: { extra?: { videoPath: string }; success?: () => void } = {}) {
      log.push(['share', data.extra?.videoPath].join(' ').trim());
      data.success?.();
    },
  };
}

/** An app around the game, with the names under which the game finds it. */
export function fakeApp(runtime: 'android' | 'ios', channel: string, fate: Fate) {
  type Told = (word?: string) => unknown;
  const log: string[] = [];
  const globals: Record<string, unknown> = { runtime };
  const word = (text: string) => (globals.iOSSendMsg as Told)(text);
  const notices = (name: string, ...members: string[]) => {
    for (const member of members) (globals[name] as Record<string, Told>)[member]?.();
  };
  const isWatched = fate === 'watched' || fate === 'answers twice';
  const hasFailed = fate === 'does not load' || fate === 'does not show';
  const play = () => {
    if (fate === 'never answers') return;
    if (runtime === 'ios') {
      word('playAds');
      // this app has no word for a video that fails: it ends like one that was closed
      word(isWatched ? 'rewardPlayEnd' : 'rewardPlayNotEnd');
    } else if (channel === 'oppo') {
      word('rewardVideoSuccess');
      word(isWatched ? 'adCompleted' : hasFailed ? 'adsVideoFail' : 'adSkipped');
    } else {
      const kit = channel === 'xiaomi' ? 'xiaomiAdCallback' : 'unionSdkCallback';
      if (hasFailed) notices(kit, 'onRewardVideoFail');
      else notices(kit, 'onRewardVideoShow', ...(isWatched ? ['onRewardVideoComplete'] : []), 'onRewardVideoClose');
    }
  };
  globals.native = {
    call(_class: string, method: string, ...args: unknown[]) {
      if (method === 'getPlatform') return channel;
      log.push([method, ...args].join(' '));
      if (method !== 'showRewardVideo' && method !== 'showAds') return undefined;
      Promise.resolve().then(() => {
        play();
        if (fate === 'answers twice') play();
      });
      return undefined;
    },
  };
  return { globals, log };
}
