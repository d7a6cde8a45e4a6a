/** The game screen around a running level. */
import { expect, test } from 'vitest';
import type { SceneLevel } from '../../../common/level/SceneLevel.ts';
import type { BeeThornDog } from '../../../common/machine/line/BeeThornDog.ts';
import { pause } from '../../../common/telling/Cue.ts';
import { Lost } from '../../../engine/host.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { Event, game, Platform, Popup, User } from '../../../framework/services.ts';
import { levelFolders, solutionOf } from '../../../testing/levels.ts';
import {
  atLevel,
  atList,
  clock,
  component,
  enter,
  isPlaying,
  popup,
  typeInto,
  winAndGoOn,
} from '../../../testing/road.ts';

/**
 * The two stages stand in this order in the list, so winning FIND leads on to SECOND, and SECOND
 * answers to place 2.
 */
const [FIND, SECOND] = [-21870, -21886];
/** A main theme of two real stages; the cells of `more` stand in the first one's row. */
const theme = (more: Record<string, unknown> = {}) => ({
  'config/theme0.json': {
    keys: ['id', 'stageID', 'title', 'desc', ...Object.keys(more)],
    values: [
      [1, FIND, 'a', 'a', ...Object.values(more)],
      [2, SECOND, 'b', 'b'],
    ],
  },
});
/** The first tip of a new player is a present: this one has had it. */
const KNOWN = { tideMoss_hasUseKey: '1' };
/**
 * Code 1 ends a video without its reward and code 0 pays for it, so the same tap on a tip can be
 * tried both ways.
 */
const refuseVideos = () => {
  Platform.instance.showRewardAds = (done) => done(1);
};

// KNOWN takes away the free first tip and no keys are saved, so a video is the only way to pay
// here.
test('a tip shows nothing to those who did not watch the video', async () => {
  const g = await atList({ json: theme({ newtips: 1, countDown: '180' }), saved: KNOWN });
  await enter(g);
  refuseVideos();
  await g.tap('tipBtn');
  await g.run(2.5);
  expect([popup(), g.find('green')?.visible]).toEqual([undefined, false]);
  // 180 seconds begin as 03:00. A different label after 2.5 seconds shows that the refused video
  // did not leave the clock held.
  expect(clock(g)).not.toBe('时间: 03:00');
  Platform.instance.showRewardAds = (done) => done(0);
  await g.tap('tipBtn');
  await g.run(0.3);
  expect([popup(), g.find('green')?.visible]).toEqual(['Tip', true]);
});

// Each place in the two lists is the state after one tip. For WEB, 2 keys stay 2 after the free
// tip, fall to 1 and then 0, and only the fourth tip costs a video. ANDROID charges nothing at
// all.
test.each([
  // edition, keys held, keys and videos spent after each of three tips
  ['WEB', 2, [2, 1, 0, 0], [0, 0, 0, 1]],
  ['TT', 2, [2, 1, 0, 0], [0, 0, 0, 1]],
  ['WX', 0, [0, 0, 0, 0], [0, 1, 2, 3]],
  ['ANDROID', 2, [2, 2, 2, 2], [0, 0, 0, 0]],
] as const)('tips on %s: the first is free, then %i keys pay before any video', async (edition, held, keys, videos) => {
  // Both kinds of tip have to cost the same, so each edition runs through its whole row twice,
  // each time from a fresh game.
  for (const newtips of [0, 1]) {
    const g = await atList({ json: theme({ newtips }), globals: { edition }, saved: { tideMoss_key: String(held) } });
    await enter(g);
    let asked = 0;
    // The raised counter is never zero, so every video is answered with 0, as watched. The
    // condition is there only to count in the same step.
    Platform.instance.showRewardAds = (done) => done(++asked ? 0 : 1);
    const spent: [number, number][] = [];
    for (const _ of keys) {
      // The signs are read before the tap, since they are a promise about the price; what was
      // really spent is compared with them afterwards.
      const signs = [g.find('tipVideo')?.visible, g.find('tipKey')?.visible];
      const before = [asked, User.get('key') ?? 0];
      await g.tap('tipBtn');
      await g.run(0.6);
      expect(popup()).toBe('Tip');
      spent.push([User.get('key') ?? 0, asked]);
      expect(signs, 'what the signs say').toEqual([
        asked > (before[0] ?? 0),
        (User.get('key') ?? 0) < (before[1] ?? 0),
      ]);
      await g.tap('Tip/noBtn');
      await g.run(0.6);
      // another level comes
      Event.emit(EventConst.UPDATE_IS_UNLOCK_TIP);
    }
    // Joins the two lists place by place: for WEB the last pair is [0, 1], no keys left and one
    // video asked.
    expect(spent).toEqual(keys.map((left, i) => [left, videos[i]]));
  }
});

