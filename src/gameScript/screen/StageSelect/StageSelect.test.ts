/** The stage list, and what opens stages. */
import { expect, test } from 'vitest';
import { LanguageManager, Platform, Popup, Scene, startGame, TipManager, User } from '../../../framework/services.ts';
import { openGame, type Played } from '../../../testing/play.ts';
import { atList, enter, isPlaying, popup, stage, typeInto, winAndGoOn } from '../../../testing/road.ts';
import { TO_READ } from '../../popup/PrivacyPolicy/PrivacyPolicy.ts';

/**
 * Plays the stage list from the outside: each test starts the game on a simulated host, with saved
 * values, configuration or a clock of its own where it needs them. It then taps, types and lets
 * game time run, and checks the visible nodes, the popups and the user's data. The helper theme
 * makes up lists of levels, where a level without an id gets -1, -2 and so on by position. Levels
 * that a test really plays take their ids from REAL.
 */
const START = Date.UTC(2026, 5, 1, 4);
/** A main theme of known levels: real stages, repeated under ids that only the list needs. */
const theme = (...levels: { id?: number; tag?: string; type?: string }[]) => ({
  'config/theme0.json': {
    keys: ['id', 'stageID', 'title', 'tag', 'type'],
    values: levels.map(({ id, tag = '', type = '' }, i) => [i + 1, id ?? -i - 1, `第${i + 1}个`, tag, type]),
  },
});
const REAL = [-21870, -21886, -22368] as const;
/**
 * Gives undefined when the card is missing, so a wait can poll it before the list is up.
 */
const title = (g: Played, card = 0) => g.find(`card${card}/title`)?.text;

// The columns are a name, the saved values, and the expected played levels, unlocked levels and
// unlocked stages of theme 0. Without the compatibility mark, level 4 in levelList stands for
// levels 1 to 3 played and 1 to 4 unlocked. With the mark the saved unlocks are kept, and level 1
// is added if it is missing. Stages are ids, so levels 1 and 4 become -1 and -4.
test.each<[string, Record<string, string>, number[], number[], number[]]>([
  ['a new player', {}, [], [1], [-1]],
  ['a save of the first editions', { firstDayDate: '3', levelList: '{"0":4}' }, [1, 2, 3], [1, 2, 3, 4], [-1]],
  [
    'a save of today',
    { firstDayDate: '3', isCompatible_233_tt_tt: '1', levelList: '{"0":4}', alreadyUnlock: '{"0":[1,4]}' },
    [],
    [1, 4],
    [-1, -4],
  ],
  [
    'a save without the first level',
    { firstDayDate: '3', isCompatible_233_tt_tt: '1', levelList: '{"0":4}', alreadyUnlock: '{"0":[4]}' },
    [],
    [4, 1],
    [-1, -4],
  ],
])('takes over what was saved: %s', async (_who, values, played, unlocked, stages) => {
  // Storage keys carry a prefix that User.get leaves out.
  const saved = Object.fromEntries(Object.entries(values).map(([key, value]) => [`tideMoss_${key}`, value]));
  await atList({ saved, json: theme({}, {}, {}, {}, {}) });
  expect(User.get('alreadyPlay')?.[0]).toEqual(played);
  expect(User.get('alreadyUnlock')?.[0]).toEqual(unlocked);
  expect(User.get('alreadyUnlockDevelopIDList')).toEqual({ 0: stages });
});

test.each(['config/theme.json', 'config/theme0.json'])(
  'a list that was lost on the way is asked for again: %s',
  async (lost) => {
    let failures = 2;
    // The counter falls only for the chosen file, so its first two requests fail and the third
    // goes through.
    const prepare = async (file: string) => {
      if (file === lost && failures-- > 0) throw new Error('connection reset');
    };
    const g = openGame({ prepare });
    await startGame(g.game);
    await g.until(() => Scene.getCurrentScene() === 'StageSelect', 10, 'the stage list');
    await g.run(0.5);
    // Tapping a category while the list is still missing must do no harm: the card stays hidden
    // now and appears once the file has arrived.
    await g.tap('layout/0');
    await g.run(1);
    expect(g.find('card0')?.visible).toBe(false);
    await g.until(() => g.find('card0')?.visible === true, 10, 'the cards');
    expect([0, 1].map((i) => g.find(`card${i}/lock`)?.visible)).toEqual([false, true]);
  },
);

