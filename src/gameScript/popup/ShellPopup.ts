/** The base of the popups around the levels: the host's ad below them, videos, and buttons that a double tap presses once. */
import { BaseUI } from '../../framework/base/BaseUI.ts';
import { Popup } from '../../framework/services.ts';
import { hidePopupAds, showPopupAd } from '../../framework/utils/popupAds.ts';
import { LimitRepeat } from '../../framework/utils/Utils.ts';
import { VideoDesk } from '../VideoDesk.ts';

/** Seconds in which a second tap on a button counts as the first. */
const ONE_TAP = 0.5;

export class ShellPopup extends BaseUI {
  protected readonly videos = new VideoDesk();
  /** Tips and offers open with an ad; whatever ads are there go when a popup closes. */
  protected readonly hasAd: boolean = false;

  override onEnable(): void {
    if (this.hasAd) showPopupAd();
  }

  override onDisable(): void {
    hidePopupAds();
    super.onDisable();
  }

  /** Binds a button of the popup. While a video is under way it does nothing. */
  protected bind(name: string, action: () => void): void {
    const tap = LimitRepeat(ONE_TAP, () => {
      if (!this.videos.isBusy) action.call(this);
    });
    this.addBtnOn(name, () => tap());
  }

  protected close(withSound = true): void {
    Popup.close(this.node, withSound);
  }
}
