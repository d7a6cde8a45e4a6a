/** After many tries: a friend may know better. */
import { Platform } from '../../../framework/services.ts';
import { ShellPopup } from '../ShellPopup.ts';

export class CryHelp extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('giveUpBtn', this.close);
    this.bind('shareBtn', () => {
      this.close();
      Platform.share();
    });
  }
}
