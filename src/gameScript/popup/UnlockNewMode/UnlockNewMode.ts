/** Offers another theme for a video, and leads into it. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { ConfigUtils, game } from '../../../framework/services.ts';
import { Utils } from '../../../framework/utils/Utils.ts';
import { reportCode } from '../../report.ts';
import { Themes } from '../../Themes.ts';
import { ShellPopup } from '../ShellPopup.ts';

export class UnlockNewMode extends ShellPopup {
  /** The theme's levels have loaded: what is sold can be entered. */
  private isThere = false;

  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.close);
    this.bind('videoBtn', this.videoBtn);
    this.initView();
  }

  initView(): void {
    const theme = Themes.offered;
    this.write('rate', `超过${Utils.randomNum(80, 92)}%的玩家解锁该主题`);
    const picture = this.dict.img?.get(Sprite);
    if (picture) picture.source = `theme-${theme}`;
    ConfigUtils.getDataByID(theme, ({ themeName }) => {
      if (!this.isValid) return;
      this.isThere = true;
      this.write('tip', `体验热门主题：${themeName}`);
    });
  }

  videoBtn(): void {
    if (!this.isThere) return;
    reportCode('btn031');
    const theme = Themes.offered;
    const watched = () => {
      reportCode('rewarde_btn009');
      Themes.unlock(theme);
      // whoever has given up meanwhile stays in the level
      if (!this.enabled) return;
      Themes.play(theme, true).catch((error) => game.host.log('error', `[theme] it did not open: ${error}`));
    };
    this.videos.ask({ watched, always: true });
  }
}
