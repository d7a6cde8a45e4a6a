/** All adapters on fake hosts: one table of what may become of a video, and what each host does besides. */
import { describe, expect, it } from 'vitest';
import { type Fate, fakeApp, fakeMiniGame } from '../../testing/fakeHosts.ts';
import { headlessHost } from '../../testing/HeadlessHost.ts';
import { Played } from '../../testing/play.ts';
import { BMS, createServices, Platform, User } from '../services.ts';

function open(globals: Record<string, unknown>): Played {
  const host = headlessHost();
  Object.assign(host.system.globals, globals);
  return new Played(
    createServices(host, () => Promise.reject(new Error('none'))),
    host,
  );
}

/** An app finds the names that the game offers where it put its own. */
function openApp(runtime: 'android' | 'ios', channel: string, fate: Fate) {
  const app = fakeApp(runtime, channel, fate);
  const host = headlessHost();
  Object.assign(app.globals, host.system.globals);
  Object.assign(host.system, { globals: app.globals });
  return {
    g: new Played(
      createServices(host, () => Promise.reject(new Error('none'))),
      host,
    ),
    ...app,
  };
}

const HOSTS: Record<string, (fate: Fate) => Played> = {
  TT: (fate) => open({ tt: fakeMiniGame(fate) }),
  WX: (fate) => open({ wx: fakeMiniGame(fate) }),
  VOZE: (fate) => open({ runtime: 'vivo-game', qg: fakeMiniGame(fate) }),
  OPPO: (fate) => open({ runtime: 'oppo-game', qg: fakeMiniGame(fate) }),
  HW: (fate) => open({ runtime: 'huawei-game', qg: fakeMiniGame(fate) }),
  IOS: (fate) => openApp('ios', 'store', fate).g,
  ANDROID: (fate) => openApp('android', '', fate).g,
  VOZE_ANDROID: (fate) => openApp('android', 'voze', fate).g,
  OPPO_ANDROID: (fate) => openApp('android', 'oppo', fate).g,
  XIAOMI_ANDROID: (fate) => openApp('android', 'xiaomi', fate).g,
};

const FATES: Record<Fate, number[]> = {
  watched: [0, 0],
  closed: [1, 1],
  'does not load': [-1, -1],
  'does not show': [-1, -1],
  'never answers': [],
  'answers twice': [0, 0],
};

describe.each(Object.keys(HOSTS))('a video on %s', (name) => {
  it.each(Object.keys(FATES) as Fate[])('%s', async (fate) => {
    const g = HOSTS[name]?.(fate) as Played;
    const codes: number[] = [];
    // the adapter itself, without the facade that lets only one answer through
    for (let i = 0; i < 2; i++) {
      Platform.getPlatform().showRewardAds((code) => codes.push(code));
      await g.run(0.6);
    }
    const isIos = name === 'IOS';
    expect(codes).toEqual(FATES[fate].map((code) => (isIos && code === -1 ? 1 : code)));
    expect(g.game.stage.paused).toBe(false);
    expect(g.errors).toEqual([]);
  });
});

it.each(['TT', 'WX', 'VOZE', 'HW'])(
  '%s shows one banner at a time, and none while the last one is fresh',
  async (name) => {
    const g = HOSTS[name]?.('watched') as Played;
    const { log } = (Platform.getPlatform() as unknown as { sdk: { log: string[] } }).sdk;
    Object.assign(BMS, { getKey: () => 30, checkKey: () => true });
    Platform.bannerAdCounter = 30;
    Platform.showBanner();
    Platform.showBanner();
    await g.run(0.1);
    Platform.hideBanner();
    Platform.showBanner();
    expect(log.map((line) => line.split(' ').slice(0, 2).join(' '))).toEqual([
      'make banner',
      'show banner',
      'destroy banner',
    ]);
  },
);

it('an interstitial is shown once each time it is asked for', async () => {
  const sdk = fakeMiniGame('watched');
  const g = open({ runtime: 'vivo-game', qg: sdk });
  for (let i = 0; i < 2; i++) {
    Platform.showInsert();
    await g.run(0.1);
  }
  expect(sdk.log).toEqual(['make interstitial voze-insert', 'show interstitial', 'show interstitial']);
});

it('who comes in by the sidebar is told of once, at the start or later', () => {
  const tt = fakeMiniGame('watched');
  const g = open({ tt });
  Platform.taInit('me');
  tt.tell('show', { scene: '021001' });
  expect(g.events('gamelog_Thinking')).toEqual([['Sidebar_Reward', { state: 'complete' }]]);
  expect(User.get('EnterSidebar')).toBe(1);
  expect(g.game.globals.isDouyin).toBe(true);
});

it.each([
  [2.5, 0],
  [3, 1],
])('a player who was away for %s s has shared %s times', async (seconds, times) => {
  const wx = fakeMiniGame('watched');
  const g = open({ wx });
  wx.tell('hide');
  g.host.advance(seconds);
  wx.tell('show');
  expect(g.events('shareSuc')).toHaveLength(times);
});

it('a late notice of the app answers the request that it belongs to', async () => {
  const { g, globals } = openApp('android', '', 'never answers');
  const { videoFinish } = globals as { videoFinish: () => void };
  const codes: string[] = [];
  Platform.showRewardAds((code) => codes.push(`first ${code}`));
  videoFinish();
  Platform.showRewardAds((code) => codes.push(`second ${code}`));
  await g.run(0.5);
  expect(codes).toEqual(['first 0']);
});