test('a second finger opens no locked level, and no popup lies over the next screen', async () => {
  const g = await atList({ json: theme({ id: REAL[0] }, { id: REAL[1] }) });
  const finger = (id: number, phase: 'start' | 'end', card: string) =>
    g.game.stage.touch.push({ id, phase, ...g.placeOf(card) });
  // Finger 90 goes down on the locked card, finger 91 taps the open one, and only then does 90 let
  // go, followed by a full tap from 92. Only the level of card0 may open.
  finger(90, 'start', 'card1');
  finger(91, 'start', 'card0');
  finger(91, 'end', 'card0');
  finger(90, 'end', 'card1');
  finger(92, 'start', 'card1');
  finger(92, 'end', 'card1');
  await g.run(0.02);
  // The popup is asked for shortly after the tap on the open level, and must be gone when that
  // level plays.
  Popup.show('Set');
  await g.until(isPlaying(REAL[0]), 10, 'the open level');
  expect(Popup.names).toEqual([]);
  await g.run(0.5);
  await g.tap('tipBtn');
});

test('a search shows its finds until the category is tapped again; what it does not find changes nothing', async () => {
  const g = await atList({ json: theme(...Array.from({ length: 15 }, () => ({}))) });
  await typeInto(g, 'searchEditBox', '第1');
  // Of 15 levels, seven names contain the text: 1 and 10 to 15. The second find is therefore level
  // 10, and at six cards to a page they fill two pages, against three for the whole category.
  expect([title(g, 1), g.find('pageText')?.text]).toEqual(['第10个', '1/2']);
  await typeInto(g, 'searchEditBox', '没有');
  expect(title(g, 1)).toBe('第10个');
  await g.tap('layout/0');
  await g.run(0.2);
  expect([title(g, 1), g.find('pageText')?.text]).toEqual(['第2个', '1/3']);
  // A page number beyond the end leads to the last page, and the page text is visible again once
  // the field has been emptied.
  await typeInto(g, 'jumpEditBox', '99');
  expect([g.find('pageText')?.text, g.find('pageText')?.visible]).toEqual(['3/3', true]);
});

test('whoever comes back finds the level that was played, and the menu music only there', async () => {
  // Only level 13 is a real stage, because it is the only one that gets played.
  const g = await atList({ json: theme(...Array.from({ length: 13 }, (_, i) => (i === 12 ? { id: REAL[0] } : {}))) });
  await g.run(2);
  const music = g.host.sound.playing();
  expect(music).toHaveLength(1);
  await typeInto(g, 'searchEditBox', '第13');
  await g.tap('card0');
  await g.run(0.5);
  await g.tap('VideoUnlock/yesBtn');
  await g.until(isPlaying(REAL[0]), 10, 'the level');
  expect(g.host.sound.playing()).not.toContain(music[0]);
  Scene.loadScene('StageSelect');
  // With six cards to a page, level 13 is the first card of the third page.
  await g.until(() => title(g) === '第13个', 5, 'the card page of the level');
});

test('a device that keeps nothing says so once, and the game goes on', async () => {
  const g = openGame({ json: theme({}, {}) });
  // Every write fails from before the start, so the first warning comes from the start itself.
  g.host.storage.set = () => {
    throw new Error('full');
  };
  await startGame(g.game);
  await g.until(() => title(g) === '第1个', 5, 'the list');
  expect(TipManager.texts).toEqual([expect.stringContaining('存不下')]);
  User.set('key', 1);
  // Three seconds let the first message pass, so an empty list afterwards proves that the second
  // failed write added none. The value can still be read in the running game.
  await g.run(3);
  User.set('key', 2);
  expect([TipManager.texts, User.get('key')]).toEqual([[], 2]);
});

