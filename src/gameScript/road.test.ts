/** The road of a player: the list, a card, a level, its end, and on to the next. */
import { expect, test } from 'vitest';
import { EventConst } from '../framework/constant/EventConst.ts';
import { TempData } from '../framework/constant/UserConst.ts';
import { BMS, ConfigUtils, Event, game, Popup, Scene, User } from '../framework/services.ts';
import type { ThemeRow } from '../framework/utils/ConfigUtils.ts';
import { levelFolders, rowOf } from '../testing/levels.ts';
import { atList, clock, component, enter, isPlaying, popup, rows, stage, win } from '../testing/road.ts';

// Plays the real game from the level list onwards: it taps nodes by name, lets game time run and
// waits until a given stage is playing. Wins and cuts of the clock are sent straight over the
// game's channel, so no level has to be solved. The tests then read temporary data for where the
// player is and saved data for what was earned. Places in a theme count from 1, while the rows of
// its table count from 0.
test('a new player wins the first level, goes on to the second, and finds both open', async () => {
  const g = await atList();
  const [first, second] = await rows();
  expect(g.find('card0/lock')?.visible).toBe(false);
  expect(g.find('card1/lock')?.visible).toBe(true);
  await enter(g);
  expect(stage()).toBe(first?.stageID);
  expect(g.find('title')?.text).toBe(first?.desc);
  expect(g.find('number')?.text).toBe('第1关');
  await win(g);
  expect(User.get('alreadyPlay')?.[0]).toEqual([1]);
  expect(User.get('alreadyUnlock')?.[0]).toEqual([1, 2]);
  // Kept by stage ID beside the list of places above; the win has already opened the second level
  // here.
  expect(User.get('alreadyUnlockDevelopIDList')).toEqual({ 0: [first?.stageID, second?.stageID] });
  // its pictures are there before anybody asks
  expect(g.game.stage.assets?.held).toContain(`f${Math.abs(Number(second?.stageID))}`);
  // Two quick taps must lead one level on, not two.
  await g.tap('nextBtn', { times: 2 });
  await g.until(isPlaying(second?.stageID), 10, 'the second level');
  expect(g.find('number')?.text).toBe('第2关');
  await g.run(1);
  await g.tap('backBtn');
  await g.run(0.3);
  await g.tap('leaveBtn');
  // Coming back to the list also brings up the offer to open everything, so both are waited for.
  await g.until(() => Scene.getCurrentScene() === 'StageSelect' && popup() === 'LimitTimePlay', 5, 'the list');
  expect([0, 1, 2].map((i) => g.find(`card${i}/lock`)?.visible)).toEqual([false, false, true]);
  expect(g.errors).toEqual([]);
});

test('after the last level of a theme the next theme begins', async () => {
  const g = await atList();
  const all = await rows();
  const last = all.at(-1) as ThemeRow;
  // The level is set by hand to start at the end of the theme. Places count from 1, so the length
  // is the last place.
  User.setTempData(TempData.CURRENT_LEVEL, all.length);
  User.setTempData(TempData.CURRENT_LEVEL_ID, Number(last.stageID));
  Scene.loadScene('Game');
  await g.until(isPlaying(last.stageID), 10, 'the last level');
  game.channel.emit('game_success2');
  await g.run(1);
  // The saved place runs one past the end; the step into the next theme comes only with the
  // button.
  expect(User.get('levelList')?.[0]).toEqual(all.length + 1);
  await g.tap('nextBtn');
  await g.until(() => User.getTempData(TempData.CURRENT_MODE) === 1, 5, 'the next theme');
  const [first] = await ConfigUtils.levelsOf(1);
  await g.until(isPlaying(first?.stageID), 10, 'the first level of the next theme');
  expect([User.getTempData(TempData.CURRENT_MODE), User.getTempData(TempData.NEXT_MODE_ID)]).toEqual([1, 2]);
});

