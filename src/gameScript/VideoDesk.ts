/** Rewarded videos: one at a time, reported, and only for the level in which they were asked for. */
import { ShuShuConst } from '../framework/constant/ShuShuConst.ts';
import { TempData } from '../framework/constant/UserConst.ts';
import { type RewardCallback, RewardCode } from '../framework/platform/BasePlatform.ts';
import { game, Platform, User } from '../framework/services.ts';
import { canvasLayer } from '../framework/utils/layers.ts';
import { OPPOMiniAD } from '../framework/utils/OPPOMiniADUtils.ts';
import { reportEvent } from './report.ts';

/** Seconds from which on a touch tells that no video covers the game: the host has not answered. */
const PATIENCE = 3;

export interface Video {
  /** What it pays for, as the analytics call it. Without a name nothing is reported. */
  scene?: string;
  /** It was watched to the end, be it after the popup that sold it. */
  watched: () => void;
  /** It was not, and the level is still there. Also called when the host does not answer; a late reward still counts. */
  refused?: () => void;
  /** What it pays for is worth something in any level. */
  always?: boolean;
}

export class VideoDesk {
  /** Ends the wait for the host; there while a video is under way. */
  private giveUp: (() => void) | undefined;

  /** A video is under way. */
  get isBusy(): boolean {
    return this.giveUp !== undefined;
  }

  /** Asks the host for a video. */
  ask({ scene, watched, refused, always = false }: Video): void {
    const stage = User.getTempData(TempData.CURRENT_LEVEL_ID);
    const [screen] = canvasLayer(game.stage, 'SceneRoot').children;
    const isGone = () => !screen?.isValid || stage !== User.getTempData(TempData.CURRENT_LEVEL_ID);
    if (scene) reportEvent(ShuShuConst.reward_btn_click, { scene });
    const stopWaiting = this.wait(() => {
      if (!isGone()) refused?.();
    });
    const answered: RewardCallback = (code) => {
      const isAwaited = stopWaiting();
      if (isGone() && !always) return;
      if (code !== RewardCode.watched) {
        if (isAwaited) refused?.();
        return;
      }
      watched();
      if (scene) reportEvent(ShuShuConst.reward_btn, { scene });
    };
    if (OPPOMiniAD.replacesVideo) OPPOMiniAD.showRewardVideo(answered);
    else Platform.showRewardAds(answered);
  }

  /** Waits until the answer or until the player is seen to be back. What it returns ends the wait, and tells whether it lasted. */
  private wait(isBack: () => void): () => boolean {
    const { root } = game.stage;
    const since = game.stage.time;
    const end = (): boolean => {
      root.off('start', touched);
      if (this.giveUp !== giveUp) return false;
      this.giveUp = undefined;
      return true;
    };
    const giveUp = () => {
      if (end()) isBack();
    };
    const touched = () => {
      if (game.stage.time - since >= PATIENCE) giveUp();
    };
    this.giveUp = giveUp;
    root.on('start', touched, { capture: true });
    return end;
  }
}
