/** Endless stamina for a day, reached by three videos. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { tween } from '../../../engine/scene/Tween.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { Event, game, Popup, Scene, TipManager, User } from '../../../framework/services.ts';
import { reportCode } from '../../report.ts';
import { Stamina } from '../../Stamina.ts';
import { ShellPopup } from '../ShellPopup.ts';

/** Share of the battery that is full after so many videos. */
const FILLS = [0, 0.335, 0.665, 1];

/**
 * Progress is read from the saved count of videos each time the view is drawn, so the popup keeps
 * no count of its own.
 */
export class InfinitePower extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.clickGiveUp);
    this.bind('videoBtn', this.clickVideo);
    this.initView(0);
  }

  /**
   * onLoad passes 0, so the battery takes its level without a visible climb; after a video it
   * fills over 0.3 seconds.
   */
  initView(seconds = 0.3): void {
    const videos = User.get(UserData.INF_POWER_VIDEO_TIMES) ?? 0;
    // FILLS has four entries, so counts 0 to 2 name the next step, as V2 after one video, and 3
    // announces the full day.
    this.write('amount', videos < FILLS.length - 1 ? `下一等级：V${videos + 1}` : '24小时内体力不限');
    const range = this.dict.range?.get(Sprite);
    const share = FILLS[videos] ?? 0;
    if (range) tween(range, range.node).to(seconds, { fillShare: share }).start();
  }

  clickVideo(): void {
    const watched = () => {
      // Tells whether this video completed the set; until then the popup stays open for the next
      // one.
      const isFull = Stamina.watchForInfinite();
      this.initView();
      if (!isFull) return;
      TipManager.show('24小时内体力不限');
      User.setTempData(TempData.POWER_TYPE, 1);
      Event.emit(EventConst.UPDATE_INFINITE_POWER, true);
      this.close();
    };
    this.videos.ask({ watched, always: true });
  }

  clickGiveUp(): void {
    this.close();
    // payStamina sets 0 when stamina ran short, and only then does giving up lead to the other
    // offer. A tap on the counter sets 1, and closing is all that happens. The wait below hangs on
    // the stage root because this popup is closed by then.
    if (User.getTempData(TempData.POWER_TYPE) !== 0) return;
    reportCode('page009');
    // The level may still be loading, and the player may leave it meanwhile.
    game.stage.root.after(0.3, () => {
      if (Scene.getCurrentScene() === SceneConst.GAME) Popup.show(PopupConst.POWER_SHORTAGE);
    });
  }
}
