/*
 * Plays screens, popups and toasts on a headless host and follows them through the list told, to
 * which each Window adds a line when it loads and when it is disabled. open() starts a fresh game
 * with an empty list and a loader that builds small prefabs by name, some slow and some missing on
 * request. Time passes through g.run and g.until, so the order of requests and waits in a case
 * decides what is still loading at each check.
 */
import { describe, expect, it } from 'vitest';
import { Component } from '../../engine/scene/Component.ts';
import { has, node, type Prefab } from '../../engine/scene/prefab.ts';
import { headlessHost } from '../../testing/HeadlessHost.ts';
import { Played } from '../../testing/play.ts';
import { BaseUI } from '../base/BaseUI.ts';
import type { PopupName } from '../constant/PopupConst.ts';
import type { SceneName } from '../constant/SceneConst.ts';
import { createServices, Popup, Scene, Tip } from '../services.ts';

/** Told by every screen and popup: what it was opened with, and that it was closed. */
let told: string[] = [];
class Window extends BaseUI {
  override onLoad(): void {
    super.onLoad();
    told.push(`${this.node.name} ${JSON.stringify(this._data)}`);
    this.addBtnOn('closeBtn', () => Popup.hide());
    // No prefab here has a node of this name; binding a button that is absent must not stop
    // onLoad.
    this.addBtnOn('missing', () => {});
  }
  override onDisable(): void {
    super.onDisable();
    told.push(`${this.node.name} gone`);
  }
}

/** Everything exists but what is named here; the game screen and the win popup take a second. */
function open(missing: string[] = []) {
  told = [];
  const host = headlessHost();
  const load = async (path: string): Promise<Prefab> => {
    const name = path.split('/').at(-1) ?? '';
    if (missing.includes(name)) throw new Error('not there');
    // game is assigned only further down. This works because the slow names are asked for after
    // createServices has returned.
    if (name === 'Game' || name === 'Win') await new Promise<void>((resolve) => game.stage.root.after(1, resolve));
    const content = node('content', { size: [400, 400] }, node('closeBtn', { size: [100, 100] }));
    return node(name, { size: [750, 1334] }, [has(Window), has(Component)], content);
  };
  const game = createServices(host, load);
  return { game, host, g: new Played(game, host) };
}

const screens = (g: Played) => g.node('SceneRoot')?.children.map((child) => child.name);

describe('screens', () => {
  it('change under the cover, one request at a time', async () => {
    const { g, game } = open();
    game.globals.levelSub = true;
    Scene.loadScene('Main', 7);
    // Main is still on its way, so this request is dropped and not queued: Ugc never shows up in
    // told.
    Scene.loadScene('Ugc');
    await g.until(() => (g.find('Transition')?.opacity ?? 0) > 100, 1);
    expect(told).toEqual([]);
    await g.until(() => told.length > 0, 1);
    expect([told, Scene.getCurrentScene()]).toEqual([['Main 7'], 'Main']);
    Scene.loadScene('Game');
    await g.run(0.5);
    Scene.loadScene('Ugc');
    await g.run(1);
    // The old screen is gone before the new one loads, and the Ugc asked for halfway through the
    // second of loading is dropped again.
    expect(told).toEqual(['Main 7', 'Main gone', 'Game undefined']);
    expect([screens(g), g.find('Transition')?.opacity]).toEqual([['Game'], 0]);
  });

  it('keep the old one when the new one does not load, and take the next request', async () => {
    const { g } = open(['Ugc']);
    Scene.loadScene('Main');
    await g.run(0.5);
    Scene.loadScene('Ugc');
    await g.run(0.5);
    expect(screens(g)).toEqual(['Main']);
    Scene.loadScene('StageSelect');
    await g.run(0.5);
    expect(screens(g)).toEqual(['StageSelect']);
  });

  it('start the program anew when a lost file is asked for again, and not for what never was', async () => {
    const host = headlessHost();
    let renewed = 0;
    host.system.renew = async () => void renewed++;
    const game = createServices(host, async (path) => {
      throw path.endsWith('Main')
        ? new TypeError('Failed to fetch dynamically imported module')
        : new Error('no prefab');
    });
    const g = new Played(game, host);
    // Ugc fails twice with a plain error and stays silent. The first failed fetch of Main only
    // brings the toast that asks for another tap; the next request for Main renews the program.
    for (const name of ['Ugc', 'Ugc', 'Main'] as const) {
      Scene.loadScene(name);
      await g.run(0.5);
    }
    expect([renewed, Tip.texts]).toEqual([0, ['没有加载出来，再点一次试试']]);
    Scene.loadScene('Main');
    await g.run(0.5);
    expect(renewed).toBe(1);
  });

  it('wait with the game until levels can be opened', async () => {
    const { g, game } = open();
    Scene.loadScene('Game');
    Scene.loadScene('Game');
    await g.run(1);
    // While levelSub is not set the request waits without counting as loading. Both requests
    // together open the game once.
    expect(Scene.isLoading).toBe(false);
    game.globals.levelSub = true;
    await g.run(2.5);
    expect(told).toEqual(['Game undefined']);
  });
});