test('nothing that was opened over a won level stays for the next one', async () => {
  const g = await atList({ json: theme() });
  await enter(g);
  game.channel.emit('game_success1');
  await g.tap('backBtn');
  await g.run(0.3);
  expect(Popup.names).toEqual(['Pause']);
  // Showing the win hides every popup before it opens its own. Without that the pause from above
  // would still lie over the next level.
  game.channel.emit('game_success2');
  await g.run(0.8);
  expect(Popup.names).toEqual(['Win']);
  await g.tap('nextBtn');
  await g.until(isPlaying(SECOND), 10, 'the next level');
  expect(Popup.names).toEqual([]);
});

// The deciding move sets `isWinning`, and the restart button does nothing while it is set.
// Otherwise the level would be closed and loaded anew before its win is shown.
test('a tap on restart does not take away a win that is on its way', async () => {
  const g = await atList({ json: theme() });
  await enter(g);
  (User.getTempData('levelContent')?.components[0] as SceneLevel | undefined)?.conclude('won');
  await g.run(0.5);
  await g.tap('restartBtn');
  await g.until(() => popup() === 'Win', 4, 'the win');
});

test('a win counts from the deciding move on: it costs nothing more, and whoever leaves keeps it', async () => {
  const g = await atList({ json: theme({ countDown: '60' }), saved: { tideMoss_key: '2' } });
  await enter(g);
  // The closing pause keeps the win off the screen for 4 seconds, so all the taps below fall
  // between the decision and the Win popup.
  (User.getTempData('levelContent')?.components[0] as SceneLevel | undefined)?.conclude('won', { closing: [pause(4)] });
  await g.run(0.1);
  // A tenth of a second after the decision the win is already saved: it is recorded when it is
  // decided, not when it is shown.
  expect(g.host.storage.get('tideMoss_alreadyPlay')).toContain('"0":[1]');
  for (const button of ['skipBtn', 'tipBtn', 'keyBtn']) await g.tap(button);
  await g.run(0.5);
  // No popup opened, both keys are still there and no event was reported, so all three buttons
  // were without effect.
  expect([Popup.names, User.get('key'), g.events('btn017')]).toEqual([[], 2, []]);
  await g.tap('backBtn');
  await g.run(0.6);
  expect(g.find('jumpBtn')?.visible).toBe(false);
  await g.tap('leaveBtn');
  await g.until(() => g.find('card1')?.visible === true, 5, 'the list');
  // The second card is open although the Win popup was never seen, because leaving early does not
  // undo the record.
  expect(g.find('card1/lock')?.visible).toBe(false);
});

test("the phone's way back asks as the house does, and leaves the page only from the list", async () => {
  const steps: unknown[] = [];
  const heard = new Set<() => void>();
  const history = {
    get state() {
      return steps.at(-1);
    },
    pushState: (state: unknown) => void steps.push(state),
  };
  const globals = {
    history,
    addEventListener: (_: string, hear: () => void) => void heard.add(hear),
    removeEventListener: (_: string, hear: () => void) => void heard.delete(hear),
  };
  // Going back takes the top step away first and tells the listeners afterwards, so they see the
  // state they have arrived at.
  const goBack = () => {
    steps.pop();
    for (const hear of heard) hear();
  };
  const g = await atList({ json: theme(), globals });
  expect(steps).toEqual([]);
  await enter(g);
  // The second round goes back while the pause is open. The screen ignores it then, so there is
  // still one Pause, and the step taken away has been put back each time.
  for (let i = 0; i < 2; i++) {
    goBack();
    await g.run(0.6);
    expect([Popup.names, steps.length]).toEqual([['Pause'], 1]);
  }
  await g.tap('leaveBtn');
  await g.run(1);
  // Leaving the level gave the way back up, so this time no new step is pushed and the stack ends
  // empty.
  goBack();
  expect(steps).toEqual([]);
});

