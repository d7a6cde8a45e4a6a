/** Passes the level for two keys. */
import { LevelEvent } from '../../../common/contract.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { Event, game, User } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';

const PRICE = 2;

export class Skip extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.close);
    this.bind('defineBtn', this.clickDefine);
  }

  clickDefine(): void {
    User.set(UserData.KEY, Math.max((User.get(UserData.KEY) ?? 0) - PRICE, 0));
    Event.emit(EventConst.KEY_UPDATE);
    // The screen keeps the time: the level itself may just be starting anew.
    User.getTempData('levelContent')?.parent?.after(0.3, () => game.channel.emit(LevelEvent.winShown));
    this.close();
  }
}
