/** Music and effects, on or off. */
import { ShellPopup } from '../ShellPopup.ts';

export class Settings extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('noBtn', this.close);
  }
}
