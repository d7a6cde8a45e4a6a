/** Shows the tip or the answer of a level: words, or a picture that the level brings. A tip leads on to the answer. */
import { LevelEvent } from '../../../common/contract.ts';
import { doubleFingerScaleCtl } from '../../../common/hands/doubleFingerScaleCtl.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { instantiate, sprite } from '../../../engine/scene/prefab.ts';
import { BLEED } from '../../../framework/base/look.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import { Audio, ConfigUtils, Event, game, Platform, Popup, Res, User } from '../../../framework/services.ts';
import { reportLevel } from '../../report.ts';
import { levelOf } from '../../screen/Game/LevelHost.ts';
import { isOpenEdition, selectedRow } from '../../stages.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Serves as both tip and answer: the temp value `tipsType` is read on loading and decides which.
 * The words come from the level itself for a new kind of tip, else from the hints of the selected
 * stage, where they may call for a picture instead. From a tip, `yesBtn` leads on to the answer,
 * after a video if one is asked for; the tip then closes and a second popup of this class opens.
 * The level is paused for as long as either is enabled.
 */
const TIP = 'kelta_vok/prefab/tips/kelta_vok_tip';
const ANSWER_TINT = 0xddf0fb;
/** Around white letters on blue. */
const ANSWER_INK = '#2F5285';
/** The close button when no other stands beside it. */
const ALONE = [380, 112] as const;
/** The answer picture of this stage is drawn too large. */
const SMALLER = { stageID: -22841, scale: 0.8 };
/** How much lower or higher things stand around a picture. */
const FOR_PICTURE = { panel: [724, 884], ribbon: 200, buttons: -162 } as const;

export class Tip extends ShellPopup {
  protected override readonly hasAd = true;
  private isAnswer = false;

  override onLoad(): void {
    super.onLoad();
    this.bind('noBtn', this.noBtn);
    this.bind('yesBtn', this.yesBtn);
    // Has to be known before `initView`, which chooses the looks and the source of the words by
    // it.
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
    // Tied to disabling rather than to a button, so the level goes on whichever way the popup
    // closes.
    game.channel.emit(LevelEvent.resume);
  }

  initView(): void {
    const comesFromLevel = !this.isAnswer && Boolean(User.getTempData('newtips'));
    // Data given to the popup means that the answer costs no video; `yesBtn` reads this back from
    // whether the sign is shown.
    this.show('video', !this._data);
    if (this.isAnswer || comesFromLevel) this.showOnlyClose();
    if (this.isAnswer) this.dressAsAnswer();
    // The level's own tip needs no loading. A level without one, or with an empty one, gets the
    // words for no tip.
    if (comesFromLevel) this.write('text', levelOf(User.getTempData('levelContent'))?.func_getTips?.() || '没有提示了');
    else void this.readRow();
    Audio.playEffect('hint');
    reportLevel('Level_Tips');
  }

  yesBtn(): void {
    if (!this.dict.video?.active) {
      this.sucYes();
      return;
    }
    // The timer is stopped before the video and started again here only if the video is refused.
    // Once it was watched, closing the answer with `noBtn` restores the time.
    Event.emit(EventConst.StopTimer);
    this.videos.ask({
      scene: 'answer',
      watched: () => this.sucYes(),
      refused: () => Event.emit(EventConst.restoreTime),
    });
  }

  noBtn(): void {
    Event.emit(EventConst.restoreTime);
    if (!this.isAnswer && isOpenEdition()) Event.emit(EventConst.checkFullAd);
    this.close(false);
  }

  /** The answer follows in a popup of its own, unless the player has left the level by then. Whoever has closed the tip finds it at its button. */
  private sucYes(): void {
    if (!this.enabled) {
      game.channel.emit('initTipView');
      return;
    }
    this.close(false);
    // The wait hangs on the parent of the level's content, since this popup is already closing.
    // `tipsType` must be 1 before the new popup is shown, because its `onLoad` reads it.
    User.getTempData('levelContent')?.parent?.after(0.4, () => {
      User.setTempData('tipsType', 1);
      game.channel.emit('initTipView');
      Popup.show(PopupConst.TIP, undefined, false);
    });
  }

  private async readRow(): Promise<void> {
    const row = await selectedRow();
    if (!row) return;
    // A failed load becomes `undefined`, which leads to the request to try again; hints that
    // loaded but hold no words lead to the words for no tip.
    const hints = await ConfigUtils.hintsOf(row).catch(() => undefined);
    // The popup may have been destroyed while the hints were loading.
    if (!this.isValid) return;
    if (!hints) {
      this.write('text', '没有加载出来，请再试一次');
      return;
    }
    const text = String((this.isAnswer ? hints.answer : hints.tips) ?? '');
    // 'img' anywhere in the text asks for a picture, and the text itself is then not shown.
    if (text.includes('img')) await this.showPicture();
    else this.write('text', text || '没有提示了');
  }

  private async showPicture(): Promise<void> {
    const { img, window, panel, ribbon, yesBtn, noBtn } = this.dict;
    const stageID = User.getTempData(TempData.CURRENT_LEVEL_ID) ?? 0;
    const name = `${stageID}${this.isAnswer ? '' : '-tip'}`;
    // A stage may also bring no more than a picture of that name.
    const plain = sprite(`${TIP}-picture`, { picture: `f${Math.abs(stageID)}/${name}` });
    // The prefab comes first and the plain picture stands in if it fails to load. For the tip of
    // stage -22841 the name is '-22841-tip', and the plain picture is 'f22841/-22841-tip'.
    const picture = instantiate(await Res.load(TIP + name).catch(() => plain));
    if (!this.isValid) return;
    const scale = this.isAnswer && stageID === SMALLER.stageID ? SMALLER.scale : 1;
    picture.scale = scale;
    img?.addChild(picture);
    const hand = window?.get(doubleFingerScaleCtl);
    // The control gets the same scale as the picture, so that both start alike: 0.8 for the one
    // answer drawn too large, else 1.
    if (hand) Object.assign(hand, { map: picture, minScale: scale, defaultScaling: scale });
    this.show('textBg', false);
    this.show('guest', false);
    this.show('imgBg', true);
    this.show('imgText', true);
    panel?.setSize(...FOR_PICTURE.panel);
    // These are shifts, not places, so this may run only once for each popup: the ribbon goes from
    // 212 to 412, the buttons from -284 to -446.
    if (ribbon) ribbon.y += FOR_PICTURE.ribbon;
    for (const button of [yesBtn, noBtn]) if (button) button.y += FOR_PICTURE.buttons;
  }

  private showOnlyClose(): void {
    const { noBtn } = this.dict;
    this.show('yesBtn', false);
    if (!noBtn) return;
    const [width, height] = ALONE;
    noBtn.x = 0;
    noBtn.setSize(width, height);
    // The pictures of the button reach beyond it by `BLEED` on each side, so they need a size of
    // their own.
    for (const part of ['base', 'face/plate']) noBtn.child(part)?.setSize(width + 2 * BLEED, height + 2 * BLEED);
  }

  private dressAsAnswer(): void {
    const { panel, band, guest, textBg, ribbonText } = this.dict;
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
    const title = ribbonText?.get(Label);
    // The outline grows with the letters: a font size of 50 gives a width of 10.
    if (title) title.style = { outline: { colour: ANSWER_INK, width: title.fontSize * 0.2 } };
  }
}
