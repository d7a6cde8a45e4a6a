/*
 * Starts the game on a headless host and moves it on by simulated seconds until the first screen
 * opens, with good, late, broken or absent answers and files. The start helper builds the host,
 * replaces its pictures and tables, creates the services over a loader that can fail or be slow,
 * and only then launches. The tests then run time, tap and emit through the driver, and check
 * events, logs, storage and the module-wide Scene, User and Platform. A returning player is made
 * by passing one run's storage to the next.
 */
import { describe, expect, it } from 'vitest';
import { node, type Prefab } from '../../engine/scene/prefab.ts';
import { createServices, Platform, Scene, startGame, User } from '../../framework/services.ts';
import { loadPrefab } from '../../registry.ts';
import type { Driver } from '../../testing/Driver.ts';
import { type HeadlessOptions, headlessHost } from '../../testing/HeadlessHost.ts';
import { openGame, Played } from '../../testing/play.ts';

const TABLES = ['config/theme.json', 'config/theme0.json', 'config/theme0_1.json'];
/**
 * Column names stand apart from the rows, so this is one level with id 1 and stageID -21870. LEVEL
 * ends in the same number, and the two have to change together.
 */
const ROWS = { keys: ['id', 'stageID'], values: [[1, -21870]] };
const LEVEL = 'kelta_vok/prefab/level/kelta_vok_level-21870';
const STAGE_LIST = 'prefab/scene/StageSelect';

interface Start extends HeadlessOptions {
  /** What the remote configuration answers, and after how many seconds; nothing = the request fails. */
  answer?: { after: number; text: string };
  /** How often each of these paths fails to load. */
  failing?: Record<string, number>;
  /** Seconds that the first screen takes to load. */
  screenTakes?: number;
  /** Tables that exist; all have one level. */
  tables?: string[];
  /** Objects by which the game recognises its host. */
  globals?: Record<string, unknown>;
}

async function start({ answer, failing = {}, screenTakes = 0, tables = TABLES, globals = {}, ...options }: Start = {}) {
  const failures = { ...failing };
  // Waits in game time, which passes while a test runs the driver. It reads game only when called,
  // so it may stand above the line that creates it.
  const wait = (seconds: number) => new Promise<void>((resolve) => game.stage.root.after(seconds, resolve));
  const host = headlessHost({
    answers: answer ? { 'common/config/info': () => wait(answer.after).then(() => answer.text) } : {},
    ...options,
  });
  Object.assign(host.system.globals, globals);
  // Nothing here waits for a real disk.
  host.assets.pictures = async (folder) => ({ folder, pages: [], pictures: {}, figures: {} });
  host.assets.json = async (file) => {
    if (!tables.includes(file)) throw new Error('no such file');
    return ROWS;
  };
  const load = async (path: string): Promise<Prefab> => {
    // The count goes down at each call and on below zero. With 2, the first two calls throw and
    // the third finds 0, passes and leaves -1; a path that is not listed starts at 0 and leaves -1
    // after its first load.
    const left = failures[path] ?? 0;
    failures[path] = left - 1;
    if (left > 0) throw new Error('it does not load');
    if (path === STAGE_LIST && screenTakes) await wait(screenTakes);
    return path === LEVEL || path === STAGE_LIST ? node(path) : host.load(loadPrefab(path));
  };
  const game = createServices(host, load);
  const driver = new Played(game, host);
  await startGame(game);
  // Loads that got through, once the planned failures are used up: -1 left means one. Subtracting
  // from 0 avoids the -0 that a minus sign would make of 0, which toEqual tells from 0.
  return { host, driver, loads: (path: string) => 0 - (failures[path] ?? 0) };
}

const data = (values: object) => JSON.stringify({ data: values });
const isInside = () => Scene.getCurrentScene() === 'StageSelect';
const logins = (driver: Driver) =>
  driver.events('gamelog_Thinking').flatMap(([name, properties]) => (name === 'user_Login' ? [properties] : []));
const NEW = { IsNew: true, OpenNum: 1, PlayDays: 1 };

