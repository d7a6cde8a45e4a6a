/*
 * Feeds the services made-up answers from the network and made-up table files, and checks what the
 * rest of the game reads from them. ask() serves the remote values and the region check, tables()
 * the theme and level tables, and the last case the language of the system. Each helper fills its
 * host before createServices is called, and the shared service names are used only after that.
 */
import { expect, it } from 'vitest';
import { Label } from '../../engine/parts/Label.ts';
import { Node } from '../../engine/scene/Node.ts';
import { headlessHost } from '../../testing/HeadlessHost.ts';
import { Played } from '../../testing/play.ts';
import { BMS, ConfigUtils, createServices, LanguageManager, Platform, User } from '../services.ts';
import type { ThemeRow } from '../utils/ConfigUtils.ts';

const none = () => Promise.reject(new Error('none'));
const answer = (data: unknown) => JSON.stringify({ data });

async function ask(data: unknown, region?: unknown) {
  const asked: string[] = [];
  const host = headlessHost();
  host.http.get = async (url) => {
    asked.push(url);
    if (url.startsWith('common/config/info')) return answer(data);
    if (url.startsWith('/common/is/v2/is') && region !== undefined) return answer(region);
    throw new Error('none');
  };
  createServices(host, none);
  BMS.changeKey('AdIntervals', 60);
  // A channel is given only where the case has a region answer. Null counts as an answer here,
  // since only undefined means that there is none.
  const start = { appName: 'a&b', version: '1 0', channel: region === undefined ? undefined : 'oppo' };
  let ready = 0;
  // The second init starts after the first has ended; together they may send one request and call
  // one onReady.
  for (const onReady of [() => ready++, () => ready++]) await BMS.init({ ...start, onReady });
  return { asked, ready, host };
}

it('remote values: the answer wins, what has the wrong form keeps its default', async () => {
  const { asked, ready, host } = await ask({
    fullScreenAd: 0,
    TiLi: '30',
    AddTime: 'soon',
    HotLevel: [-21870, '-5', 'x'],
    LimitedLevel: 'all',
    isbanner: null,
    own: { a: 1 },
    toString: 7,
  });
  const keys = ['fullScreenAd', 'TiLi', 'AddTime', 'HotLevel', 'LimitedLevel', 'isbanner', 'own', 'AdIntervals'];
  expect(keys.map((key) => BMS.getKey(key))).toEqual([0, 30, 60, [-21870, -5], [], 0, { a: 1 }, 60]);
  // Every plain object inherits 'constructor', so a careless lookup would return a function here
  // instead of undefined.
  expect([BMS.getKey('constructor'), BMS.checkKey('isAdsTrack'), BMS.checkKey('HotLevel')]).toEqual([
    undefined,
    false,
    true,
  ]);
  expect(asked[0]).toBe('common/config/info?app_name=a%26b&version=1%200');
  expect([asked.length, ready]).toEqual([1, 1]);
  expect(host.logs.filter((line) => line.level === 'warn')).toHaveLength(3);
});

// isCheck becomes 1 only when ip is 1 and is_enable is 0. A region answer of null leaves it at 0,
// and the text '0' counts like the number.
it.each([
  [{ isCheck: 0, ip: 1 }, { is_enable: 0 }, 1],
  [{ isCheck: '0', ip: 1 }, { is_enable: 0 }, 1],
  [{ isCheck: 0, ip: 0 }, { is_enable: 0 }, 0],
  [{ isCheck: 0, ip: 1 }, { is_enable: 1 }, 0],
  [{ isCheck: 0, ip: 1 }, null, 0],
  [{ ip: 1 }, { is_enable: 0 }, 1],
])('region check: %o and %o give %s', async (data, region, isCheck) => {
  await ask(data, region);
  expect(BMS.getKey('isCheck')).toBe(isCheck);
});

const table = (keys: string[], ...values: unknown[][]) => ({ keys, values });

