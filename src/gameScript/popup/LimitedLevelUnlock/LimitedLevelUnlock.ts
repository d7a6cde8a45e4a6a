/** Opens one of the limited levels for coins. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { ShuShuConst } from '../../../framework/constant/ShuShuConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import { game, Popup, TipManager, User } from '../../../framework/services.ts';
import { LimitedCoins } from '../../item/limitedCoins.ts';
import { sellStage } from '../../sellStage.ts';
import { banner } from '../../stages.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * The prefab's label spells out X3 by itself, so a new price has to be changed there as well.
 */
const PRICE = 3;

/**
 * Sells the level whose id lies in the temporary data. A purchase goes in one direction: check the
 * coins, take them, show the rest, report, then hand over to sellStage.
 */
export class LimitedLevelUnlock extends ShellPopup {
  protected override readonly hasAd = true;
  /**
   * Set by the first paid tap and not reset, so further taps on this popup cost nothing.
   */
  private isBought = false;

  override onLoad(): void {
    super.onLoad();
    this.bind('yesBtn', this.yesBtn);
    this.bind('noBtn', this.close);
    this.bind('otherBtn', () => {
      this.close();
      Popup.show(PopupConst.LimitedLevel);
    });
    // Opened without data, the popup counts as not main and hides the way to the other limited
    // levels.
    const isMain = (this._data as { isMain?: boolean } | undefined)?.isMain ?? false;
    this.show('otherBtn', isMain);
    this.write('limitedCoin', String(LimitedCoins.count));
    const picture = this.dict.img?.get(Sprite);
    if (picture) picture.source = banner(stage());
    game.channel.emit('gamelog_Thinking', ShuShuConst.LimitedLevelPage, { enter: isMain ? 'unlockbtn' : 'mainbtn' });
  }

  yesBtn(): void {
    if (this.isBought) return;
    // Exactly 3 coins are enough and leave 0; with 2 the player gets a hint and nothing is taken.
    if (LimitedCoins.count < PRICE) {
      TipManager.show('金币不足!');
      return;
    }
    this.isBought = true;
    LimitedCoins.count -= PRICE;
    this.write('limitedCoin', String(LimitedCoins.count));
    game.channel.emit('gamelog_Thinking', ShuShuConst.Level_Unlock, { lvid: stage() });
    // sellStage returns a function, which is run at once.
    sellStage(this)();
  }
}

/**
 * Falls back to 0 when no level has been chosen.
 */
const stage = (): number => User.getTempData(TempData.CURRENT_LEVEL_ID) ?? 0;
