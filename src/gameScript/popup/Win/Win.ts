/** After a win: a picture of what was done, a key for a video, and the way on. */
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { ShuShuConst } from '../../../framework/constant/ShuShuConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { Audio, BMS, ConfigUtils, Event, game, Platform, Popup, Scene, User } from '../../../framework/services.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { LimitedCoins } from '../../item/limitedCoins.ts';
import { getIsMistakeByChance } from '../../openingCosts.ts';
import { levelInfo, reportCode, reportEvent, reportLevel } from '../../report.ts';
import { banner, hasLimited, placeAfter, selectedRow, stagePlayed } from '../../stages.ts';
import { Themes } from '../../Themes.ts';
import { ShellPopup } from '../ShellPopup.ts';

/** What the game screen gives to the popup. */
export interface WinData {
  /** Plays the level again. */
  replay: () => void;
}

/** Middle of what matters in a level's picture, above the middle of the screen. */
const MIDDLE = 105;
/** Width of a card's picture for its height. */
const CARD = 302 / 180;

export class Win extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    const next = LimitRepeat(1, () => {
      this.clickNext().catch((error) => game.host.log('error', `[win] the next level was not found: ${error}`));
    });
    this.addBtnOn('nextBtn', () => next());
    this.bind('videoBtn', this.clickVideo);
    this.bind('homeBtn', () => Scene.loadScene(SceneConst.StageSelect));
    this.bind('restartBtn', this.clickRestart);
    this.bind('moreModeBtn', () => Popup.show(PopupConst.MoreMode, undefined, false));
    this.show('moreModeBtn', BMS.checkKey('ReturnTheme'));
    this.bind('shareBtn', this.clickShare);
    this.bind('gouRoot', () => this.show('gou', !this.dict.gou?.active));
    Audio.playEffect('win');
    this.initView();
    const { leftAd, rightAd } = this.dict;
    if (leftAd) Platform.showCustomAd1(leftAd);
    if (rightAd) Platform.showCustomAd2(rightAd);
  }

  initView(): void {
    const { lv, mode } = levelInfo();
    const stageID = User.getTempData(TempData.CURRENT_LEVEL_ID) ?? 0;
    if (!game.globals.first) {
      game.globals.first = true;
      reportEvent(ShuShuConst.ChooseFirstModel);
    }
    const card = this.dict.img?.get(Sprite);
    if (card) card.source = banner(stageID);
    this.showTick(mode, lv);
    this.showShare();
    reportCode('page007');
    reportLevel('Level_Win');
    this.showPhoto();
    if (hasLimited()) this.payCoin(stageID);
    this.scheduleOnce(() => void this.judgeNewMode(), 0.3);
  }

  /** To the next level; before a horror level its warning comes first. */
  async clickNext(): Promise<void> {
    if (this.videos.isBusy) return;
    if (this.dict.gou?.active && this.dict.tip?.active) {
      this.clickVideo();
      return;
    }
    const place = await stagePlayed();
    const row = place.rows[placeAfter(place, place.at)];
    if (!this.enabled) return;
    if (String(row?.tag) === '3' && BMS.checkKey('isTerror')) {
      User.setTempData('winTerror', true);
      Popup.show(PopupConst.TerrorTip);
    } else this.nextCb();
  }

  clickVideo(): void {
    reportCode('btn023');
    const watched = () => {
      reportCode('rewarde_btn005');
      User.set(UserData.KEY, (User.get(UserData.KEY) ?? 0) + 1);
      Event.emit(EventConst.KEY_EFFECT);
      if (this.enabled) this.nextCb();
    };
    // without a video the tick would keep the player here
    this.videos.ask({ watched, refused: () => this.show('gou', false), always: true });
  }

  clickRestart(): void {
    this.close();
    (this._data as WinData | undefined)?.replay();
  }

  /** Shares the game, or on hosts that record the play what they have recorded. */
  clickShare(): void {
    if (Platform.getConfig().hasShare) Platform.share();
    else Platform.shareRecordCap(() => {});
  }

  private nextCb(): void {
    this.close();
    Event.emit(EventConst.CLICK_NEXT);
  }

  /** The tick that turns the way on into a key for a video. */
  private showTick(mode: number, lv: number): void {
    const from = BMS.getKey('freekeylv');
    const isOffered = mode === 0 && from > 0 && lv >= from;
    this.show('tip', isOffered);
    this.show('gouRoot', isOffered);
    this.show('gou', isOffered && getIsMistakeByChance(BMS.getKey('freekeychance')));
  }

  private showShare(): void {
    const { hasRecord, hasShare } = Platform.getConfig();
    this.show('shareBtn', Boolean(hasRecord || hasShare));
    if (hasShare) this.write('shareText', '一键炫耀');
  }

  /** The level as it was left, with its name below. */
  private showPhoto(): void {
    const { screenshot, shot, window } = this.dict;
    const picture = game.globals.screenShotPicture;
    const sprite = shot?.get(Sprite);
    if (shot && sprite && window && picture) {
      const scale = window.width / picture.width;
      shot.setSize(picture.width * scale, picture.height * scale);
      shot.y = -(game.globals.screenShotMiddle ?? MIDDLE) * scale;
      sprite.picture = picture;
    } else if (shot && sprite && window) {
      // The level was passed before it could be photographed.
      shot.setSize(window.height * CARD, window.height);
      sprite.source = banner(User.getTempData(TempData.CURRENT_LEVEL_ID) ?? 0);
    }
    selectedRow().then(
      (row) => {
        if (row && this.isValid) this.write('photoText', row.title);
      },
      () => {},
    );
    if (!screenshot) return;
    const { y } = screenshot;
    screenshot.y = y + 500;
    screenshot.tween().delay(0.2).to(0.35, { y }, { ease: 'bounceOut' }).start();
  }

  /** The first win of each stage gives a coin. */
  private payCoin(stageID: number): void {
    const paid = User.get(UserData.LimitedCoinGetLevel) ?? [];
    if (!paid.includes(stageID)) {
      Audio.playEffect('coin');
      User.set(UserData.LimitedCoinGetLevel, [...paid, stageID]);
      LimitedCoins.count++;
      const reward = this.dict.limitedCoinReward;
      if (reward) reward.active = true;
      reward?.tween().by(0.8, { y: 40, opacity: -255 }).start();
    }
    this.show('limitedCoinPanel', true);
    this.write('limitedCoin', String(LimitedCoins.count));
  }

  /** Offers a theme that is still closed, at the levels that the operator names. */
  private async judgeNewMode(): Promise<void> {
    const wanted = BMS.getKey('UnlockThemeList');
    if (!wanted.length) return;
    const there = (await ConfigUtils.themes().catch(() => [])).map(({ theme }) => Number(theme));
    // who looks at something else already is not interrupted
    if (!this.enabled || Popup.names.at(-1) !== PopupConst.WIN) return;
    const candidate = wanted.find((theme) => there.includes(theme) && !Themes.isUnlocked(theme));
    const { lv, mode } = levelInfo();
    const [first = 0, period = 0] = BMS.getKey(mode === 0 ? 'UnlockThemeMainLv' : 'UnlockThemeSubLv');
    if (candidate === undefined || !first || lv < first) return;
    if (lv !== first && (!period || (lv - first) % period)) return;
    Themes.offered = candidate;
    Popup.show(PopupConst.UnlockNewMode);
  }
}
