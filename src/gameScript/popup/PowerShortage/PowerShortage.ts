/** Sells stamina for a video. Opened by a level that costs more than there was, it also pays for that level. */
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import { BMS, Event, LanguageManager, Scene, TipManager, User } from '../../../framework/services.ts';
import { reportCode } from '../../report.ts';
import { Stamina } from '../../Stamina.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * The temp value `POWER_TYPE` decides how this popup behaves: 0 means it stands at the gate of a
 * level, anything else that it only sells stamina. Both buttons read it through `isGate` when they
 * are pressed or paid for, and set it to 1 once the gate is dealt with.
 */
export class PowerShortage extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.clickGiveUp);
    this.bind('videoBtn', this.clickVideo);
    this.write('amount', `x${BMS.getKey('BuchongTiLi')}`);
  }

  clickVideo(): void {
    reportCode('btn025');
    const watched = () => {
      reportCode('rewarde_btn006');
      const gained = BMS.getKey('BuchongTiLi');
      TipManager.show(LanguageManager.formatStr('体力+%d', gained));
      // `isGate()` has to be asked before `POWER_TYPE` becomes 1 below, or the level would not be
      // paid for.
      Stamina.gain(gained, isGate());
      Event.emit(EventConst.POWER_EFFECT, true);
      this.close();
      User.setTempData(TempData.POWER_TYPE, 1);
    };
    this.videos.ask({ watched, always: true });
  }

  clickGiveUp(): void {
    // With enough stamina after all, giving up just closes the popup.
    if (isGate() && !Stamina.isEnough()) {
      User.setTempData(TempData.POWER_TYPE, 1);
      Scene.loadScene(SceneConst.LEVEL_SELECT);
    }
    this.close();
  }
}

const isGate = (): boolean => User.getTempData(TempData.POWER_TYPE) === 0;
