/** Every popup around the levels: it opens, gives or takes what it says exactly once, and closes. */
import { expect, test } from 'vitest';
import type { PopupName } from '../framework/constant/PopupConst.ts';
import { SceneConst } from '../framework/constant/SceneConst.ts';
import { ConfigUtils, Platform, Popup, Scene, TipManager, User } from '../framework/services.ts';
import type { Played } from '../testing/play.ts';
import { atList, type Start, typeInto } from '../testing/road.ts';
import { TO_READ } from './popup/PrivacyPolicy/PrivacyPolicy.ts';
import { selectStage } from './stages.ts';
import { Themes } from './Themes.ts';

/**
 * Opens popups over the level list in a running game, taps them, and compares what is open with
 * what was saved. Game time passes only where a test lets it run, so the waits stand for
 * animations and for videos. Tests that need a slow or refused video replace `showRewardAds` on
 * the platform and call its callback themselves: 0 for a video that was watched, -1 for none. Most
 * values are compared in pairs, so that a failure shows the open popups next to the saved state.
 */
async function open(name: PopupName, start: Start = {}, data?: unknown): Promise<Played> {
  const g = await atList(start);
  const [row] = await ConfigUtils.levelsOf(0);
  if (row) selectStage(0, row, 1);
  Popup.show(name, data);
  await g.until(() => Popup.names.includes(name), 3, name);
  await g.run(0.5);
  return g;
}
/** Two taps in a row, the second wherever it falls. */
async function tapTwice(g: Played, path: string): Promise<void> {
  // The place is read before the first tap, since the button may be gone after it.
  const place = g.reach(path);
  await g.tap(path);
  // Raw touches go to the point itself, whatever lies there by now. A second call of `tap` would
  // look for the button again.
  g.game.stage.touch.push({ id: 99, phase: 'start', ...place });
  g.game.stage.touch.push({ id: 99, phase: 'end', ...place });
  await g.run(0.05);
}
/**
 * Storage holds JSON under prefixed keys: `PlayDays: 2` becomes `tideMoss_PlayDays` with the text
 * `2`.
 */
const saved = (values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [`tideMoss_${key}`, JSON.stringify(value)]));

/** The way out of each popup. */
const WAYS_OUT: Record<PopupName, string> = {
  Set: 'noBtn',
  InfinitePower: 'giveUpBtn',
  PowerShortage: 'giveUpBtn',
  Shop: 'giveUpBtn',
  Skip: 'giveUpBtn',
  Tip: 'noBtn',
  Win: 'homeBtn',
  Cheats: 'close',
  AgeTip: 'defineBtn',
  CryHelp: 'giveUpBtn',
  PrivacyPolicy: 'yesBtn',
  UnlockUgc: 'giveUpBtn',
  ModeUnlock: 'giveUpBtn',
  UnlockNewMode: 'giveUpBtn',
  Comment: 'giveUpBtn',
  MoreMode: 'close',
  LimitTimePlay: 'noBtn',
  TimeEnd: 'noBtn',
  VideoUnlock: 'noBtn',
  LimitedLevelUnlock: 'noBtn',
  LimitedLevel: 'backBtn',
  TerrorTip: 'noBtn',
  Welfare: 'noBtn',
  LimitWelfare: 'noBtn',
  ExtendTime: 'noBtn',
  LoginSecondDay: 'noBtn',
  LimitLevel: 'noBtn',
  Pause: 'continueBtn',
};

test.each(Object.entries(WAYS_OUT) as [PopupName, string][])(
  '%s opens whole, and closes by %s',
  async (name, button) => {
    const now = Date.UTC(2026, 5, 1, 4);
    // These two popups are about a day of open levels that is already running, so they get one
    // that starts at this very moment.
    const isOpen = name === 'ExtendTime' || name === 'LoginSecondDay';
    // The start is in milliseconds but the length in seconds: 86,400 is one day.
    const unlock = { infPowerStartTime: now, maxTime: 86_400, isUseSecondDayAddTime: true };
    const g = await open(
      name,
      { now, saved: isOpen ? saved(unlock) : {}, remote: { ReturnThemeList: [9, 1] } },
      TO_READ,
    );
    // The popup's name leads the path because many popups share a button name such as `noBtn`.
    await g.tap(`${name}/${button}`);
    await g.run(0.6);
    expect([Popup.names, g.complaints]).toEqual([[], []]);
  },
);