describe('the start', () => {
  // Each case names the second up to which no login may be reported; the login has to follow
  // within 0.2 seconds. A broken answer ends the waiting at 0.5 just as a good one does, and only
  // silence takes the full two seconds.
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

  it('chooses between two tables where the edition has a pair', async () => {
    const globals = { runtime: 'android', native: { call: () => '' } };
    const { driver } = await start({ globals, answer: { after: 0.5, text: data({}) } });
    await driver.run(1);
    expect(Platform.getConfig().configSuffix).toBe('_0');
  });

  it('takes a late answer without a second launch', async () => {
    // The wait ends at 2 seconds and the answer comes at 4, so by 5 there are two logins. Both
    // report OpenNum 1: the late answer changes the suffix and reports again, but counts no
    // launch.
    const { driver } = await start({ answer: { after: 4, text: data({ isAuditing: 1 }) } });
    await driver.run(5);
    expect(isInside()).toBe(true);
    expect(logins(driver)).toEqual([NEW, NEW]);
    expect(User.get('OpenNum')).toBe(1);
    expect(Platform.getConfig().configSuffix).toBe('_1');
    expect(
      driver
        .events('gamelog')
        .flat()
        .filter((code) => code === 'brisel_main_in'),
    ).toHaveLength(1);
  });

  it('counts the launches of a returning player, and the second day once', async () => {
    const first = await start();
    await first.driver.until(isInside);
    const saved = Object.fromEntries(first.host.stored);
    // A day is 86,400,000 milliseconds. The second start falls on day two and gets the reward
    // event; the third has the same time and the storage of the second, and must report one event
    // in all.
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
    ['the first level', { failing: { [LEVEL]: 9 } }],
    ['the table of levels', { tables: [] }],
    ['the first screen, at first,', { failing: { [STAGE_LIST]: 2 } }],
  ])('goes on when %s does not load', async (_what, trouble) => {
    const { driver } = await start(trouble);
    await driver.until(isInside, 12, 'the first screen');
  });

  it('opens a slow first screen once', async () => {
    const { driver, loads } = await start({ screenTakes: 2.95 });
    await driver.until(isInside, 12);
    await driver.run(1);
    expect(loads(STAGE_LIST)).toBe(1);
  });

  it('shows the marks and notices that the edition must show', async () => {
    const g = openGame({ answers: { 'common/config/info': () => new Promise(() => {}) } });
    // The runtime is set after openGame has created the services, so startInit has to look at the
    // host again. The answer that stays open keeps the loading screen up for the look at 0.5
    // seconds.
    g.host.system.globals.runtime = 'oppo-game';
    Platform.startInit();
    await startGame(g.game);
    await g.run(0.5);
    expect(g.find('Loading/age')?.visible).toBe(true);
    expect(g.find('copyright')?.text).toContain(Platform.getConfig().registerPerson);
    expect(g.complaints).toEqual([]);
  });

  it.each([
    ['a mini game', { qq: {} }],
    ['a quick game with login', { runtime: 'huawei-game' }],
  ])('asks for consent first in %s, once', async (_what, globals) => {
    const { driver, host } = await start({ globals });
    await driver.run(3);
    await driver.tap('noBtn');
    await driver.run(2);
    expect(isInside()).toBe(false);
    await driver.tap('yesBtn');
    await driver.until(isInside, 1);
    // No tap this time: with the storage of the first run the game has to get inside by itself, so
    // the consent must have been saved.
    const again = await start({ globals, saved: Object.fromEntries(host.stored) });
    await again.driver.until(isInside, 3);
  });

  it.each([
    ['asks a new player of the app to sign in', {}, true],
    ['signs a known player of the app in', { plov_login: '1' }, false],
  ])('%s', async (_what, saved, isAsked) => {
    const native = { call: () => 'huawei' };
    const { driver, host, loads } = await start({ saved, globals: { runtime: 'android', native } });
    let asked = 0;
    // Replaced before the driver runs any time, so that the sign-in of a known player, which needs
    // no tap, is counted too.
    Platform.getPlatform().signIn = () => void asked++;
    await driver.run(3);
    expect(driver.node('Login') !== undefined).toBe(isAsked);
    if (isAsked) await driver.tap('Login/yesBtn');
    await driver.run(1);
    expect([asked, isInside()]).toEqual([1, false]);
    driver.game.channel.emit('androidSignInClose');
    await driver.run(0.5);
    await driver.tap('Login/yesBtn');
    expect(asked).toBe(2);
    driver.game.channel.emit('androidSignInSuc');
    await driver.until(isInside, 1);
    expect([host.stored.get('plov_login'), loads(LEVEL)]).toEqual(['1', 0]);
  });

  it('waits for the login of a quick game', async () => {
    const { driver } = await start({ globals: { runtime: 'huawei-game' } });
    const adapter = Platform.getPlatform();
    adapter.login = () => Promise.reject(new Error('refused'));
    await driver.run(3);
    await driver.tap('Login/noBtn');
    await driver.run(0.5);
    // Declining hides the content but leaves Login itself, whose mask can still be tapped; the tap
    // on yes after it needs the content back.
    expect(driver.find('Login/content')?.visible).toBe(false);
    await driver.tap('Login/mask');
    adapter.login = () => Promise.resolve();
    await driver.tap('Login/yesBtn');
    await driver.run(0.5);
    await driver.tap('PrivacyPolicy/yesBtn');
    await driver.until(isInside, 1);
  });
});