test('a level that is passed after its loss was decided does not begin anew below the win', async () => {
  const g = await atList({ json: theme() });
  await enter(g);
  const level = User.getTempData('levelContent');
  (level?.components[0] as SceneLevel | undefined)?.conclude('lost');
  await g.tap('skipBtn');
  await g.run(4);
  // Comparing the node itself tells a level that stayed from one that was loaded again. The loss
  // arrives after the win was shown and must return without a restart.
  expect([Popup.names, User.getTempData('levelContent') === level]).toEqual([['Win'], true]);
});

/** Pictures searched, counted, guessed and filled, a photo, a judge, people to dress, guests, an anger, stories and a war of words: each has more to show than the mark. */
test.each([
  -21886, -21768, -24271, -22521, -22139, -21769, -22205, -22015, -22120, -22390, -22524, -22202, -24009, -24148,
])('nothing takes away a win of %i from the last move on', async (id) => {
  const folder = levelFolders.find((one) => one.id === id);
  const win = folder ? [...(await solutionOf(folder)).win] : [];
  // Waits at the end of a solution would let the win appear during play. Without them the play
  // stops at the deciding move, and the tap on restart falls before the popup.
  while (win.at(-1)?.do === 'wait') win.pop();
  const g = await atLevel(id, { json: theme({ stageID: id, countDown: '600' }) });
  await g.play(win, () => User.getTempData('levelContent'));
  await g.run(0.2);
  const left = clock(g);
  await g.tap('restartBtn');
  await g.run(1.2);
  // A running clock would have dropped in these 1.2 seconds, and a restarted one would begin from
  // 600 again.
  expect(clock(g)).toBe(left);
  await g.until(() => popup() === 'Win', 20, 'the win');
});

test('the last level of a category cannot be paid for again once it is won', async () => {
  // Only the first row gets the type, since `more` fills no cell of the second. FIND is therefore
  // the last level of its category, with nothing to follow it.
  const g = await atList({ json: theme({ type: '4' }), saved: { tideMoss_key: '2' } });
  await g.tap('layout/4');
  await g.run(0.5);
  await enter(g);
  await winAndGoOn(g);
  expect([Popup.names, g.find('jumpBtn')?.visible]).toEqual([['Pause'], false]);
  await g.tap('continueBtn');
  await g.run(0.8);
  await g.tap('skipBtn');
  await g.run(0.5);
  expect(Popup.names).toEqual([]);
  // A restart clears the mark of the won level, so from here on skipping is offered again.
  await g.tap('restartBtn');
  await g.until(isPlaying(FIND), 5, 'the level');
  await g.run(0.6);
  await g.tap('skipBtn');
  await g.run(0.5);
  expect(Popup.names).toEqual(['Skip']);
});

test('a level that was lost as its time ran out begins anew with all of it', async () => {
  const g = await atList({ json: theme({ countDown: '2' }) });
  await enter(g);
  await g.until(() => popup() === 'TimeEnd', 3, 'the end of the time');
  game.channel.emit('onRestartBtn');
  await g.until(isPlaying(FIND), 5, 'the level');
  // The clock takes its time from the level's row at every load, so it shows the full two seconds
  // and nothing of the run that ended.
  expect([Popup.names, clock(g)]).toEqual([[], '时间: 00:02']);
});

