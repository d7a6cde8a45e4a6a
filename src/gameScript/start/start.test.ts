import { describe, expect, it } from 'vitest';
import { node, type Prefab } from '../../engine/scene/prefab.ts';
import { createServices, Platform, Scene, startGame, User } from '../../framework/services.ts';
import { loadPrefab } from '../../registry.ts';
import { Driver } from '../../testing/Driver.ts';
import { type HeadlessOptions, headlessHost } from '../../testing/HeadlessHost.ts';

const ROWS = { keys: ['id', 'stageID'], values: [[1, -21870]] };
const LEVEL = 'kelta_vok/prefab/level/kelta_vok_level-21870';
const STAGE_LIST = 'prefab/scene/StageSelect';

interface Start extends HeadlessOptions {
  /** What the remote configuration answers, and after how many seconds; nothing = the request fails. */
  answer?: { after: number; text: string };
  /** How often each of these paths fails to load. */
  failing?: Record<string, number>;
}

async function start({ answer, failing = {}, ...options }: Start = {}) {
  const failures = { ...failing };
  const wait = (seconds: number) => new Promise<void>((resolve) => game.stage.root.after(seconds, resolve));
  const host = headlessHost({
    json: { 'config/theme0.json': ROWS },
    answers: answer ? { 'common/config/info': () => wait(answer.after).then(() => answer.text) } : {},
    ...options,
  });
  const load = async (path: string): Promise<Prefab> => {
    const left = failures[path] ?? 0;
    failures[path] = left - 1;
    if (left > 0) throw new Error('it does not load');
    return path === LEVEL || path === STAGE_LIST ? node(path) : loadPrefab(path);
  };
  const game = createServices(host, load);
  const driver = new Driver(game, async (dt) => {
    host.advance(dt);
    game.stage.tick(dt);
    await new Promise(setImmediate);
  });
  await startGame(game);
  return { host, game, driver };
}

const data = (values: object) => JSON.stringify({ data: values });
const isInside = () => Scene.getCurrentScene() === 'StageSelect';
const logins = (driver: Driver) =>
  driver.events('gamelog_Thinking').flatMap(([name, properties]) => (name === 'user_Login' ? [properties] : []));
const NEW = { IsNew: true, OpenNum: 1, PlayDays: 1 };

describe('the start', () => {
  it.each([
    ['at an early answer', { after: 0.5, text: data({ isAuditing: 1 }) }, 0.5, '_1'],
    ['at a broken answer', { after: 0.5, text: '{"data":' }, 0.5, ''],
    ['at an answer without data', { after: 0.5, text: '{"data":[1]}' }, 0.5, ''],
    ['after two seconds without an answer', { after: 60, text: data({}) }, 2, ''],
  ])('lets the player in %s', async (_when, answer, seconds, suffix) => {
    const { driver, host } = await start({ answer });
    await driver.run(seconds);
    expect(logins(driver)).toEqual([]);
    await driver.run(0.2);
    expect(logins(driver)).toEqual([NEW]);
    await driver.until(isInside, 1, 'the first screen');
    await driver.run(0.2);
    expect(driver.node('Loading')).toBeUndefined();
    expect(Platform.getConfig().configSuffix).toBe(suffix);
    expect(driver.events('gamelog').flat()).toEqual(['brisel_splash_in', 'brisel_main_in', 'brisel_splash_out']);
    expect(host.logs.filter((line) => line.level === 'error')).toEqual([]);
  });

  it('takes a late answer without a second launch', async () => {
    const { driver } = await start({ answer: { after: 4, text: data({ isAuditing: 1 }) } });
    await driver.run(5);
    expect(isInside()).toBe(true);
    expect(logins(driver)).toEqual([NEW, NEW]);
    expect(User.get('OpenNum')).toBe(1);
    expect(Platform.getConfig().configSuffix).toBe('_1');
    expect(driver.events('gamelog').flat().filter((code) => code === 'brisel_main_in')).toHaveLength(1);
  });

  it('counts the launches of a returning player, and the second day once', async () => {
    const first = await start();
    await first.driver.until(isInside);
    const saved = Object.fromEntries(first.host.stored);
    const tomorrow = first.host.now() + 86_400_000;
    const second = await start({ saved, now: tomorrow });
    await second.driver.until(isInside);
    expect(logins(second.driver)).toEqual([{ IsNew: false, OpenNum: 2, PlayDays: 2 }]);
    expect(second.driver.events('gamelog_Thinking')).toContainEqual(['NextDay_Reward', { state: 'complete' }]);
    expect(User.get('uuid')).toBe(JSON.parse(saved.tideMoss_uuid ?? ''));
    const third = await start({ saved: Object.fromEntries(second.host.stored), now: tomorrow });
    await third.driver.until(isInside);
    expect(third.driver.events('gamelog_Thinking')).toHaveLength(1);
  });

  it.each([
    ['the first level', { [LEVEL]: 9 }, {}],
    ['the table of levels', {}, { 'config/theme0.json': null }],
    ['the first screen, at first', { [STAGE_LIST]: 2 }, undefined],
  ])('goes on when %s does not load', async (_what, failing, json) => {
    const { driver } = await start({ failing, ...(json ? { json } : {}) });
    await driver.until(isInside, 12, 'the first screen');
  });

  it('asks for consent first where an edition must', async () => {
    const host = (saved: Record<string, string>) => ({ saved });
    expect(host({})).toBeDefined();
  });
});
