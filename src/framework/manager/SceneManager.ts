/** Shows one screen at a time and changes it under a short cover. */

import type { View } from '../../engine/host.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Node } from '../../engine/scene/Node.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import type { Stage } from '../../engine/scene/Stage.ts';
import type { GameChannel } from '../constant/GameEvents.ts';
import { SceneConst, type SceneName } from '../constant/SceneConst.ts';
import type { Globals } from '../globals.ts';
import { Above, CANVAS, canvasLayer, hand } from '../utils/layers.ts';
import { isLost, LOST, type ResManager } from './ResManager.ts';
import type { TipManager } from './TipManager.ts';

const COVER_COLOUR = '#DDCCB2';
/** Seconds between two looks whether levels can be opened. */
const POLL = 0.2;

export interface SceneServices {
  stage: Stage;
  channel: GameChannel;
  globals: Globals;
  Res: ResManager;
  Tip: TipManager;
  view: Pick<View, 'prepare'>;
}

export class SceneManager {
  /** The cover. */
  rootNode: Node | undefined;
  currentScene: SceneName = SceneConst.LOADING;
  /** Seconds of each half of the cover's fade. */
  time = 0.1;
  /** A screen is being loaded; other requests are dropped. */
  isLoading = false;
  /** A loaded screen is about to take its place. */
  isChanging = false;
  private stopWaiting: (() => void) | undefined;

  constructor(private readonly services: SceneServices) {}

  /** Makes the cover. */
  init(): void {
    if (this.rootNode) return;
    const cover = new Node('Transition');
    cover.add(Graphics);
    cover.opacity = 0;
    cover.zIndex = Above.cover;
    this.services.stage.root.addChild(cover);
    this.rootNode = cover;
  }

  /** Another screen is on its way. */
  get isBusy(): boolean {
    return this.isLoading || this.isChanging || this.stopWaiting !== undefined;
  }

  getCurrentScene(): SceneName {
    return this.currentScene;
  }

  /** Shows a screen. A request made while another screen loads is dropped; the game screen waits until levels can be opened. */
  loadScene(name: SceneName, data?: unknown): void {
    const { stage, channel, globals, Res, Tip } = this.services;
    this.stopWaiting?.();
    this.stopWaiting = undefined;
    if (name === SceneConst.GAME && !globals.levelSub) {
      this.stopWaiting = stage.root.after(POLL, () => this.loadScene(name, data));
      this.holdTouches();
      return;
    }
    if (this.isLoading) return;
    this.isLoading = true;
    this.holdTouches();
    channel.emit('hideAllPopup');
    Res.load(`prefab/scene/${name}`)
      .then(
        (prefab) => {
          this.isLoading = false;
          this.change(name, instantiate(prefab), data);
        },
        (error: unknown) => {
          this.isLoading = false;
          if (isLost(error)) Tip.show(LOST);
        },
      )
      .catch((error) => stage.report(error, `screen ${name}`))
      .finally(() => this.holdTouches());
  }

  /** Covers the old screen, puts the new one in its place, uncovers it. */
  private change(name: SceneName, screen: Node, data: unknown): void {
    const { stage, channel, view } = this.services;
    this.isChanging = true;
    this.fade(255);
    view.prepare(screen);
    stage.root.after(this.time, () => {
      this.isChanging = false;
      this.holdTouches();
      // What was opened meanwhile belongs to the old screen.
      channel.emit('hideAllPopup');
      const root = canvasLayer(stage, 'SceneRoot');
      root.destroyChildren();
      hand(data, screen);
      this.currentScene = name;
      root.addChild(screen);
      this.fade(0);
    });
  }

  /** From the request to the change of screen nobody touches the old one. */
  private holdTouches(): void {
    const { stage } = this.services;
    this.init();
    const cover = this.rootNode;
    if (!cover) return;
    if (this.isBusy && !cover.blocksTouch) {
      cover.setSize(stage.width, stage.height);
      const canvas = stage.root.child(CANVAS);
      if (canvas) stage.touch.cancelBelow(canvas);
    }
    cover.blocksTouch = this.isBusy;
  }

  private fade(opacity: number): void {
    this.init();
    const cover = this.rootNode;
    if (!cover) return;
    const { width, height } = this.services.stage;
    cover
      .get(Graphics)
      ?.clear()
      .rect(-width / 2, -height / 2, width, height)
      .fill(COVER_COLOUR);
    cover.stopTweens();
    cover.tween().to(this.time, { opacity }).start();
  }
}