test('a new run opens the list where the last one has ended', async () => {
  const won = Array.from({ length: 8 }, (_, i) => i + 1);
  const saved = { levelList: { 0: 9 }, alreadyPlay: { 0: won }, alreadyUnlock: { 0: [...won, 9] } };
  const texts = Object.entries({ ...saved, firstDayDate: 3, isCompatible_233_tt_tt: 1 });
  const g = await atList({
    json: theme(...Array.from({ length: 20 }, () => ({}))),
    saved: Object.fromEntries(texts.map(([key, value]) => [`tideMoss_${key}`, JSON.stringify(value)])),
  });
  // Level 9 lies on the second page, which begins with level 7; 20 levels make four pages.
  expect([title(g), g.find('pageText')?.text]).toEqual(['第7个', '2/4']);
});

test('a period that is almost over ends while the list is open', async () => {
  // The period of 86400 seconds began 86370 seconds ago, so 30 seconds are left and a run of 31
  // passes the end.
  const saved = { tideMoss_infPowerStartTime: String(START - 86_370_000), tideMoss_maxTime: '86400' };
  const g = await atList({ now: START, saved: { ...saved, tideMoss_allUnlockVideoTimes: '3' } });
  const shown = () => [g.find('allUnlockBtn')?.visible, g.find('card1/lock')?.visible];
  expect(shown()).toEqual([false, false]);
  await g.run(31);
  expect(shown()).toEqual([true, true]);
  // The count of videos watched starts again from zero when the period is over.
  expect(User.get('allUnlockVideoTimes')).toBe(0);
});

test('a paid day outlives a start with a wrong clock, and ends on time while nobody sees the game', async () => {
  const saved = { tideMoss_infPowerStartTime: String(START), tideMoss_maxTime: '86400' };
  // The clock stands far before the saved start of the period, and the day must still hold. The
  // second game then begins with whatever this one left in storage.
  const wrong = await atList({ now: 0, saved });
  expect(wrong.find('card1/lock')?.visible).toBe(false);
  const g = await atList({ now: START + 3_600_000, saved: Object.fromEntries(wrong.host.stored) });
  expect(g.find('card1/lock')?.visible).toBe(false);
  // One hour of the day is gone, so 82800 seconds are left: after 82700 the level is still open,
  // and 200 more go past the end. The host's clock moves on without the game running, and the
  // short run afterwards lets the game notice.
  g.host.advance(82_700);
  await g.run(1.1);
  expect(g.find('card1/lock')?.visible).toBe(false);
  g.host.advance(200);
  await g.run(1.1);
  expect(g.find('card1/lock')?.visible).toBe(true);
});

test('a free unlock opens the level without a video, and is spent', async () => {
  const saved = { tideMoss_FreeUnlockTimes: '2' };
  const g = await atList({ saved, json: theme({ id: REAL[0] }, { id: REAL[1] }) });
  await g.tap('card1');
  await g.run(0.5);
  // The saved 2 reads as 1/1 in the popup and is 0 after the unlock.
  expect(g.find('tipText')?.text).toBe('免费解锁次数（1/1）');
  await g.tap('VideoUnlock/yesBtn');
  await g.until(isPlaying(REAL[1]), 10, 'the level');
  expect(User.get('FreeUnlockTimes')).toBe(0);
  expect(User.get('levelList')?.[0]).toEqual(2);
  expect(g.events('gamelog_Thinking').map(([name]) => name)).toContain('reward_btn_click');
});

test('passing over the last level of a category leads back to the list, where warnings work as before', async () => {
  const [first, second] = REAL;
  // The category tapped below holds only the first two levels, and the second one is tagged so
  // that it brings up the horror warning. The third has no type, so it must not be taken as the
  // next level.
  const json = theme({ id: first, type: '4' }, { id: second, type: '4', tag: '3' }, { id: REAL[2] });
  const g = await atList({ remote: { isTerror: 1 }, json });
  await g.tap('layout/4');
  await g.run(0.5);
  await enter(g);
  await winAndGoOn(g);
  await g.tap('TerrorTip/noBtn');
  // Waiting for level 2 on the second card shows that the list is back with its cards; its warning
  // must then open the level when accepted.
  await g.until(() => Scene.getCurrentScene() === 'StageSelect' && title(g, 1) === '第2个', 5, 'the list');
  await g.run(0.5);
  await g.tap('card1');
  await g.run(0.5);
  await g.tap('TerrorTip/yesBtn');
  await g.until(isPlaying(second), 10, 'the level that was warned of');
});

