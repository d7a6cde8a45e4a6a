/** Sells a theme for a video. The screen beneath leads into it. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { ConfigUtils, Event } from '../../../framework/services.ts';
import { reportCode } from '../../report.ts';
import { Themes } from '../../Themes.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Offers the theme in Themes.offered. The video button stays without effect until the theme's data
 * has arrived, and a watched video unlocks the theme and sends ENTER_ID for others to act on.
 */
export class ModeUnlcok extends ShellPopup {
  protected override readonly hasAd = true;
  /** The theme's levels have loaded: what is sold can be entered. */
  private isThere = false;
  /**
   * Keeps ENTER_ID from being sent twice by one popup.
   */
  private isSold = false;

  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.close);
    this.bind('videoBtn', this.clickVideo);
    reportCode('page015');
    const theme = Themes.offered;
    const picture = this.dict.img?.get(Sprite);
    if (picture) picture.source = `theme-${theme}`;
    ConfigUtils.getDataByID(theme, ({ themeName }) => {
      this.isThere = true;
      // The data may arrive after the popup is gone, when there is no label to write to.
      if (this.isValid) this.write('tip', `体验热门主题：${themeName}`);
    });
  }

  clickVideo(): void {
    if (!this.isThere) return;
    reportCode('btn031');
    // Read once before the video, so the theme unlocked and the theme entered are the same.
    const theme = Themes.offered;
    const watched = () => {
      // Unlocking comes before the check: a player who saw the video keeps the theme even if the
      // popup is disabled by then, and only the entering is dropped.
      Themes.unlock(theme);
      if (this.isSold || !this.enabled) return;
      this.isSold = true;
      reportCode('rewarde_btn009');
      Event.emit(EventConst.ENTER_ID, theme);
    };
    this.videos.ask({ watched, always: true });
  }
}
