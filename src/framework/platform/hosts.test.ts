/** All adapters on fake hosts: one table of what may become of a video, and what each host does besides. */
import { describe, expect, it } from 'vitest';
import { type Fate, fakeApp, fakeMiniGame } from '../../testing/fakeHosts.ts';
import { headlessHost } from '../../testing/HeadlessHost.ts';
import { Played } from '../../testing/play.ts';
import { atList, enter, popup, win } from '../../testing/road.ts';
import { EPlatform } from '../constant/editionOptions.ts';
import { BMS, createServices, Platform, Scene, User } from '../services.ts';
import { Mark } from '../utils/deviceMarks.ts';
import { OPPOMiniAD } from '../utils/OPPOMiniADUtils.ts';

type Globals = Record<string, unknown>;

/**
 * Makes a fresh game on the given globals and rebinds `Platform`, `User`, `BMS` and the other
 * names to it, so a test must call this before it uses them. Prefabs are refused: tests that need
 * screens start with `atList` instead.
 */
function open(globals: Globals): Played {
  const host = headlessHost({ globals });
  return new Played(
    createServices(host, () => Promise.reject(new Error('none'))),
    host,
  );
}

/**
 * Each entry is a function, so every test gets a fake with its own log and fate. The keys must be
 * names of `EPlatform`, because the walk to a win looks them up there.
 */
const HOSTS: Readonly<Record<string, (fate: Fate) => Globals>> = {
  TT: (fate) => ({ tt: fakeMiniGame(fate) }),
  WX: (fate) => ({ wx: fakeMiniGame(fate) }),
  VOZE: (fate) => ({ runtime: 'vivo-game', qg: fakeMiniGame(fate) }),
  OPPO: (fate) => ({ runtime: 'oppo-game', qg: fakeMiniGame(fate) }),
  HW: (fate) => ({ runtime: 'huawei-game', qg: fakeMiniGame(fate) }),
  IOS: (fate) => fakeApp('ios', 'store', fate).globals,
  ANDROID: (fate) => fakeApp('android', '', fate).globals,
  VOZE_ANDROID: (fate) => fakeApp('android', 'voze', fate).globals,
  OPPO_ANDROID: (fate) => fakeApp('android', 'oppo', fate).globals,
  XIAOMI_ANDROID: (fate) => fakeApp('android', 'xiaomi', fate).globals,
};
const hostOf = (name: string, fate: Fate): Globals => HOSTS[name]?.(fate) ?? {};

/**
 * The codes expected from two requests in a row: 0 for watched, 1 for closed early, -1 for no
 * video. A host that answers twice must still give one code per request, hence two zeros and not
 * four. The `Record` type demands a row for each fate.
 */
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
    const g = open(hostOf(name, fate));
    const codes: number[] = [];
    // the adapter itself, without the facade that lets only one answer through
    for (let i = 0; i < 2; i++) {
      Platform.getPlatform().showRewardAds((code) => codes.push(code));
      await g.run(0.6);
    }
    // The iOS adapter gives 1 where the others give -1, so the table is translated for it.
    const isIos = name === 'IOS';
    expect(codes).toEqual(FATES[fate].map((code) => (isIos && code === -1 ? 1 : code)));
    // Checked for every fate: a video that fails or never answers must not leave the game standing
    // still.
    expect(g.game.stage.paused).toBe(false);
    expect(g.errors).toEqual([]);
  });
});

it.each(['TT', 'WX', 'VOZE', 'HW'])(
  '%s shows one banner at a time, and none while the last one is fresh',
  async (name) => {
    const g = open(hostOf(name, 'watched'));
    // The cast reaches the adapter's `sdk` field, which in these tests is the fake host with its
    // log of calls.
    const { log } = (Platform.getPlatform() as unknown as { sdk: { log: string[] } }).sdk;
    // Overwrites the methods of this game's `BMS`, so it has to follow `open`. Every key now reads
    // 30, and the counter set to 30 below is enough for the first banner.
    Object.assign(BMS, { getKey: () => 30, checkKey: () => true });
    Platform.bannerAdCounter = 30;
    Platform.showBanner();
    Platform.showBanner();
    await g.run(0.1);
    Platform.hideBanner();
    Platform.showBanner();
    // Each line is cut to its first two words, so unit ids do not matter. Three calls to show
    // leave one banner made: the second comes while it lies there, the third too soon after it was
    // hidden.
    expect(log.map((line) => line.split(' ').slice(0, 2).join(' '))).toEqual([
      'make banner',
      'show banner',
      'destroy banner',
    ]);
  },
);

