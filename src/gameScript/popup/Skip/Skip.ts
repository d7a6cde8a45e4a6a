/** Passes the level for two keys. */
import { LevelEvent } from '../../../common/contract.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { Event, game, Scene, User } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';

const PRICE = 2;

export class Skip extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.close);
    this.bind('defineBtn', this.clickDefine);
  }

  clickDefine(): void {
    this.close();
    // Meanwhile the level was won, or left: there is nothing to pass any more.
    if (User.getTempData(TempData.IS_WIN) || Scene.getCurrentScene() !== SceneConst.GAME) return;
    User.set(UserData.KEY, Math.max((User.get(UserData.KEY) ?? 0) - PRICE, 0));
    Event.emit(EventConst.KEY_UPDATE);
    // The screen keeps the time: the level itself may just be starting anew.
    User.getTempData('levelContent')?.parent?.after(0.3, () => game.channel.emit(LevelEvent.winShown));
  }
}
