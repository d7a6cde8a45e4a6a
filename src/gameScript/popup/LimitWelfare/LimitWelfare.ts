/** A gift for starting the game from the host's sidebar, and the way there. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { Event, game, TipManager, User } from '../../../framework/services.ts';
import { douyin } from '../../douyin.ts';
import { rewardProgress } from '../../rewardProgress.ts';
import { ShellPopup } from '../ShellPopup.ts';

/** The player came from there; the gift was taken. */
const [CAME, TAKEN] = [1, 2];
/**
 * Shared by the check and the jump, so both ask the host for the same scene.
 */
const sidebar = { scene: 'sidebar' };

/**
 * One button serves two cases, and initView picks the case from the saved EnterSidebar mark. In
 * state 0 the button leads to the sidebar through go; in state 1 it hands out the gift, once, and
 * closes the popup.
 */
export class LimitWelfare extends ShellPopup {
  protected override readonly hasAd = true;
  /** 0 = the way to the sidebar, 1 = the gift. */
  private state: 0 | 1 = 0;

  override onLoad(): void {
    super.onLoad();
    this.bind('yesBtn', this.yesBtn);
    this.bind('noBtn', this.close);
    this.initView();
  }

  /**
   * The mark can change while the popup is open, so the view is worked out again on the event.
   */
  override onEnable(): void {
    super.onEnable();
    Event.on(EventConst.EnterSidebar, this.initView, this);
  }

  /**
   * Only CAME gives state 1. A mark not yet set and one that is TAKEN both show the way to the
   * sidebar.
   */
  initView(): void {
    this.state = User.get(UserData.EnterSidebar) === CAME ? 1 : 0;
    const isThere = this.state === 1;
    this.write('btnText', isThere ? '领取' : '去侧边栏');
    for (const step of [1, 2, 3]) this.show(`done${step}`, isThere);
    const lock = this.dict.lock?.get(Sprite);
    if (lock) lock.source = isThere ? 'lock-open' : 'lock';
  }

  yesBtn(): void {
    if (!this.state) {
      this.go();
      return;
    }
    // The state is not refreshed after the gift is taken, so a second tap would still arrive here;
    // the saved mark is what stops a second gift.
    if (User.get(UserData.EnterSidebar) === TAKEN) return;
    User.set(UserData.EnterSidebar, TAKEN);
    Event.emit(EventConst.hideLimitWelfareBtn);
    game.channel.emit('gamelog_Thinking', 'Sidebar_Reward', { state: 'collect' });
    this.close();
    rewardProgress();
  }

  /**
   * The hint to enter by the sidebar appears when there is no host, when it has no checkScene,
   * when the check fails and when the scene does not exist. The outcome of the jump itself is only
   * logged.
   */
  private go(): void {
    const host = douyin();
    const fail = () => TipManager.show('请从侧边栏进入游戏');
    if (!host?.checkScene) {
      fail();
      return;
    }
    const log = (result: unknown) => game.host.log('info', `[sidebar] ${JSON.stringify(result)}`);
    host.checkScene({
      ...sidebar,
      success: ({ isExist }) => {
        if (isExist) host.navigateToScene?.({ ...sidebar, success: log, fail: log });
        else fail();
      },
      fail,
    });
  }
}