test.each(Object.values(SceneConst).filter((name) => name !== 'Loading'))('the screen %s opens whole', async (name) => {
  const g = await atList();
  const [row] = await ConfigUtils.levelsOf(0);
  if (row) selectStage(0, row, 1);
  Scene.loadScene(name);
  await g.run(2);
  expect([Scene.getCurrentScene(), g.complaints]).toEqual([name, []]);
  await g.tap(name === 'Main' ? 'startBtn' : 'backBtn');
  await g.run(1);
  // Three outcomes: back in a level only opens the pause, the start button of `Main` leads into a
  // level, and back from any other screen leads to `Main`.
  expect(name === 'Game' ? Popup.names : Scene.getCurrentScene()).toEqual(
    name === 'Game' ? ['Pause'] : name === 'Main' ? 'Game' : 'Main',
  );
});

test('tips and offers open with an ad; whoever pauses, rates or looks at the settings sees none', async () => {
  const g = await atList({ remote: { isbanner: 1 } });
  const withAd: string[] = [];
  for (const name of Object.keys(WAYS_OUT) as PopupName[]) {
    // Replaced in each round, so that a banner is booked to the popup that is being opened. One
    // that asked twice would be in the list twice and fail the test.
    Platform.instance.showBanner = () => void withAd.push(name);
    Popup.show(name);
    await g.until(() => Popup.names.includes(name), 3, name);
    Popup.hideAll();
  }
  // Sorted by character code, which puts capitals before small letters: `LimitWelfare` comes
  // before `LimitedLevel`.
  expect(withAd.sort()).toEqual([
    ...['ExtendTime', 'LimitLevel', 'LimitTimePlay', 'LimitWelfare', 'LimitedLevel', 'LimitedLevelUnlock'],
    ...['LoginSecondDay', 'ModeUnlock', 'PowerShortage', 'Shop', 'Skip', 'Tip', 'UnlockUgc', 'VideoUnlock', 'Welfare'],
  ]);
});

test('a closed theme is sold once and begins at its first level; open ones follow it in the list', async () => {
  // Of the four themes 5 is already unlocked and 99 gets no card. That leaves 2 and 9 with a lock,
  // followed by 5 without one.
  const remote = { ReturnThemeList: [5, 99, 2, 9] };
  const g = await open('MoreMode', { remote, saved: saved({ unlock_mode_list: [5], levelList: { 2: 3 } }) });
  const cards =
    g
      .node('MoreMode')
      ?.find('content')
      ?.children.filter(({ activeInTree }) => activeInTree) ?? [];
  expect(cards.map((card) => card.child('lock')?.active)).toEqual([true, true, false]);
  const [first] = cards;
  // A name of its own lets the path of the tap find exactly this card.
  if (first) first.name = 'firstCard';
  await tapTwice(g, 'firstCard');
  await g.until(() => Scene.getCurrentScene() === 'Game', 5, 'the level');
  // Selling twice would leave a second 2 in the list. The saved progress of 3 in theme 2 is passed
  // over, as the level below is 1.
  expect([User.get('unlock_mode_list'), User.getTempData('current_mode')]).toEqual([[5, 2], 2]);
  expect(User.getTempData('current_level')).toBe(1);
});

test.each([
  [2, ['LimitedLevelUnlock'], 2, ['金币不足!']],
  [3, [], 0, []],
])('a limited level costs three coins: %i held', async (coins, popups, left, toasts) => {
  const g = await atList({ saved: saved({ LimitedCoid: coins }), remote: { LimitedLevel: [-21886] } });
  Platform.getConfig().flag = 'lingguang_tt';
  const at = (await ConfigUtils.levelsOf(0)).findIndex(({ stageID }) => Number(stageID) === -21886);
  // A page holds six cards and pages count from 1: index 13 is on page 3, as `card1`.
  await typeInto(g, 'jumpEditBox', String(Math.floor(at / 6) + 1));
  await g.tap(`card${at % 6}`);
  await g.run(0.6);
  expect([Popup.names, g.find('otherBtn')?.visible]).toEqual([['LimitedLevelUnlock'], true]);
  await tapTwice(g, 'LimitedLevelUnlock/yesBtn');
  await g.run(0.8);
  // Both taps count as one purchase: three coins go down to 0 and not below, and two coins stay as
  // they are with a single message.
  expect([Popup.names, User.get('LimitedCoid'), TipManager.texts]).toEqual([popups, left, toasts]);
});