test('where some levels cost coins, passing over a horror level leads to the next one that does not', async () => {
  const json = theme({ id: REAL[0], tag: '3' }, { id: REAL[1] }, { id: REAL[2] });
  const g = await atList({ remote: { isTerror: 1, LimitedLevel: [REAL[1]] }, json });
  Platform.getConfig().flag = 'lingguang_tt';
  await g.tap('card0');
  await g.run(0.5);
  await g.tap('TerrorTip/noBtn');
  await g.until(isPlaying(REAL[2]), 10, 'the level after the one that costs coins');
  // The level that costs coins is passed over without being unlocked, so its id is absent here.
  expect(User.get('alreadyUnlockDevelopIDList')).toEqual({ 0: [REAL[0], REAL[2]] });
});

test('three videos at the gate make stamina endless, and giving up leads to the smaller offer', async () => {
  const options = { saved: { tideMoss_power: '3' }, remote: { TiLi: 30, WuxianTiLi: 1 } };
  const g = await atList(options);
  await enter(g);
  expect(popup()).toBe('InfinitePower');
  await g.tap('InfinitePower/giveUpBtn');
  await g.run(0.8);
  expect(popup()).toBe('PowerShortage');
  await g.tap('PowerShortage/giveUpBtn');
  // Waiting for the scene change to finish matters, as the next one is started right after it.
  await g.until(() => Scene.getCurrentScene() === 'LevelSelect' && !Scene.isBusy, 5, "the theme's levels");
  Scene.loadScene('Game');
  await g.until(isPlaying(stage()), 10, 'the level');
  await g.run(0.6);
  for (let i = 0; i < 3; i++) {
    await g.tap('InfinitePower/videoBtn');
    await g.run(0.7);
  }
  await g.run(1);
  // No popup is left and the endless sign is shown, while the saved stamina stays at 3 instead of
  // being filled up.
  expect([popup(), g.find('infinite')?.visible, User.get('power')]).toEqual([undefined, true, 3]);
});

test('traditional characters find a name, a stage needs no minus sign, and the terms can be read again', async () => {
  const g = await atList({ language: 'zh-TW', json: theme({}, { id: REAL[1] }) });
  // The search compares converted text, so the language has to be ready before anything is typed.
  await LanguageManager.instance.ready;
  await typeInto(g, 'searchEditBox', '第2個');
  expect([title(g), g.find('card1')?.visible]).toEqual(['第2个', false]);
  Popup.show('PrivacyPolicy', TO_READ);
  await g.run(0.5);
  await g.tap('PrivacyPolicy/yesBtn');
  await g.run(0.3);
  // Opened only for reading, the terms close without leaving a mark of consent in storage.
  expect([Popup.names, g.host.stored.has('oxbowFern_privacypolicy')]).toEqual([[], false]);
  // The id is negative, so negating it gives the plain number a person would type.
  await typeInto(g, 'developEditBox', String(-REAL[1]));
  await g.until(isPlaying(REAL[1]), 10, 'the stage of that number');
});

test('new levels stand on their own page, and an empty page is the first of one', async () => {
  const g = await atList({ json: theme({ type: '1' }, {}) });
  await g.tap('layout/1');
  await g.run(0.3);
  expect([title(g), g.find('pageText')?.text]).toEqual(['第1个', '1/1']);
  await g.tap('layout/3');
  await g.run(0.3);
  // A category without levels shows no card but still counts as one page, not as 1/0.
  expect([g.find('card0')?.visible, g.find('pageText')?.text]).toEqual([false, '1/1']);
});