test.each(['list', 'pages'])(
  'a level whose picture %s gets lost says so, waits, and costs nothing before',
  async (what) => {
    let isOnline = false;
    // Fails only for the folder of FIND and only for the kind under test; everything else loads as
    // usual while the network is away.
    const ask = async (folder: string, kind: string) => {
      if (!isOnline && folder.startsWith('f21870') && kind === what) throw new Lost('no network');
    };
    const prepare = (file: string) => ask(file, 'list');
    const g = await atList({ json: theme({ countDown: '60' }), prepare, remote: { TiLi: 30 } });
    g.host.assets.pages = ({ folder }) => ask(folder, 'pages');
    const look = () => [component()?.isReady, g.find('taskStrip/title')?.text, clock(g), User.get('power')];
    // The clock is held until the level is ready, and stamina is paid only when it begins. So the
    // minute and all 30 points must be untouched, also after a retry.
    const waiting = [false, expect.stringContaining('再试'), '时间: 01:00', 30];
    await g.tap('card0');
    await g.run(8);
    expect(look()).toEqual(waiting);
    await g.tap('restartBtn');
    await g.run(3);
    expect(look()).toEqual(waiting);
    isOnline = true;
    // Nobody taps again here: the waiting level has to come by itself once the network is back.
    await g.until(isPlaying(FIND), 5, 'the level');
    await g.run(0.1);
    // Stamina falls from 30 to 25, a single payment in spite of the failed tries.
    expect(look()).toEqual([true, 'a', '时间: 01:00', 25]);
  },
);

test('a picture in place of a tip leads on to the answer, also when there is no such picture', async () => {
  const g = await atList({ json: theme({ tips: 'img', answer: 'all of it' }) });
  await enter(g);
  await g.tap('tipBtn');
  await g.run(0.6);
  expect([g.find('imgBg')?.visible, g.find('textBg')?.visible]).toEqual([true, false]);
  await g.tap('Tip/yesBtn');
  await g.run(1);
  expect(g.find('Tip/text')?.text).toBe('all of it');
  expect(g.errors).toEqual([]);
});

test('a level that keeps its own time holds it while a tip is read, and goes on after it', async () => {
  // This level is the one whose own `resultTime` is left as it is; in others a countdown is set so
  // high that it never runs out.
  const g = await atLevel(-22038);
  const left = () => component()?.resultTime ?? 0;
  const passes = async () => {
    const before = left();
    await g.run(2.5);
    return before - left();
  };
  const all = left();
  // The clock must be seen running first, or the zero measured under the tip would prove nothing.
  await g.until(() => left() < all, 10, 'the first second');
  await g.tap('tipBtn');
  await g.run(0.6);
  expect([popup(), await passes()]).toEqual(['Tip', 0]);
  await g.tap('Tip/noBtn');
  // The level counts down in steps, so of the 2.5 seconds only more than one is demanded.
  expect(await passes()).toBeGreaterThan(1);
});

test('nothing can be found any more while a level ends', async () => {
  const g = await atList({ json: theme() });
  await enter(g);
  const level = component() as SceneLevel & { found: Set<string> };
  const folder = levelFolders.find(({ id }) => id === FIND);
  const [first, second] = folder ? (await solutionOf(folder)).win.filter((move) => move.do === 'tap') : [];
  const find = (move = first) => g.play(move ? [move] : [], () => User.getTempData('levelContent'));
  await find();
  expect(level.found.size).toBe(1);
  level.conclude('lost', { before: 3 });
  await find(second);
  // The second tap is a correct one and would have made it 2, had the level not been decided
  // already.
  expect(level.found.size).toBe(1);
});

test('developers see which stage they play, and go to another one by its id or its place', async () => {
  const g = await atList({ json: theme() });
  // This has to be set before the level loads, because loading tells the strip its stage only when
  // the mark is there.
  User.setTempData('cheats', true);
  await enter(g);
  expect(g.find('levelID')?.text).toBe(`[${FIND}]`);
  const go = async (field: string, text: string, button: string) => {
    await typeInto(g, field, text);
    await g.tap(button);
  };
  await go('orderID', '2', 'orderBtn');
  await g.until(isPlaying(SECOND), 10, 'the second level');
  await go('developID', String(FIND), 'developBtn');
  await g.until(isPlaying(FIND), 10, 'the level of that id');
});

test('developers let as many bees loose as they tap', async () => {
  const g = await atList();
  User.setTempData('cheats', true);
  game.channel.emit('cheats');
  await typeInto(g, 'developEditBox', '30002');
  await g.until(isPlaying(-30002), 10, 'the bees');
  // Each tap sends the new total, first 1 and then 2. The level has to take the last number and
  // not add them up to 3.
  await g.tap('clickAmountNode', { times: 2 });
  expect((component() as BeeThornDog).beeAmount).toBe(2);
});