async function tables() {
  // The rows are out of order, some numbers are texts and one column is named twice, so reading
  // has to cope with all three.
  const host = headlessHost({
    json: {
      'config/theme.json': table(['theme', 'id', 'themeName'], [2, 3, 'late'], [0, 1, 'main'], ['5', 2, 'next']),
      'config/theme0.json': table(['id', 'stageID', 'stageID'], [1, -1, -1], ['2', '-2', '-2']),
      'config/theme0_1.json': table(['id', 'stageID'], [1, -2]),
      'config/theme2.json': table(['id', 'stageID'], [1, -7]),
      'config/theme5.json': table(['id', 'stageID'], [1, -8], [2, -9]),
    },
  });
  const g = new Played(createServices(host, none), host);
  /** The first thing answered within half a second. */
  const answered = async <T>(question: (done: (value: T) => void) => void) => {
    const answers: T[] = [];
    question((value) => answers.push(value));
    await g.run(0.5);
    // Undefined when the callback was not called in time, or was called with undefined.
    return answers[0];
  };
  return { g, host, answered };
}

it('tables answer by level, stage and theme', async () => {
  const { answered, host } = await tables();
  const stage = (theme: number, level: number) =>
    answered<number>((done) => ConfigUtils.getLevelIDByIndex(theme, level, done));
  expect([await stage(0, 2), await stage(0, 3), await stage(2, 1)]).toEqual([-2, undefined, -7]);
  const anywhere = (stageID: number) => answered<ThemeRow>((done) => ConfigUtils.getLevelIDByDevelop(stageID, done));
  expect([await anywhere(-99), host.logs.length]).toEqual([undefined, 0]);
  // The table has no mode column: the 5 is the theme whose file holds the row.
  expect(await anywhere(-9)).toEqual({ id: 2, stageID: -9, mode: 5 });
  expect([await anywhere(-99), host.logs.map((line) => line.text)]).toEqual([undefined, ['不存在 -99']]);
  expect(await answered((done) => ConfigUtils.getDataByID(5, done))).toMatchObject({ themeName: 'next', amount: 2 });
  // With '_1' the first level of theme 0 comes from theme0_1.json and is -2. No file ends in '_9',
  // so the plain files answer again with -1 and -7.
  Platform.getConfig().configSuffix = '_1';
  expect(await stage(0, 1)).toBe(-2);
  Platform.getConfig().configSuffix = '_9';
  expect([await stage(0, 1), await stage(2, 1)]).toEqual([-1, -7]);
});

it('themes follow each other by their order in the menus', async () => {
  const { g } = await tables();
  const after: unknown[] = [];
  // The order is that of the id column, not of the theme number: theme 0 has id 1, theme 5 has id
  // 2 and theme 2 has id 3, after which nothing follows.
  for (const theme of [0, 5, 2]) {
    ConfigUtils.setNextModeID(theme);
    await g.run(0.1);
    after.push(User.getTempData('next_mode_id'));
  }
  expect(after.map(String)).toEqual(['5', '2', 'undefined']);
});

it.each([
  ['zh-CN', 'zh', '后面发台<br/>历12'],
  ['zh-Hant-TW', 'tc', '後麵發台<br/>曆12'],
  ['zh-HK', 'tc', '後麵發台<br/>曆12'],
  ['en-US', 'tc', '後麵發台<br/>曆12'],
])('a system in %s reads %s', async (language, lan, shown) => {
  const { stage } = createServices(headlessHost({ language }), none);
  // The label exists before the language is chosen, so init has to reach texts that are already on
  // the stage.
  const label = stage.root.addChild(new Node('label')).add(Label, { text: '后面发台<br/>历12' });
  LanguageManager.instance.init();
  expect(LanguageManager.instance.lan).toBe(lan);
  await LanguageManager.instance.ready;
  expect(label.lines.lines.join('<br/>')).toBe(shown);
  // One argument fills one %d and the second stays. The text also keeps its simplified characters
  // in the tc rows.
  expect(LanguageManager.formatStr('第%d关 %d', 3)).toBe('第3关 %d');
});