test('a level whose video comes after its popup has gone is unlocked, and the player stays', async () => {
  const g = await atList();
  let end = (_: 0): void => {};
  // Keeps the callback, so that the video ends only when the test says so.
  Platform.instance.showRewardAds = (done) => {
    end = done;
  };
  await g.tap('card1');
  await g.run(0.6);
  await g.tap('VideoUnlock/yesBtn');
  await g.run(3.5);
  await g.tap('VideoUnlock/noBtn');
  await g.run(0.6);
  expect([Popup.names, g.find('card1/lock')?.visible]).toEqual([[], true]);
  await g.tap('card2');
  await g.run(0.6);
  // The video of `card1` ends while the popup of `card2` is open. It must unlock the level it was
  // started for and leave the newer popup alone.
  end(0);
  await g.run(0.6);
  expect([Popup.names, g.find('card1/lock')?.visible, g.find('card2/lock')?.visible]).toEqual([
    ['VideoUnlock'],
    false,
    true,
  ]);
});

test('the tick for a free key holds nobody back who gets no video', async () => {
  // Offers the key from level 1 on, with a chance that sets the tick at once.
  const g = await open('Win', { remote: { freekeylv: 1, freekeychance: 100 } });
  Platform.instance.showRewardAds = (done) => done(-1);
  await g.tap('nextBtn');
  // Longer than the 1 that `Win` gives to `LimitRepeat`, so that the next tap on the button counts
  // again.
  await g.run(1.1);
  expect([Popup.names, User.get('key')]).toEqual([['Win'], null]);
  // The refused video has taken the tick away, so this tap goes on to the next level and does not
  // ask for another video.
  await g.tap('nextBtn');
  await g.run(0.5);
  expect([Popup.names, g.complaints]).toEqual([[], []]);
});

test.each(['Key', 'allUnlockBtn'])('a popup that opens under a finger gets no other one on top: %s', async (button) => {
  const g = await atList();
  // Press and release are sent apart, so that a popup can open while the finger is still down.
  const touch = (phase: 'start' | 'end') => g.game.stage.touch.push({ id: 7, phase, ...g.placeOf(button) });
  touch('start');
  await g.run(0.1);
  Popup.show('Set');
  await g.run(0.4);
  touch('end');
  await g.run(0.5);
  expect(Popup.names).toEqual(['Set']);
});

test('a rating counts once it has a star; good ones go on to the store', async () => {
  const g = await open('Comment');
  let rated = 0;
  Platform.instance.gameComment = () => void rated++;
  await g.tap('Comment/define');
  await g.run(0.6);
  // Without a star nothing is saved and the popup stays open.
  expect([Popup.names, User.get('is_comment')]).toEqual([['Comment'], null]);
  await g.tap('star5');
  await tapTwice(g, 'Comment/define');
  await g.run(0.3);
  expect([Popup.names, User.get('is_comment'), rated]).toEqual([[], 1, 1]);
});

test('the gift of the second day is there on the second day, once', async () => {
  // Nothing is saved here, so `PlayDays` is missing and counts as the first day.
  const first = await open('Welfare');
  await first.tap('Welfare/yesBtn');
  expect([TipManager.texts, User.get('FreeUnlockTimes')]).toEqual([['明天才能领取奖励'], null]);
  const g = await open('Welfare', { saved: saved({ PlayDays: 2 }) });
  await tapTwice(g, 'Welfare/yesBtn');
  await g.run(0.3);
  expect([Popup.names, User.get('FreeUnlockTimes'), User.get('IsReceive')]).toEqual([[], 1, 1]);
});

