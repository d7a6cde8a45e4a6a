/** For developers: which stage is on the screen, in which edition, and two ways to another one. */
import { EditBox } from '../../../engine/parts/EditBox.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { ConfigUtils, game, Platform } from '../../../framework/services.ts';
import { levelInfo } from '../../report.ts';

export class DeveloperStrip extends BaseUI {
  override onLoad(): void {
    super.onLoad();
    this.addBtnOn('developBtn', () => this.jump(this.typed('developID')));
    this.addBtnOn('screenshotBtn', () => game.globals.levelScreenshot?.showUi());
    this.addBtnOn('orderBtn', () => {
      const order = this.typed('orderID');
      if (order) ConfigUtils.getLevelIDByIndex(levelInfo().mode, order, (stageID) => this.jump(stageID));
    });
  }

  /** Shows the strip with what is played now. */
  tell(stageID: number): void {
    this.node.active = true;
    const { version, flag } = Platform.getConfig();
    this.write('levelID', `[${stageID}]`);
    this.write('bms', `[bms: ${version}]`);
    this.write('flag', `[flag: ${flag}]`);
  }

  private jump(stageID: number): void {
    if (stageID) game.channel.emit('jumpDevLevel', stageID);
  }

  /** 0 for a field without a number. */
  private typed(name: string): number {
    return Number.parseInt(this.dict[name]?.get(EditBox)?.text ?? '', 10) || 0;
  }
}
