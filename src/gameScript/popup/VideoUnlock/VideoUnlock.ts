/** Opens one locked level for a video or a free unlock; a second button counts a video towards all levels. */
import { Label } from '../../../engine/parts/Label.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { ShuShuConst } from '../../../framework/constant/ShuShuConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { User } from '../../../framework/services.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { reportCode, reportEvent } from '../../report.ts';
import { sellStage } from '../../sellStage.ts';
import { banner } from '../../stages.ts';
import { countVideo } from '../LimitTimePlay/LimitTimePlay.ts';
import { ShellPopup } from '../ShellPopup.ts';

/** The button is green when it costs nothing. */
const FREE = { base: 'button-green', 'face/plate': 'button-green-face' };

export class VideoUnlock extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('yesBtn', this.yesBtn);
    this.bind('unlockBtn', this.unlockBtn);
    this.bind('noBtn', this.close);
    this.initView();
  }

  initView(): void {
    const { unlockBtn, noBtn, img } = this.dict;
    this.show('unlockBtn', AllUnlock.isOffered);
    // The two buttons change places only while the offer for all levels stands; otherwise `noBtn`
    // keeps the place the layout gave it. The old place is noted first, since the next line
    // overwrites it.
    if (AllUnlock.isOffered && unlockBtn && noBtn) {
      const [x, y] = [noBtn.x, noBtn.y];
      noBtn.setPosition(unlockBtn.x, unlockBtn.y);
      unlockBtn.setPosition(x, y);
    }
    this.write('amount', `${AllUnlock.videos}/${AllUnlock.needed}`);
    const picture = img?.get(Sprite);
    if (picture) picture.source = banner(User.getTempData(TempData.CURRENT_LEVEL_ID) ?? 0);
    const isFree = Boolean(User.get(UserData.FreeUnlockTimes));
    this.show('videoIcon', !isFree);
    this.show('tipText', isFree);
    // What follows dresses the button for a free unlock; the ordinary look comes with the layout.
    if (!isFree) return;
    this.write('tipText', '免费解锁次数（1/1）');
    for (const [part, face] of Object.entries(FREE)) {
      const plate = this.dict.yesBtn?.child(part)?.get(Sprite);
      if (plate) plate.source = face;
    }
    const words = this.dict.yesBtn?.find('caption')?.get(Label);
    // Only the colour of the outline changes. A width already set wins over the 0, which serves a
    // label that had no outline.
    if (words) words.style = { outline: { width: 0, ...words.style.outline, colour: '#396339' } };
  }

  yesBtn(): void {
    // Prepared before any video starts; the function it returns completes the sale and is called
    // only once the level is paid for.
    const sold = sellStage(this);
    // `initView` hid the icon if there was a free unlock, so the button does what it showed,
    // without asking the stored count again.
    if (!this.dict.videoIcon?.active) {
      reportEvent(ShuShuConst.reward_btn_click, { scene: 'unlocklevel' });
      // The free unlock is used up before the level is opened.
      User.set(UserData.FreeUnlockTimes, 0);
      sold();
      return;
    }
    const watched = () => {
      reportCode('rewarde_btn012');
      sold();
    };
    this.videos.ask({ scene: 'unlocklevel', watched, always: true });
  }

  unlockBtn(): void {
    const watched = () => {
      const hasStarted = countVideo();
      // The popup stays open for further videos, so the count is written anew; it closes only when
      // `countVideo` says that something has started.
      this.write('amount', `${AllUnlock.videos}/${AllUnlock.needed}`);
      if (hasStarted) this.close();
    };
    this.videos.ask({ scene: 'unlockalllevel', watched, always: true });
  }
}