describe('popups', () => {
  it('close from the top, by button or by call, and are fresh each time', async () => {
    const { g } = open();
    for (const name of ['Set', 'Shop', 'Set'] as PopupName[]) {
      // a second tap while it loads
      for (let i = 0; i < 2; i++) Popup.show(name, false);
      await g.run(0.5);
    }
    expect(told).toEqual(['Set false', 'Shop false', 'Set false']);
    // Two popups named Set are open now. The button calls Popup.hide(), which takes the top one,
    // so the older Set and Shop remain.
    await g.tap('Set/closeBtn');
    expect(Popup.names).toEqual(['Set', 'Shop']);
    Popup.hide();
    await g.tap('Set/closeBtn');
    await g.run(0.5);
    expect(g.node('PopupRoot')?.children).toEqual([]);
  });

  it('lie in the order in which they were asked for, however long they load', async () => {
    const { g } = open();
    Popup.show('Win');
    Popup.show('Set');
    await g.run(1.5);
    expect(told).toEqual(['Set undefined', 'Win undefined']);
    // Set loaded first but was asked for second, so it lies on top and hide() closes it, not Win.
    await g.tap('Set/closeBtn');
    expect(Popup.names).toEqual(['Win']);
  });

  it('end with their screen, also those still on their way', async () => {
    const { g } = open();
    Popup.show('Set');
    await g.run(0.3);
    Popup.show('Shop');
    // Set closes within this very call, and Shop, still loading, is given up and never reports
    // itself.
    Scene.loadScene('Main' as SceneName);
    expect(told).toEqual(['Set undefined', 'Set gone']);
    await g.run(1);
    expect(told).toEqual(['Set undefined', 'Set gone', 'Main undefined']);
  });

  it.each([
    ['lost', async () => Promise.reject(new TypeError('Failed to fetch dynamically imported module'))],
    ['never answered', () => new Promise<never>(() => {})],
  ])('whose file is %s say so, and come when they are asked for again', async (_how, answer) => {
    const host = headlessHost();
    let isOnline = false;
    // Only renew makes the files available, so the popup that comes after the second request
    // proves that it was called.
    host.system.renew = async () => {
      isOnline = true;
    };
    const game = createServices(host, async (path) => (isOnline ? node(path.split('/').at(-1) ?? '') : answer()));
    const g = new Played(game, host);
    Popup.show('Set');
    // For the file that never answers, the toast has to come from a time limit in the program,
    // within these 40 seconds.
    await g.until(() => Tip.texts.includes('没有加载出来，再点一次试试'), 40, 'a word about it');
    expect(Popup.names).toEqual([]);
    Popup.show('Set');
    await g.run(0.5);
    expect(Popup.names).toEqual(['Set']);
  });

  it('that do not exist yet open nothing and report no error', async () => {
    const { g, host } = open(['MoreMode']);
    Popup.show('MoreMode');
    await g.run(0.3);
    expect([Popup.names, g.errors, host.logs.some((line) => line.level === 'warn')]).toEqual([[], [], false]);
  });
});

it('toasts pile up, go by themselves, and a repeated one only stays longer', async () => {
  const { g } = open();
  Tip.show('one');
  await g.run(1);
  Tip.show('two');
  Tip.show('one');
  // A short text stands for 1.75 seconds. The first 'one' would have ended at 1.75, but its repeat
  // at second 1 moves that to 2.75, so both stand at 2.2. 'two' is the newest and has the lowest
  // place, 380, while 'one' was moved up to 472.
  await g.run(1.2);
  expect(Tip.texts).toEqual(['one', 'two']);
  expect(g.find('Tips')).toMatchObject({ y: 380, text: 'two' });
  Scene.loadScene('Main');
  await g.run(0.3);
  expect(Tip.texts).toEqual(['one', 'two']);
  // By second 3.5 both have ended at 2.75 and faded for 0.25, so their nodes are destroyed too.
  // The change of screen in between did not touch them.
  await g.run(1);
  expect([Tip.texts, g.node('Tips')]).toEqual([[], undefined]);
});
