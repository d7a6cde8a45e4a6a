/** The start of the page: makes the browser's host, the game's services, and opens the first scene. */
import { instantiate } from './engine/scene/prefab.ts';
import { SceneConst } from './framework/constant/SceneConst.ts';
import { createServices, Scene, startGame } from './framework/services.ts';
import { loadPrefab } from './registry.ts';
import { type BrowserOptions, browserHost, startPage } from './view/page.ts';

const ASSETS = 'assets/';
/** The colour of the first scene, and of the page before it. */
const BACKGROUND = '#41B6F2';

async function start(home: HTMLElement): Promise<void> {
  const launch = new URLSearchParams(location.search);
  const options: BrowserOptions = { home, assets: ASSETS, background: BACKGROUND };
  if (launch.get('renderer') === 'canvas') options.renderer = 'canvas';
  // tests play the game through this
  const isTested = import.meta.env.MODE === 'test' || launch.has('driver');
  const testing = isTested ? import('./testing/Driver.ts') : undefined;
  const host = await browserHost(options);

  const demo = launch.has('demo') ? await import('./view/demo.ts') : undefined;
  const services = createServices(demo ? { ...host, assets: demo.withDemoPictures(host.assets) } : host, loadPrefab);
  const { stage } = services;
  const page = startPage(host, stage, () => Scene.currentScene === SceneConst.LOADING);
  if (testing) {
    const { Driver } = await testing;
    Object.assign(globalThis, { game: { stage, services, page, Driver } });
  }
  if (demo) stage.root.addChild(instantiate(demo.demoScene));
  else await startGame(services);
}

const home = document.getElementById('game');
if (home) void start(home);