test('a card that is found by its name opens its own stage, and the next one follows it', async () => {
  const g = await atList();
  const all = await rows();
  const wanted = all[6] as ThemeRow;
  await g.tap('searchEditBox');
  await g.run(0.1);
  // Stands in for the keyboard of the host: the text is handed over as finished.
  g.host.typing.field?.onDone(wanted.title, true);
  await g.until(() => g.find('card0/title')?.text === wanted.title, 3, 'the card that was searched');
  await g.tap('card0');
  await g.until(() => popup() === 'VideoUnlock', 3, 'the offer to unlock');
  await g.run(0.4);
  await g.tap('yesBtn');
  await g.until(isPlaying(wanted.stageID), 10, 'the level that was searched');
  // The search result sits in `card0` but is row 6 of the theme, so the level must call itself
  // number 7 and not number 1.
  expect(g.find('number')?.text).toBe('第7关');
  game.channel.emit('game_success2');
  await g.run(1);
  expect(User.get('alreadyPlay')?.[0]).toEqual([7]);
  await g.tap('nextBtn');
  await g.until(isPlaying(all[7]?.stageID), 10, 'the level after it');
});

test('a category keeps its own order, and a swipe turns the page without opening a card', async () => {
  const g = await atList();
  // `type` is a list in one string, so it is split first; a plain search for 4 would also find 14.
  const sorting = (await rows()).filter(({ type }) => String(type).split(',').includes('4'));
  await g.tap('layout/4');
  await g.until(() => g.find('card0/title')?.text === sorting[0]?.title, 3, 'the category');
  await g.tap('layout/0');
  await g.until(() => g.find('pageText')?.text.startsWith('1/') === true, 3);
  // The swipe starts on a card, so its release must not count as a tap on it.
  await g.swipe('card1', [-200, 0]);
  expect(g.find('pageText')?.text.startsWith('2/')).toBe(true);
  expect(Scene.getCurrentScene()).toBe('StageSelect');
  expect(popup()).toBeUndefined();
});

test('the countdown stands while the player pauses, reads or pays, and ends the level once', async () => {
  // A single made-up level, so that the length of the countdown does not depend on the real table.
  const row = { id: 1, stageID: -21870, title: 'a', countDown: 180, countBtn: 1, newtips: 1 };
  const json = { 'config/theme0.json': { keys: Object.keys(row), values: [Object.values(row)] } };
  const g = await atList({ json });
  await enter(g);
  const left = () => clock(g);
  const holds = async (what: string) => {
    const before = left();
    await g.run(3);
    expect(left(), what).toBe(before);
  };
  const goesOn = async (what: string) => {
    const before = left();
    // More than one whole second, as the clock shows nothing smaller.
    await g.run(2.1);
    expect(left(), what).not.toBe(before);
  };
  await goesOn('after the start');
  // The second tap must not open a second pause.
  await g.tap('backBtn', { times: 2 });
  await g.run(0.3);
  expect(Popup.names).toEqual(['Pause']);
  await holds('while paused');
  await g.tap('continueBtn');
  await goesOn('after the pause');
  await g.tap('tipBtn');
  await g.run(0.3);
  expect(popup()).toBe('Tip');
  expect(g.find('Tip/text')?.text).toBe(component()?.func_getTips?.());
  await holds('while a tip is read');
  await g.tap('noBtn');
  await goesOn('after the tip');
  // Cuts the minutes out of the end of the text: `02:51` gives `02`, and the button adds one
  // minute to that.
  const before = Number(left()?.slice(-5, -3));
  await g.tap('addTimeBtn');
  await g.run(0.2);
  expect(Number(left()?.slice(-5, -3))).toBe(before + 1);
  game.channel.emit('reduceTime', 5);
  game.channel.emit('reduceTime10');
  // Far more than the clock has left. It must stop at zero, and the extra calls must not end the
  // level again.
  for (let i = 0; i < 30; i++) game.channel.emit('reduceTime10');
  expect(left()).toBe('时间: 00:00');
  await g.run(1.5);
  expect(Popup.names).toEqual(['TimeEnd']);
  await g.run(0.3);
  await g.tap('yesBtn');
  await g.run(1.2);
  // Going on from the end of the time gives about a minute, of which a little has already run.
  expect(left()).toMatch(/00:5\d/);
  expect(g.events('gamelog_Thinking').filter(([name]) => name === 'Level_Lose')).toHaveLength(1);
});

