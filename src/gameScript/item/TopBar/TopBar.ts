/** The bar at the top of lists: its back button tells the screen that the player wants to leave. */
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { Event } from '../../../framework/services.ts';

export class TopBar extends BaseUI {
  override onLoad(): void {
    super.onLoad();
    this.addBtnOn('backBtn', () => Event.emit(EventConst.CLICK_BACK));
  }
}
