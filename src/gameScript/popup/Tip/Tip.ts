/** Shows the tip or the answer of a level: words, or a picture that the level brings. A tip leads on to the answer. */
import { LevelEvent } from '../../../common/contract.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { instantiate } from '../../../engine/scene/prefab.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import { Event, game, Platform, Popup, Res, User } from '../../../framework/services.ts';
import { reportLevel } from '../../report.ts';
import { levelOf } from '../../screen/Game/LevelHost.ts';
import { selectedRow } from '../../stages.ts';
import { ShellPopup } from '../ShellPopup.ts';

const TIP = 'kelta_vok/prefab/tips/kelta_vok_tip';
const ANSWER_TINT = 0xddf0fb;
/** How much lower or higher things stand around a picture. */
const FOR_PICTURE = { panel: [724, 884], ribbon: 200, buttons: -162 } as const;

export class Tip extends ShellPopup {
  private isAnswer = false;

  override onLoad(): void {
    super.onLoad();
    this.bind('noBtn', this.noBtn);
    this.bind('yesBtn', this.yesBtn);
    this.isAnswer = User.getTempData('tipsType') === 1;
    this.initView();
  }

  override onEnable(): void {
    super.onEnable();
    if (Platform.getConfig().version.includes('voze')) Event.emit(EventConst.checkFullAd);
    game.channel.emit(LevelEvent.pause);
  }

  override onDisable(): void {
    super.onDisable();
    game.channel.emit(LevelEvent.resume);
  }

  initView(): void {
    const comesFromLevel = !this.isAnswer && Boolean(User.getTempData('newtips'));
    this.show('video', !this._data);
    if (this.isAnswer || comesFromLevel) this.showOnlyClose();
    if (this.isAnswer) this.dressAsAnswer();
    if (comesFromLevel) this.write('text', levelOf(User.getTempData('levelContent'))?.func_getTips?.() || '没有提示了');
    else void this.readRow();
    reportLevel('Level_Tips');
  }

  yesBtn(): void {
    if (!this.dict.video?.active) {
      this.sucYes();
      return;
    }
    Event.emit(EventConst.StopTimer);
    this.videos.ask({
      scene: 'answer',
      watched: () => this.sucYes(),
      refused: () => Event.emit(EventConst.restoreTime),
    });
  }

  noBtn(): void {
    Event.emit(EventConst.restoreTime);
    const { version } = Platform.getConfig();
    if (!this.isAnswer && /uvd|voze/.test(version)) Event.emit(EventConst.checkFullAd);
    this.close(false);
  }

  /** The answer follows in a popup of its own, unless the player has left the level by then. */
  private sucYes(): void {
    this.close(false);
    User.getTempData('levelContent')?.after(0.4, () => {
      User.setTempData('tipsType', 1);
      game.channel.emit('initTipView');
      Popup.show(PopupConst.TIP, undefined, false);
    });
  }

  private async readRow(): Promise<void> {
    const row = await selectedRow();
    if (!row || !this.isValid) return;
    const text = this.isAnswer ? row.answer : row.tips;
    if (text.includes('img')) await this.showPicture();
    else this.write('text', text || '没有提示了');
  }

  private async showPicture(): Promise<void> {
    const { img, panel, ribbon, yesBtn, noBtn } = this.dict;
    const stageID = User.getTempData(TempData.CURRENT_LEVEL_ID);
    const prefab = await Res.load(`${TIP}${stageID}${this.isAnswer ? '' : '-tip'}`);
    if (!this.isValid) return;
    img?.addChild(instantiate(prefab));
    this.show('textBg', false);
    this.show('guest', false);
    this.show('imgBg', true);
    this.show('imgText', true);
    panel?.setSize(...FOR_PICTURE.panel);
    if (ribbon) ribbon.y += FOR_PICTURE.ribbon;
    for (const button of [yesBtn, noBtn]) if (button) button.y += FOR_PICTURE.buttons;
  }

  private showOnlyClose(): void {
    this.show('yesBtn', false);
    if (this.dict.noBtn) this.dict.noBtn.x = 0;
  }

  private dressAsAnswer(): void {
    const { panel, band, guest, textBg } = this.dict;
    const pictures = [
      [panel, 'panel-blue'],
      [band, 'ribbon-blue'],
      [guest, 'guest-answer'],
    ] as const;
    for (const [node, picture] of pictures) {
      const sprite = node?.get(Sprite);
      if (sprite) sprite.source = picture;
    }
    if (textBg) textBg.tint = ANSWER_TINT;
    this.show('bulb', false);
    this.write('ribbonText', '答案');
  }
}
