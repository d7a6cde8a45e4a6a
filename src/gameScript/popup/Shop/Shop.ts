/** Sells keys for videos: one each, or three while it is the first offer. It stays open until the player closes it. */
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { Event, Scene, User } from '../../../framework/services.ts';
import { reportCode } from '../../report.ts';
import { canSkip } from '../../stages.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Sells keys through a video and reports where the shop was opened: scenes without an entry here
 * report no page. The temp value `current_key_type` marks the first offer, which changes both the
 * amount shown and the keys given.
 */
const PAGES: Partial<Record<string, string>> = { [SceneConst.MAIN]: 'page003', [SceneConst.GAME]: 'page004' };

export class Shop extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.clickGiveUp);
    this.bind('videoBtn', this.clickVideo);
    const page = PAGES[Scene.getCurrentScene()];
    if (page) reportCode(page);
    if (!canSkip()) this.write('text', '一把钥匙换一个提示');
    if (isFirstOffer()) this.write('amount', 'x3');
  }

  clickGiveUp(): void {
    reportCode('btn011');
    this.close();
  }

  clickVideo(): void {
    reportCode('btn012');
    const watched = () => {
      // Asked once, so that the report, the number of keys and the mark below agree, whatever the
      // listeners of the event do in between.
      const isFirst = isFirstOffer();
      reportCode(isFirst ? 'rewarde_btn010' : 'rewarde_btn001');
      // A missing count is taken as none: with 2 keys the first offer makes 5, a later one 3.
      User.set(UserData.KEY, (User.get(UserData.KEY) ?? 0) + (isFirst ? 3 : 1));
      Event.emit(EventConst.KEY_EFFECT);
      if (isFirst) User.set(UserData.hasUseKey, 1);
    };
    this.videos.ask({ watched, always: true });
  }
}

const isFirstOffer = (): boolean => Boolean(User.getTempData(TempData.current_key_type));
