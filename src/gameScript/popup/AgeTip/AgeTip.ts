/** Tells for whom the game is meant. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { AgeTipType } from '../../../framework/constant/editionOptions.ts';
import { Platform } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Shows the age notice until its button closes it, and picks the picture that fits the configured
 * age.
 */
export class AgeTip extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('defineBtn', this.close);
    const picture = this.dict.age?.get(Sprite);
    // The prefab already carries the picture for 16, so only the other setting changes it.
    if (picture && Platform.getConfig().ageTipType === AgeTipType.AGE_12) picture.source = 'age12-wide';
  }
}