test('a level that is won meanwhile takes no keys, and a video that ends after it opens no tip', async () => {
  const g = await atList({ json: theme(), saved: KNOWN });
  await enter(g);
  let answer = (_: 0 | 1) => {};
  // Keeps the answer back, so that the video can end after the level has been won.
  Platform.instance.showRewardAds = (done) => {
    answer = done;
  };
  await g.tap('tipBtn');
  await g.run(3.6);
  User.set('key', 2);
  Event.emit(EventConst.KEY_EFFECT);
  await g.tap('skipBtn');
  await g.run(0.4);
  game.channel.emit('game_success1');
  await g.tap('Skip/defineBtn');
  await g.run(0.5);
  // The skip was confirmed after the win had begun, so the two keys stay and the popup is gone.
  expect([User.get('key'), Popup.names]).toEqual([2, []]);
  game.channel.emit('game_success2');
  answer(0);
  await g.run(0.8);
  expect(Popup.names).toEqual(['Win']);
});

test('a video that comes after its popup has gone still pays for the answer, and for the way past the level', async () => {
  const g = await atList({ json: theme() });
  await enter(g);
  await g.tap('tipBtn');
  await g.run(0.6);
  const asked: ((code: 0) => void)[] = [];
  Platform.instance.showRewardAds = (done) => void asked.push(done);
  // Asks for a video, closes the popup that asked, and only then lets the video end as watched.
  const comeLate = async (button: string, wayOut: string) => {
    await g.tap(button);
    await g.run(3.5);
    await g.tap(wayOut);
    await g.run(0.6);
    expect(Popup.names).toEqual([]);
    asked.at(-1)?.(0);
    await g.run(0.6);
  };
  await comeLate('Tip/yesBtn', 'Tip/noBtn');
  expect(Popup.names).toEqual([]);
  await g.tap('answerBtn');
  await g.run(0.6);
  // The answer opens with still one video asked: the late one has paid for it.
  expect([Popup.names, asked.length]).toEqual([['Tip'], 1]);
  await g.tap('Tip/noBtn');
  await g.run(0.3);
  await g.tap('backBtn');
  await g.run(0.6);
  await comeLate('Pause/jumpBtn', 'Pause/continueBtn');
  expect(Popup.names).toEqual(['Win']);
});

test('a host that never answers keeps neither the clock nor the way out', async () => {
  const g = await atList({ json: theme({ countDown: '180', countBtn: 1 }) });
  await g.tap('card1');
  await g.run(0.5);
  Platform.instance.showRewardAds = () => {};
  await g.tap('VideoUnlock/yesBtn');
  await g.run(3);
  await g.tap('VideoUnlock/noBtn');
  await g.run(0.3);
  expect(Popup.names).toEqual([]);
  await enter(g);
  await g.tap('addTimeBtn');
  const held = clock(g);
  await g.run(4);
  const level = User.getTempData('levelContent');
  // With no answer the video counts as being watched, which holds both the game's clock and the
  // level's own time.
  expect([clock(g), level?.standsStill]).toEqual([held, true]);
  // Another tap has to end the waiting; the checks below see both clocks go on without any answer
  // from the host.
  await g.tap('answerBtn');
  await g.run(1.5);
  expect(clock(g)).not.toBe(held);
  expect(level?.standsStill).toBe(false);
});

// Theme 99 does not exist here and theme 2 does. An unknown theme is passed over, and must not
// keep the known one behind it from being offered.
test.each([
  [[99], undefined],
  [[99, 2], 'UnlockNewMode'],
])('only themes that this build has are offered: %j', async (UnlockThemeList, offer) => {
  const g = await atList({ json: theme(), remote: { UnlockThemeList, UnlockThemeMainLv: [1, 0] } });
  await enter(g);
  game.channel.emit('game_success2');
  await g.run(1.5);
  expect(Popup.names).toEqual(offer ? ['Win', offer] : ['Win']);
});
