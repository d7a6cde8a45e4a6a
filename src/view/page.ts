/** The game in a page: everything a browser supplies, and the loop that ticks and draws. */
import type { Host } from '../engine/host.ts';
import { Skeleton } from '../engine/parts/Skeleton.ts';
import { Sprite } from '../engine/parts/Sprite.ts';
import type { Component } from '../engine/scene/Component.ts';
import type { Stage } from '../engine/scene/Stage.ts';
import { Fonts } from './Fonts.ts';
import { Pace, TICK } from './Pace.ts';
import type { Pages } from './Pages.ts';
import { PixiView } from './PixiView.ts';
import { listenToPointers } from './pointer.ts';
import { WebAssets } from './WebAssets.ts';
import { webHttp } from './WebHttp.ts';
import { WebSound } from './WebSound.ts';
import { webStorage } from './WebStorage.ts';
import { WebSystem } from './WebSystem.ts';
import { WebTextInput } from './WebTextInput.ts';

/** Milliseconds for which the page's own colour stands in for a loading view: one that is gone sooner would only flash. */
const UNSEEN = 250;
/** And as long as at most for one that would come piece by piece. */
const UNFINISHED = 1500;
/** Milliseconds until the first screen has come to rest. */
const CALM = 300;

export interface BrowserOptions {
  /** The element that holds the game; it fills the window. */
  home: HTMLElement;
  /** Address of the baked assets, with a slash at its end. */
  assets: string;
  /** Shows where the game paints nothing. */
  background: string;
  /** 'canvas' does without WebGL; left out, the best of the machine is taken. */
  renderer?: 'webgl' | 'canvas';
}

export interface BrowserHost extends Host {
  readonly view: PixiView;
  readonly sound: WebSound;
}

/** Makes the browser's host; ready to draw and to write. */
export async function browserHost({ home, assets, ...look }: BrowserOptions): Promise<BrowserHost> {
  const log: Host['log'] = (level, text) => console[level](text);
  const fonts = new Fonts();
  const canvas = home.querySelector('canvas') ?? undefined;
  const [view] = await Promise.all([
    PixiView.create({ fonts, canvas, ...look }),
    fonts.load(assets, 'shell', (text) => log('warn', text)),
  ]);
  if (view.canvas !== canvas) {
    canvas?.remove();
    home.append(view.canvas);
  }
  followWindow(home, view);
  return {
    view,
    sound: new WebSound(assets, { log }),
    storage: webStorage(),
    http: webHttp,
    assets: new WebAssets(assets, view.pages),
    system: new WebSystem(),
    input: new WebTextInput(home, () => view.fit),
    now: () => Date.now(),
    random: () => Math.random(),
    log,
  };
}

/** A game that runs in the page. */
export interface Page {
  /** Ends ticking; the picture still follows what changes. Whoever calls this ticks the stage. */
  stop(): void;
}

/** Starts the loop: real time becomes ticks, touches reach the game, changes are drawn. `isLoading` until the first screen. */
export function startPage({ view, sound }: BrowserHost, stage: Stage, isLoading: () => boolean): Page {
  const pace = new Pace();
  let isRunning = true;
  let isShown = false;
  let isAudible = false;
  const begun = performance.now();
  const isPresentable = (waited: number) =>
    !isLoading() || waited > UNFINISHED || (waited > UNSEEN && isWhole(stage, view.pages));

  const frame = async (now: number) => {
    requestAnimationFrame(frame);
    for (let due = isRunning ? pace.ticksAt(now) : 0; due > 0; due--) {
      stage.tick(TICK);
      await settled();
    }
    isShown ||= isPresentable(now - begun);
    if (isShown && stage.time >= stage.stillUntil) view.sync(stage);
    if (isLoading() || isAudible) return;
    isAudible = true;
    setTimeout(() => sound.getReady(), CALM);
  };
  requestAnimationFrame(frame);
  // what has loaded leads to the next load at once: a start of ten steps does not wait for ten frames, nor for timers
  const soon = new MessageChannel();
  soon.port1.onmessage = () => isRunning && !document.hidden && stage.handOver();
  stage.onDelivery = () => soon.port2.postMessage(null);
  document.addEventListener('visibilitychange', () => pace.rest());

  listenToPointers({
    surface: view.canvas,
    touch: stage.touch,
    placeOf(clientX, clientY) {
      const { scale, width, height } = view.fit;
      return { x: clientX / scale - width / 2, y: height / 2 - clientY / scale };
    },
    onTouch(isLifted) {
      sound.unlock();
      if (!isLifted && document.activeElement instanceof HTMLInputElement) document.activeElement.blur();
      // a tap is answered at once, since browsers open keyboards and windows only while it lasts
      if (isLifted && isRunning && pace.takeAhead()) stage.tick(TICK);
    },
  });
  return {
    stop() {
      isRunning = false;
    },
  };
}

/** Whether every picture on the screen is ready to be drawn. */
function isWhole({ root }: Stage, pages: Pages): boolean {
  let whole = true;
  root.walk(({ drawn, activeInTree }) => {
    if (activeInTree && !isReady(drawn, pages)) whole = false;
  });
  return whole;
}

function isReady(drawn: Component | undefined, pages: Pages): boolean {
  const shows = drawn instanceof Sprite || drawn instanceof Skeleton;
  if (!shows || !drawn.source || drawn.missing) return true;
  if (drawn instanceof Skeleton) return drawn.figure !== undefined;
  const { picture } = drawn;
  return picture !== undefined && (!('entry' in picture) || pages.textureOf(picture) !== undefined);
}

/** What waited for this moment goes on first, also where one promise waits for another: a new screen shows complete at once. */
async function settled(): Promise<void> {
  for (let turns = 0; turns < 30; turns++) await null;
}

/** Keeps the view in the shape of the window: after turning the phone, resizing, or moving to another screen. */
function followWindow(home: HTMLElement, view: PixiView): void {
  const covered = document.createElement('div');
  covered.className = 'covered';
  home.append(covered);
  const follow = () => {
    const { paddingTop, paddingBottom } = getComputedStyle(covered);
    view.reshape({
      width: home.clientWidth,
      height: home.clientHeight,
      density: devicePixelRatio,
      top: Number.parseFloat(paddingTop) || 0,
      bottom: Number.parseFloat(paddingBottom) || 0,
    });
  };
  follow();
  new ResizeObserver(follow).observe(home);
  const watchDensity = () => {
    const watched = matchMedia(`(resolution: ${devicePixelRatio}dppx)`);
    watched.addEventListener('change', () => [follow(), watchDensity()], { once: true });
  };
  watchDensity();
}
