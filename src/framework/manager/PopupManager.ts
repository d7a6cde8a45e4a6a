/** Popups above the screen: the last one opened lies on top and closes first. */

import type { Host } from '../../engine/host.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import type { Stage } from '../../engine/scene/Stage.ts';
import type { GameChannel } from '../constant/GameEvents.ts';
import type { PopupName } from '../constant/PopupConst.ts';
import { canvasLayer, hand } from '../utils/layers.ts';
import { appear, isOpen, leave } from '../utils/popupMotion.ts';
import type { AudioManager } from './AudioManager.ts';
import { isLost, LOST, type ResManager } from './ResManager.ts';
import type { TipManager } from './TipManager.ts';

export interface PopupServices {
  stage: Stage;
  channel: GameChannel;
  host: Host;
  Audio: AudioManager;
  Res: ResManager;
  Tip: TipManager;
}

export class PopupManager {
  private readonly open: Node[] = [];
  /** Names of those that are being loaded. */
  private readonly coming = new Set<PopupName>();
  /** Popups asked for so far. */
  private asked = 0;
  /** Grows with every change of screen: what was asked for before no longer opens. */
  private turn = 0;

  constructor(private readonly services: PopupServices) {
    services.channel.on('hideAllPopup', this.leaveScreen, this);
  }

  /** Names of the open popups, the top one last. */
  get names(): string[] {
    return this.open.filter(isOpen).map((popup) => popup.name);
  }

  /**
   * Opens a fresh popup above all others; its component finds the data as `_data`.
   * Popups that bring a sound of their own pass false. One that does not exist opens nothing;
   * one that is on its way is not asked for again: players tap twice on what takes long.
   */
  show(name: PopupName, data?: unknown, withSound = true): void {
    const { stage, host, Audio, Res, Tip } = this.services;
    const { turn, coming } = this;
    if (coming.has(name)) return;
    coming.add(name);
    const place = ++this.asked;
    Res.fetch(`prefab/popup/${name}`).then(
      (prefab) =>
        stage.deliver(() => {
          if (turn !== this.turn) return;
          coming.delete(name);
          const popup = instantiate(prefab);
          hand(data, popup);
          // one that was asked for earlier and comes later lies below
          popup.zIndex = place;
          this.open.push(popup);
          this.open.sort((a, b) => a.zIndex - b.zIndex);
          canvasLayer(stage, 'PopupRoot').addChild(popup);
          // it may have come under a finger: whatever that was about to press is out of reach now
          stage.touch.cancelBelow(canvasLayer(stage, 'SceneRoot'));
          if (withSound) Audio.playEffect('popup');
          appear(popup);
        }),
      (error) => {
        if (turn === this.turn) {
          coming.delete(name);
          if (isLost(error)) Tip.show(LOST);
        }
        host.log('info', `[popup] ${name} did not open: ${error instanceof Error ? error.message : error}`);
      },
    );
  }

  /** Closes the popup on top. */
  hide(withSound = true): void {
    const top = this.open.findLast(isOpen);
    if (top) this.close(top, withSound);
  }

  /** Closes one popup, also when others lie above it. */
  close(popup: Node, withSound = true): void {
    const at = this.open.indexOf(popup);
    if (at < 0) return;
    this.open.splice(at, 1);
    if (!isOpen(popup)) return;
    if (withSound) this.services.Audio.playEffect('close');
    leave(popup);
  }

  /** Closes every open popup. */
  hideAll(): void {
    for (const popup of this.open.splice(0).reverse()) leave(popup);
  }

  private leaveScreen(): void {
    this.turn++;
    this.coming.clear();
    this.hideAll();
  }
}
