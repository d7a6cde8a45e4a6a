import { expect, it } from 'vitest';
import { headlessHost } from '../../testing/HeadlessHost.ts';
import { EPlatform } from '../constant/editionOptions.ts';
import type { RewardCallback } from '../platform/BasePlatform.ts';
import { createServices, Platform } from '../services.ts';
import { OPPOAndroidAd } from '../utils/OPPOAndroidAdUtils.ts';
import { hidePopupAds, showPopupAd } from '../utils/popupAds.ts';

/** A game inside an app or mini game that shows itself by these names. */
function openIn(globals: Record<string, unknown>) {
  const host = headlessHost();
  Object.assign(host.system.globals, globals);
  createServices(host, () => Promise.reject(new Error('none')));
}

/** An app that answers for its channel; asked in any other way it says nothing. */
const app = (runtime: string, channel?: string) => {
  // The arguments are joined and compared as one text, so a wrong class, method or signature gets
  // undefined, just as if the app had no channel.
  const question = runtime === 'ios' ? 'AppController getPlatform' : 'AppActivity getPlatform ()Ljava/lang/String;';
  return { runtime, native: { call: (...asked: string[]) => (asked.join(' ') === question ? channel : undefined) } };
};

// Rows with several names fix which one wins: tt goes before ks and wx, ks before qq, qq before
// wx, and wx before the vivo runtime.
it.each([
  ['WEB', {}],
  ['XIAOMI', { runtime: 'xiaomi-game', tt: {} }],
  ['TT', { tt: {}, ks: {}, wx: {} }],
  ['KS', { ks: {}, qq: {} }],
  ['QQ', { qq: {}, wx: {} }],
  ['WX', { wx: {}, runtime: 'vivo-game' }],
  ['VOZE', { runtime: 'vivo-game' }],
  ['OPPO', { runtime: 'oppo-game' }],
  ['HW', { runtime: 'huawei-game' }],
  ['IOS', app('ios', 'store')],
  ['IOS_HAIWAI', app('ios', 'my_haiwai_1')],
  ['ANDROID', app('android')],
  ['VOZE_ANDROID', app('android', 'oppo voze')],
  ['HUAWEI_ANDROID', app('android', 'google_huawei')],
] as const)('the edition %s is recognised', (edition, globals) => {
  openIn(globals);
  expect(Platform.id).toBe(EPlatform[edition]);
  expect(Platform.getPlatform()).toBeInstanceOf(Platform.getConfig().platformClass);
});

it('a video is answered once, however often the host does', () => {
  openIn({});
  const codes: number[] = [];
  Platform.showRewardAds((code) => codes.push(code));
  // The first request has already given 0 on the plain host. This adapter answers twice, and
  // without the guard the list would end as 0, 1, 0.
  Platform.getPlatform().showRewardAds = (done: RewardCallback) => {
    done(1);
    done(0);
  };
  Platform.showRewardAds((code) => codes.push(code));
  expect(codes).toEqual([0, 1]);
});

it.each([
  ['oppo', ['showLargeFeed', 'showInterstitialFeed']],
  ['xiaomi', ['showBannerFeed', 'showInterstitialFeed']],
])('the feeds of the %s app stay away from those who turned ads off', (channel, feeds) => {
  openIn(app('android', channel));
  const adapter = Platform.getPlatform();
  const shown: string[] = [];
  for (const feed of ['showLargeFeed', 'showBannerFeed', 'showInterstitialFeed'] as const) {
    adapter[feed] = () => void shown.push(feed);
  }
  // The second pass, with ads turned off, must add nothing; otherwise the pair of feeds would
  // stand in the list twice.
  for (const isNoAD of [false, true]) {
    Platform.setNoAd(isNoAD);
    showPopupAd();
    OPPOAndroidAd.showInterstitialFeed();
    hidePopupAds();
  }
  expect(shown).toEqual(feeds);
});
