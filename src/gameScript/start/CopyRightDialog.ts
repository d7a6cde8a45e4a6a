/** Tells whoever looks into the program whose it is. Players read it in the loading view. */
import { game, Platform } from '../../framework/services.ts';

export class CopyRightDialog {
  init(): void {
    const { registerPerson, registerNumber } = Platform.getConfig();
    game.host.log('info', `著作权人：${registerPerson}，登记号：${registerNumber}`);
  }
}