// Three videos are enough. With 2 the gift only makes it 3; with 3 the count stays, the day starts
// and the popup that lengthens it opens.
test.each([
  [2, 3, [], 0],
  [3, 3, ['ExtendTime'], 86_400],
])('the gift of the sidebar with %i videos', async (before, after, popups, maxTime) => {
  const g = await open('LimitWelfare', { saved: saved({ EnterSidebar: 1, allUnlockVideoTimes: before }) });
  await tapTwice(g, 'LimitWelfare/yesBtn');
  await g.run(0.6);
  // `EnterSidebar` moves from 1 to 2 with the first tap, and the second tap must not add another
  // video.
  expect([User.get('EnterSidebar'), User.get('allUnlockVideoTimes'), Popup.names]).toEqual([2, after, popups]);
  expect(User.get('maxTime') ?? 0).toBe(maxTime);
});

test('whoever comes back while all is open can lengthen it; the offer goes by itself', async () => {
  const now = Date.UTC(2026, 5, 1, 4);
  const start = {
    now,
    saved: saved({ infPowerStartTime: now - 3_600_000, maxTime: 86_400 }),
    remote: { UALboxtimer: 5 },
  };
  const g = await atList(start);
  await g.until(() => Popup.names.includes('LoginSecondDay'), 3, 'the offer');
  // One hour of the day has passed: 86,400 - 3,600 seconds leaves 82,800, which is 23.0 hours.
  expect(g.find('LoginSecondDay/time')?.text).toBe('还剩23.0小时过期');
  // Just over the 5 seconds set by `UALboxtimer`, after which the offer has closed itself.
  await g.run(5.2);
  expect(Popup.names).toEqual([]);
  Popup.show('LoginSecondDay');
  await g.run(0.6);
  await g.tap('24Btn');
  await g.run(0.4);
  // The button adds a second day to the first: 86,400 + 86,400.
  expect([Popup.names, User.get('maxTime'), User.get('isUseSecondDayAddTime')]).toEqual([[], 172_800, true]);
});

test('a theme whose video comes late is unlocked, and nobody is taken out of the level', async () => {
  const g = await atList();
  Themes.offered = 2;
  Popup.show('UnlockNewMode');
  await g.run(0.6);
  let end = (_: 0): void => {};
  Platform.instance.showRewardAds = (done) => {
    end = done;
  };
  await g.tap('UnlockNewMode/videoBtn');
  await g.run(3.5);
  await g.tap('UnlockNewMode/giveUpBtn');
  // `Themes.offered` is shared and changes while the video runs. The popup has to unlock theme 2,
  // which it was opened for, and not theme 5.
  Themes.offered = 5;
  end(0);
  await g.run(1);
  expect([User.get('unlock_mode_list'), Scene.getCurrentScene()]).toEqual([[2], 'StageSelect']);
});

test('a day that is paid for while the last one runs out is there all the same', async () => {
  const now = Date.UTC(2026, 5, 1, 4);
  // 86,395 of 86,400 seconds are used up, so five are left when the list opens.
  const g = await atList({ now, saved: saved({ infPowerStartTime: now - 86_395_000, maxTime: 86_400 }) });
  await g.until(() => Popup.names.includes('LoginSecondDay'), 3, 'the offer');
  await g.run(0.4);
  let end = (_: 0): void => {};
  Platform.instance.showRewardAds = (done) => {
    end = done;
  };
  await g.tap('24Btn');
  await g.run(6);
  expect([Popup.names, g.find('card5/lock')?.visible]).toEqual([[], true]);
  end(0);
  await g.run(0.3);
  // The old day ended during the video, so a new one starts with its full length; adding to the
  // old one would give 172,800.
  expect([User.get('maxTime'), g.find('card5/lock')?.visible]).toEqual([86_400, false]);
});

test('developers unlock everything, and forget everything', async () => {
  const g = await open('Cheats', { saved: saved({ key: 4 }) });
  await g.tap('Cheats/unlockBtn');
  await g.run(0.6);
  expect(TipManager.texts).toEqual(['成功解锁所有关卡！']);
  expect([g.find('card5/lock')?.visible, User.getTempData('cheats')]).toEqual([false, true]);
  await g.tap('Cheats/clearBtn');
  await g.run(0.1);
  // Clearing empties the storage itself, so the 4 keys from the start are gone as well.
  expect([g.host.stored.size, User.get('key')]).toEqual([0, null]);
});
