/** Every popup around the levels: it opens, gives or takes what it says exactly once, and closes. */
import { expect, test } from 'vitest';
import type { PopupName } from '../framework/constant/PopupConst.ts';
import { Platform, Popup, TipManager, User } from '../framework/services.ts';
import type { Played } from '../testing/play.ts';
import { atList, type Start } from '../testing/road.ts';

async function open(name: PopupName, start: Start = {}, data?: unknown): Promise<Played> {
  const g = await atList(start);
  Popup.show(name, data);
  await g.until(() => Popup.names.includes(name), 3, name);
  await g.run(0.5);
  return g;
}
/** Two taps in a row, the second wherever it falls. */
async function tapTwice(g: Played, path: string): Promise<void> {
  const place = g.reach(path);
  await g.tap(path);
  g.game.stage.touch.push({ id: 99, phase: 'start', ...place });
  g.game.stage.touch.push({ id: 99, phase: 'end', ...place });
  await g.run(0.05);
}
const saved = (values: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(values).map(([key, value]) => [`tideMoss_${key}`, JSON.stringify(value)]));

test.each<[PopupName, string]>([
  ['AgeTip', 'defineBtn'],
  ['CryHelp', 'giveUpBtn'],
  ['CryHelp', 'shareBtn'],
  ['Comment', 'giveUpBtn'],
  ['Cheats', 'close'],
  ['Welfare', 'noBtn'],
  ['LimitWelfare', 'noBtn'],
  ['Set', 'noBtn'],
])('%s closes by %s', async (name, button) => {
  const g = await open(name);
  await g.tap(`${name}/${button}`);
  await g.run(0.3);
  expect([Popup.names, g.complaints]).toEqual([[], []]);
});

test('a rating counts once it has a star; good ones go on to the store', async () => {
  const g = await open('Comment');
  let rated = 0;
  Platform.instance.gameComment = () => void rated++;
  await g.tap('Comment/define');
  await g.run(0.6);
  expect([Popup.names, User.get('is_comment')]).toEqual([['Comment'], null]);
  await g.tap('star5');
  await tapTwice(g, 'Comment/define');
  await g.run(0.3);
  expect([Popup.names, User.get('is_comment'), rated]).toEqual([[], 1, 1]);
});

test('the gift of the second day is there on the second day, once', async () => {
  const first = await open('Welfare');
  await first.tap('Welfare/yesBtn');
  expect([TipManager.texts, User.get('FreeUnlockTimes')]).toEqual([['明天才能领取奖励'], null]);
  const g = await open('Welfare', { saved: saved({ PlayDays: 2 }) });
  await tapTwice(g, 'Welfare/yesBtn');
  await g.run(0.3);
  expect([Popup.names, User.get('FreeUnlockTimes'), User.get('IsReceive')]).toEqual([[], 1, 1]);
});

test.each([
  [2, 3, [], 0],
  [3, 3, ['ExtendTime'], 86_400],
])('the gift of the sidebar with %i videos', async (before, after, popups, maxTime) => {
  const g = await open('LimitWelfare', { saved: saved({ EnterSidebar: 1, allUnlockVideoTimes: before }) });
  await tapTwice(g, 'LimitWelfare/yesBtn');
  await g.run(0.6);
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
  expect(g.find('LoginSecondDay/time')?.text).toBe('还剩23.0小时过期');
  await g.run(5.2);
  expect(Popup.names).toEqual([]);
  Popup.show('LoginSecondDay');
  await g.run(0.6);
  await g.tap('24Btn');
  await g.run(0.4);
  expect([Popup.names, User.get('maxTime'), User.get('isUseSecondDayAddTime')]).toEqual([[], 172_800, true]);
});

test('developers unlock everything, and forget everything', async () => {
  const g = await open('Cheats', { saved: saved({ key: 4 }) });
  await g.tap('Cheats/unlockBtn');
  await g.run(0.6);
  expect(TipManager.texts).toEqual(['成功解锁所有关卡！']);
  expect([g.find('card5/lock')?.visible, User.getTempData('cheats')]).toEqual([false, true]);
  await g.tap('Cheats/clearBtn');
  await g.run(0.1);
  expect([g.host.stored.size, User.get('key')]).toEqual([0, null]);
});