test('a won level is won once, and its clock is over', async () => {
  const g = await atList();
  await enter(g);
  for (let i = 0; i < 17; i++) game.channel.emit('reduceTime10');
  // The first signal of a win stops the clock but opens nothing yet. With little time left, the 12
  // seconds would otherwise bring up the end of the time.
  game.channel.emit('game_success1');
  await g.run(12);
  expect(Popup.names).toEqual([]);
  await g.tap('tipBtn');
  game.channel.emit('game_success2');
  game.channel.emit('game_success2');
  // A second win and a restart of the clock arrive after the level is over; neither may add a
  // popup to `Win`.
  Event.emit(EventConst.restoreTime);
  await g.run(12);
  expect(Popup.names).toEqual(['Win']);
});

test('two keys pass a level, one key does not', async () => {
  const g = await atList({ saved: { tideMoss_key: '2' } });
  await enter(g);
  await g.tap('skipBtn');
  await g.run(0.4);
  expect(popup()).toBe('Skip');
  await g.tap('defineBtn');
  await g.until(() => popup() === 'Win', 3, 'the win');
  // The skip took both keys; a missing value counts as none.
  expect(User.get('key') ?? 0).toBe(0);
  await g.run(0.4);
  await g.tap('videoBtn');
  await g.run(2);
  // The video in the win popup pays one key and moves on to the next level by itself.
  expect(User.get('key')).toBe(1);
  await g.until(() => component()?.isReady === true && User.getTempData(TempData.CURRENT_LEVEL) === 2, 10);
  await g.run(1);
  await g.tap('skipBtn');
  await g.run(0.5);
  expect(popup()).toBe('Win');
  expect(User.get('key')).toBe(1);
});

test('an answer needs its tip first; what was paid is forgotten with the level', async () => {
  const g = await atList();
  const all = await rows();
  let at = -1;
  for (const [i, { newtips, item, stageID }] of all.entries()) {
    // Looks for a level whose tip and answer are plain text and that has a folder to load from.
    const folder = levelFolders.find(({ id }) => id === Number(stageID));
    // Some answers are a picture.
    if (newtips || item || !folder || (await rowOf(folder))?.pictured) continue;
    at = i;
    break;
  }
  if (at < 0) return;
  const row = all[at] as ThemeRow;
  User.setTempData(TempData.CURRENT_LEVEL, at + 1);
  User.setTempData(TempData.CURRENT_LEVEL_ID, Number(row.stageID));
  Scene.loadScene('Game');
  await g.until(isPlaying(row.stageID), 10, 'the level');
  await g.run(0.6);
  await g.tap('answerBtn');
  await g.run(0.6);
  // Before the tip has been opened, the button for the answer does nothing.
  expect(popup()).toBeUndefined();
  await g.tap('tipBtn');
  await g.run(0.5);
  await g.tap('Tip/yesBtn');
  await g.run(1);
  expect(g.find('Tip/text')?.text).toBe((await ConfigUtils.hintsOf(row)).answer);
  await g.tap('Tip/noBtn');
  await g.run(0.6);
  Event.emit(EventConst.UPDATE_IS_UNLOCK_TIP);
  // The sign for the video is back, so the tip has to be paid for again.
  expect(g.find('tipVideo')?.visible).toBe(true);
});

test('three videos open every level for a day, and the locks come back', async () => {
  const g = await atList();
  await g.tap('allUnlockBtn');
  for (let i = 0; i < 3; i++) {
    await g.run(0.7);
    await g.tap('LimitTimePlay/yesBtn');
  }
  await g.run(0.5);
  expect([popup(), g.find('card3/lock')?.visible, g.find('allUnlockBtn')?.visible]).toEqual([undefined, false, false]);
  // The clock of the host is moved on in seconds: 86,000 is still inside the day of 86,400, and
  // 500 more is past it.
  g.host.advance(86_000);
  game.channel.emit('checkAllUnlock');
  await g.run(1);
  expect(g.find('card3/lock')?.visible).toBe(false);
  g.host.advance(500);
  game.channel.emit('checkAllUnlock');
  await g.run(0.1);
  expect(User.getTempData('isAllUnlock')).toBe(false);
  // The count starts again at 0, so the next day needs three new videos.
  expect(User.get('allUnlockVideoTimes') ?? 0).toBe(0);
});