it('a host that forgot a request is asked again', async () => {
  const wx = fakeMiniGame('never answers');
  const g = open({ wx });
  const codes: number[] = [];
  const ask = () => Platform.showRewardAds((code) => codes.push(code));
  ask();
  await g.run(1);
  // From here on the host would answer. The second request, 5 s after the first, still gets
  // nothing, so the silence comes from the first one being waited for. By 11 s that has been given
  // up, and the third request is answered.
  wx.plan.fate = 'watched';
  await g.run(4);
  ask();
  await g.run(6);
  expect(codes).toEqual([]);
  ask();
  await g.run(0.1);
  expect(codes).toEqual([0]);
});

it('on Douyin whoever asks while a video runs is answered by its end, in place of the first', async () => {
  const tt = fakeMiniGame('watched');
  const g = open({ tt });
  // A long video runs until the test says that it is over, which leaves time for the second
  // request to arrive during it.
  tt.plan.isLong = true;
  const codes: string[] = [];
  for (const who of ['first', 'second']) {
    Platform.getPlatform().showRewardAds((code) => codes.push(`${who} ${code}`));
    await g.run(0.5);
  }
  tt.tell('video over');
  // The first caller is never called back, so code on this host must not count on an answer to
  // each request.
  expect(codes).toEqual(['second 0']);
  expect(tt.log.filter((line) => line === 'show video')).toHaveLength(1);
});

it('an interstitial is shown once each time it is asked for', async () => {
  const sdk = fakeMiniGame('watched');
  const g = open({ runtime: 'vivo-game', qg: sdk });
  for (let i = 0; i < 2; i++) {
    Platform.showInsert();
    await g.run(0.1);
  }
  // One make and two shows: the ad is kept and shown again rather than made anew.
  expect(sdk.log).toEqual(['make interstitial voze-insert', 'show interstitial', 'show interstitial']);
});

it('who comes in by the sidebar is told of once, at the start or later', () => {
  const tt = fakeMiniGame('watched');
  const g = open({ tt });
  Platform.taInit('me');
  tt.tell('show', { scene: '021001' });
  // `taInit` and the show notice both lead to the sidebar check, yet a single event may come out.
  expect(g.events('gamelog_Thinking')).toEqual([['Sidebar_Reward', { state: 'complete' }]]);
  expect(User.get('EnterSidebar')).toBe(1);
  expect(g.game.globals.isDouyin).toBe(true);
});

// The limit itself counts: 2500 ms is below 3000 and gives no share, 3000 ms gives one. Only the
// fake clock moves, so the test does not wait.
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

it('a level is recorded, and its video shared once there is one', () => {
  const tt = fakeMiniGame('watched');
  open({ tt });
  const codes: number[] = [];
  // With no video yet the answer is 1 and the host is not asked, so the log below holds a single
  // share.
  Platform.shareRecordCap((code) => codes.push(code));
  Platform.startRecordCap();
  expect(Platform.getShareStatus()).toBe(0);
  Platform.stopRecordCap();
  // No time passes after the stop, so this relies on the fake handing over its video within
  // `stop`. The stop inside `shareRecordCap` then finds nothing running.
  Platform.shareRecordCap((code) => codes.push(code));
  expect([codes, tt.log]).toEqual([
    [1, 0],
    ['record', 'share level.mp4'],
  ]);
});

it('a block ad lies where it is asked for, until it is hidden', async () => {
  const wx = fakeMiniGame('watched');
  const g = open({ wx });
  const codes: number[] = [];
  // The empty id falls back to the configured block unit; there is none here, so the answer is 1
  // and no ad is made.
  Platform.showBlockAds({ top: 80, left: 0, id: '', hideCb: () => {} }, (code) => codes.push(code));
  Platform.showBlockAds({ top: 80, left: 0, id: 'mine', hideCb: () => {} }, (code) => codes.push(code));
  await g.run(0.1);
  Platform.hideBlockAds();
  expect([codes, wx.log]).toEqual([
    [1, 0],
    ['make custom mine', 'show custom', 'destroy custom'],
  ]);
});

