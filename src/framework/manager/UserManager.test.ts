/*
 * Runs UserManager over a small storage in memory that can be told to refuse reads or writes. One
 * call of device() stands for one device; its start() makes a manager with a memory of its own
 * over the same stored texts, and so plays a restart or a second tab. Values set through one
 * manager are often read through a new one, which shows what really reached storage. The clock is
 * a number in state, moved by hand.
 */
import { describe, expect, it } from 'vitest';
import { UserData } from '../constant/UserConst.ts';
import { UserManager } from './UserManager.ts';

const DAY = 86_400_000;
/**
 * Month 2 is March. Local noon leaves room on both sides: an hour more stays on the same day, and
 * 31 days more land on 3 April.
 */
const NOON = new Date(2026, 2, 3, 12).getTime();

/** One device: several tabs and several starts share what it keeps. */
function device(saved: Record<string, string> = {}) {
  const stored = new Map(Object.entries(saved));
  const logs: string[] = [];
  const state = { now: NOON, full: false, closed: false };
  const refuse = (when: boolean) => {
    if (when) throw new Error('refused');
  };
  const host = {
    now: () => state.now,
    log: (_level: string, text: string) => void logs.push(text),
    storage: {
      get(key: string) {
        refuse(state.closed);
        return stored.get(key) ?? null;
      },
      set(key: string, value: string) {
        refuse(state.closed || state.full);
        stored.set(key, value);
      },
      remove: (key: string) => void stored.delete(key),
      keys: () => [...stored.keys()],
    },
  };
  return { stored, logs, state, start: () => new UserManager(host) };
}

describe('saved data', () => {
  it('keeps its stored forms', () => {
    const { stored, start } = device();
    const User = start();
    User.set('LimitedCoid', 3);
    User.set(UserData.KEY, 0);
    User.set('levelList', { 0: 7 });
    // Reading a missing key puts it in use with null, so the next save writes 'null' for it.
    expect(User.get(UserData.hasUseKey)).toBeNull();
    User.set(UserData.allUnlockStartTime, 5);
    expect(Object.fromEntries(stored)).toMatchObject({
      tideMoss_LimitedCoid: '3',
      tideMoss_key: '0',
      tideMoss_levelList: '{"0":7}',
      tideMoss_hasUseKey: 'null',
      tideMoss_infPowerStartTime: '5',
    });
    expect([User.get('key'), start().get('key')]).toEqual([0, null]);
    expect(start().get(UserData.INF_POWER_START_TIME)).toBe(5);
  });

  it('starts with a time that no calendar knows', () => {
    // A Date reaches no further than 8.64e15 milliseconds, so this number is dropped and the
    // present time takes its place.
    const { logs, start } = device({ tideMoss_offlineTime: '99999999999999999' });
    expect(start().get(UserData.offlineTime)).toBe(NOON);
    expect(logs).toHaveLength(1);
  });

  it.each([
    ['half-written', '{"0":[1,2', null],
    ['of another form', '"all of them"', null],
    ['broken in one entry', '{"0":[1,"x",3],"1":7}', { 0: [1, 3] }],
  ])('loses nothing else by a value that is %s', (_what, text, expected) => {
    const { logs, start } = device({ tideMoss_alreadyPlay: text, tideMoss_key: '4' });
    const User = start();
    expect(User.get('alreadyPlay')).toEqual(expected);
    expect(User.get('key')).toBe(4);
    expect(logs.length).toBe(expected ? 0 : 1);
    User.set('alreadyPlay', { 0: [5] });
    expect(start().get('alreadyPlay')).toEqual({ 0: [5] });
  });

  it('goes on from memory where nothing can be kept, and saves all of it once there is room', () => {
    const { stored, logs, state, start } = device();
    state.closed = true;
    const User = start();
    User.set('key', 3);
    expect(User.get('key')).toBe(3);
    state.closed = false;
    state.full = true;
    User.set('power', 9);
    User.set('power', 8);
    expect([User.get('key'), User.get('power'), stored.size]).toEqual([3, 8, 0]);
    expect(logs.length).toBeLessThanOrEqual(2);
    state.full = false;
    // A failed write leaves the seen text as it was, so key and power still count as changed and
    // go out with this unrelated set.
    User.set('LimitedCoid', 1);
    expect([start().get('key'), start().get('power')]).toEqual([3, 8]);
  });

  it('keeps what two tabs have won', () => {
    const { start } = device({ tideMoss_alreadyPlay: '{"0":[1]}', tideMoss_levelList: '{"0":2}' });
    const [one, two] = [start(), start()];
    for (const tab of [one, two]) {
      tab.get('alreadyPlay');
      tab.get('levelList');
      tab.get('key');
    }
    const played = one.get('alreadyPlay') ?? {};
    played[0]?.push(2);
    one.set('alreadyPlay', played);
    one.set('levelList', { 0: 9 });
    one.set('key', 6);
    // Tab two still holds null for key while storage says 6; its save takes over the 6 instead of
    // writing null.
    two.set('power', 1);
    expect(start().get('key')).toBe(6);
    expect(two.get('key')).toBe(6);
    // Storage went from [1] to [1,2] since tab two read it, so the union of [1,3] and [1,2] is
    // kept. For the level below, the greater of 3 and 9 stays.
    two.set('alreadyPlay', { 0: [1, 3] });
    two.set('levelList', { 0: 3 });
    expect(start().get('alreadyPlay')).toEqual({ 0: [1, 3, 2] });
    expect(start().get('levelList')).toEqual({ 0: 9 });
  });

  it.each([
    ['the same day', 3_600_000, 1],
    ['the next day', DAY, 2],
    ['the same date a month later', 31 * DAY, 2],
    ['a clock set back', -5 * DAY, 1],
  ])('counts days: %s', (_what, passed, days) => {
    const { state, start } = device();
    start().set('cryHelpTimes', 2);
    state.now += passed;
    const User = start();
    expect(User.get('PlayDays')).toBe(days);
    expect(User.get('cryHelpTimes')).toBe(passed === 3_600_000 ? 2 : 0);
    // One day later the count rises by one even after the clock was set back, because that start
    // moved offlineTime to the earlier date.
    state.now += DAY;
    expect(start().get('PlayDays')).toBe(days + 1);
  });
});
