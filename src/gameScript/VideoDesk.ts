/** Rewarded videos of the button bar: one at a time, reported, and only for the level in which they were asked for. */
import type { Component } from '../engine/scene/Component.ts';
import { ShuShuConst } from '../framework/constant/ShuShuConst.ts';
import { TempData } from '../framework/constant/UserConst.ts';
import { RewardCode } from '../framework/platform/BasePlatform.ts';
import { game, Platform, User } from '../framework/services.ts';
import { reportEvent } from './report.ts';

/** Seconds after which a host that does not answer is no longer waited for. */
const PATIENCE = 15;

export interface Video {
  /** What it pays for, as the analytics call it. Without a name nothing is reported. */
  scene?: string;
  /** It was watched to the end. */
  watched: () => void;
  /** It was not, and the level is still there. */
  refused?: () => void;
  /** What it pays for is worth something in any level. */
  always?: boolean;
}

export class VideoDesk {
  private askedAt: number | undefined;

  /** What it pays for ends with its owner. */
  constructor(private readonly owner: Component) {}

  /** A video is under way. */
  get isBusy(): boolean {
    return this.askedAt !== undefined && game.stage.time - this.askedAt < PATIENCE;
  }

  /** Asks the host for a video. */
  ask({ scene, watched, refused, always = false }: Video): void {
    const stage = User.getTempData(TempData.CURRENT_LEVEL_ID);
    if (scene) reportEvent(ShuShuConst.reward_btn_click, { scene });
    this.askedAt = game.stage.time;
    Platform.showRewardAds((code) => {
      this.askedAt = undefined;
      const isGone = !this.owner.isValid || stage !== User.getTempData(TempData.CURRENT_LEVEL_ID);
      if (isGone && !always) return;
      if (code !== RewardCode.watched) {
        refused?.();
        return;
      }
      watched();
      if (scene) reportEvent(ShuShuConst.reward_btn, { scene });
    });
  }
}