it('a late notice of the app answers the request that it belongs to', async () => {
  const globals = hostOf('ANDROID', 'never answers');
  const g = open(globals);
  const { videoFinish } = globals as { videoFinish: () => void };
  const codes: string[] = [];
  Platform.showRewardAds((code) => codes.push(`first ${code}`));
  // The notice comes before the second request, which this host then never answers. A code for
  // 'second' would mean that the first one's notice had been counted twice or put off.
  videoFinish();
  Platform.showRewardAds((code) => codes.push(`second ${code}`));
  await g.run(0.5);
  expect(codes).toEqual(['first 0']);
});

it.each(Object.keys(HOSTS))('%s is played from its first screen to a win, with a video for a tip', async (name) => {
  const g = await atList({ globals: hostOf(name, 'watched'), saved: { [Mark.consented]: '1' } });
  // Shows that `detectPlatform` recognised the fake by its globals alone, before the walk through
  // the screens begins.
  expect(Platform.id).toBe(EPlatform[name as keyof typeof EPlatform]);
  await enter(g);
  // the first picture has shown that it can be moved
  await g.run(2.5);
  await g.tap('tipBtn');
  await g.until(() => popup() === 'Tip', 3, 'the tip');
  await g.run(0.5);
  await g.tap('Tip/noBtn');
  await g.run(0.5);
  await win(g);
  expect(g.errors).toEqual([]);
});

// Shows and removals must alternate, so two feeds never lie over each other. On xiaomi the row
// ends with a show: a feed is still there once the list is reached.
it.each([
  ['oppo', ['show', 'remove']],
  ['xiaomi', ['show', 'remove', 'show', 'remove', 'show']],
])('the feed of the %s channel goes with what has shown it', async (channel, feeds) => {
  const { globals, log } = fakeApp('android', channel, 'watched');
  const g = await atList({ globals });
  await enter(g);
  await g.tap('tipBtn');
  await g.until(() => popup() === 'Tip', 3, 'the tip');
  await g.run(0.5);
  await g.tap('Tip/noBtn');
  await g.run(0.5);
  Scene.loadScene('StageSelect');
  await g.until(() => Scene.getCurrentScene() === 'StageSelect', 3, 'the list');
  // Keeps the word before `BannerFeed`, so `showBannerFeed` becomes 'show'; calls without that
  // word give an empty array, which `flatMap` drops.
  expect(log.flatMap((call) => /(.*)BannerFeed/.exec(call)?.[1] ?? [])).toEqual(feeds);
});

it('a custom ad stands in for a video where the operator wants it', async () => {
  const globals = hostOf('OPPO', 'watched');
  const g = await atList({ globals, saved: { [Mark.consented]: '1' }, remote: { isCheck: 0, videoEx: 1 } });
  await enter(g);
  await g.tap('keyBtn');
  await g.run(0.3);
  // The whole log is compared, so it also proves that no video was made: the key was earned by the
  // custom ad alone.
  expect([User.get('key'), (globals.qg as { log: string[] }).log]).toEqual([
    1,
    ['make custom oppo-custom', 'show custom'],
  ]);
  expect(OPPOMiniAD.randomNum(2, 5, 0.5)).toBe(4);
});

it.each([
  // host, button, what the host is asked for
  ['VOZE', undefined, 'make custom voze-custom'],
  ['OPPO_ANDROID', 'moreGameBtn', 'showMoreGame'],
  ['OPPO_ANDROID', 'privacyBtn', 'lookPrivacyPolicy'],
  ['VOZE_ANDROID', 'privacyBtn', 'lookPrivacyPolicy'],
])('the list on %s: %s leads to the host', async (name, button, call) => {
  // The first part of the name in small letters is the channel text that `detectPlatform`
  // searches: 'OPPO_ANDROID' gives 'oppo'.
  const app = fakeApp('android', name.split('_')[0]?.toLowerCase() ?? '', 'watched');
  const game = fakeMiniGame('watched');
  const globals = name.includes('ANDROID') ? app.globals : { runtime: 'vivo-game', qg: game };
  const g = await atList({ globals });
  // The row without a button expects the list itself to make the call.
  if (button) await g.tap(button);
  await g.run(0.1);
  // Only one of the two fakes is in use, so joining both logs lets one check serve all rows. It
  // looks for the call among others, since opening the list may ask the host for more.
  expect([...app.log, ...game.log].join()).toContain(call);
});