// A level costs 5: a new player goes from 30 to 25, while 3 or 0 is too little and stays untouched
// behind the offer. With `TiLi` at 0 nothing is taken.
test.each<[string, Record<string, string>, number, string | undefined, number]>([
  ['a new player', {}, 30, undefined, 25],
  ['too little', { tideMoss_power: '3' }, 30, 'PowerShortage', 3],
  ['none left', { tideMoss_power: '0' }, 30, 'PowerShortage', 0],
  ['stamina off', { tideMoss_power: '3' }, 0, undefined, 3],
])('opening a level costs stamina: %s', async (_who, saved, TiLi, offer, left) => {
  const g = await atList({ saved, remote: { TiLi } });
  await enter(g);
  expect([popup(), User.get('power') ?? 0]).toEqual([offer, left]);
  if (!offer) return;
  await g.tap(`${offer}/videoBtn`);
  await g.run(1);
  // The top-up goes straight into the waiting level, so its 5 are already gone again.
  expect(User.get('power')).toBe(left + BMS.getKey('BuchongTiLi') - 5);
});

test('stamina is seen to go when the next level takes it', async () => {
  const g = await atList({ remote: { TiLi: 30 } });
  await enter(g);
  game.channel.emit('game_success2');
  await g.run(0.8);
  // A set keeps each text once and in the order it was first seen, so looking at every frame gives
  // the steps of the display.
  const seen = new Set([g.find('labelPower')?.text]);
  await g.tap('nextBtn');
  for (let i = 0; i < 60; i++) {
    await g.run(1 / 60);
    seen.add(g.find('labelPower')?.text);
  }
  expect([...seen]).toEqual(['25', '−5', '20']);
});

test('a horror level is announced, and can be passed over', async () => {
  const all = { keys: ['id', 'stageID', 'title', 'desc', 'tag', 'tips', 'answer'], values: [] as unknown[][] };
  const stages = [-21870, -21886, -22368];
  stages.forEach((id, i) => {
    // Only the middle level carries the tag 3, which `Win` looks for in the level that comes next.
    all.values.push([i + 1, id, `t${i}`, `d${i}`, i === 1 ? '3' : '', 'tip', 'answer']);
  });
  const g = await atList({ remote: { isTerror: 1 }, json: { 'config/theme0.json': all } });
  await enter(g);
  game.channel.emit('game_success2');
  await g.run(0.8);
  await g.tap('nextBtn');
  await g.run(0.8);
  expect(popup()).toBe('TerrorTip');
  await g.tap('TerrorTip/noBtn');
  await g.until(isPlaying(-22368), 10, 'the level after the warned one');
  // The level that was passed over does not count as played.
  expect(User.get('alreadyPlay')?.[0]).toEqual([1]);
});

test('a level that does not load leaves the player a way back', async () => {
  // A stage without a level behind it: the screen opens, but nothing loads into it.
  const table = { keys: ['id', 'stageID', 'title'], values: [[1, -1, 'gone']] };
  const g = await atList({ json: { 'config/theme0.json': table } });
  await g.tap('card0');
  await g.run(1.5);
  await g.tap('backBtn');
  await g.run(0.4);
  await g.tap('leaveBtn');
  await g.until(() => Scene.getCurrentScene() === 'StageSelect', 5, 'the list');
});

test('the last of two loads wins, and a replay costs nothing', async () => {
  const g = await atList({ remote: { TiLi: 30 } });
  await enter(g);
  const [, second, third] = await rows();
  // Both are asked for before either can finish loading.
  game.channel.emit('jumpDevLevel', Number(second?.stageID));
  game.channel.emit('jumpDevLevel', Number(third?.stageID));
  await g.until(isPlaying(third?.stageID), 10, 'the last one asked for');
  await g.run(0.5);
  // The earlier load must not add its level beside the later one.
  expect(g.node('level')?.children).toHaveLength(1);
  const before = User.get('power');
  await g.tap('restartBtn');
  await g.until(isPlaying(third?.stageID), 5);
  expect(User.get('power')).toBe(before);
});
