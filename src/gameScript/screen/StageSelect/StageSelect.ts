/** The home screen: all stages as cards, six to a page, under seven category tabs. */

import type { TouchEvent } from '../../../engine/input/touch.ts';
import { EditBox } from '../../../engine/parts/EditBox.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { Toggle } from '../../../engine/parts/Toggle.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { Paging } from '../../../framework/component/Paging.ts';
import { AudioConst } from '../../../framework/constant/AudioConst.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { EPlatform } from '../../../framework/constant/editionOptions.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import {
  Audio,
  BMS,
  Event,
  game,
  LanguageManager,
  Platform,
  Popup,
  Scene,
  TipManager,
  User,
} from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { persist } from '../../../framework/utils/persist.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { VIVOAD } from '../../../framework/utils/VIVOADUtils.ts';
import { XMAD } from '../../../framework/utils/XMADUtils.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { Progress } from '../../Progress.ts';
import { TO_READ } from '../../popup/PrivacyPolicy/PrivacyPolicy.ts';
import { isOpenEdition, jumpToStage, pageChosen, placeIn, stagesOn, themePlayed } from '../../stages.ts';
import { editionParts, type Tools, toolsAtStart } from './editionParts.ts';
import { greyEnds, placeNumber } from './pageBar.ts';
import { SidePanel } from './SidePanel.ts';
import { turnCards } from './turnCards.ts';

const CARDS = 6;
/** Shortest way of a swipe that turns the page. */
const minLength = 50;
const CHEAT_TAPS = 8;

export class StageSelect extends BaseUI {
  private clickTimes = 0;
  /** Grows with every list asked for: the last one asked for is shown. */
  private request = 0;
  private paging: Paging | undefined;
  /** What the player has unlocked; no card shows before it is there. */
  private progress: Promise<void> = Promise.resolve();

  override onLoad(): void {
    super.onLoad();
    this.paging = this.dict.level?.get(Paging);
    if (this.paging) {
      this.paging.onPage = (page, pages) => {
        greyEnds(this.dict, page, pages);
        if (this.dict.level) turnCards(this.dict.level, page);
      };
    }
    this.bindButtons();
    this.node.on('end', this.touchEnd, { capture: true });
    this.node.on('cancel', this.touchEnd, { capture: true });
    this.initMainData().catch((error) => game.host.log('error', `[stages] the list did not come up: ${error}`));
  }

  override onEnable(): void {
    Event.on(EventConst.updateAllUnlock, this.updateAllUnlock, this);
    game.channel.on('updateAllUnlockBtn', this.updateAllUnlockBtn, this);
    game.channel.on('checkAllUnlock', () => this.checkAllUnlock(), this);
    game.channel.on('cheats', this.cheats, this);
    if (Platform.is(EPlatform.XIAOMI_ANDROID)) XMAD.showBannerFeed();
    if (Platform.is(EPlatform.VOZE)) VIVOAD.showCustomAd_1();
  }

  override onDisable(): void {
    super.onDisable();
    if (Platform.is(EPlatform.XIAOMI_ANDROID)) XMAD.removeBannerFeed();
    Platform.hideCustomAd();
    Platform.hideCustomAd_1();
    Platform.hideCustomAd_2();
    Audio.stopMusic();
  }

  // --- start --------------------------------------------------------------------------------------

  async initMainData(): Promise<void> {
    Audio.playMusic(AudioConst.BGM_MAIN);
    this.showParts(toolsAtStart());
    User.setTempData(TempData.POWER_TYPE, 1);
    this.progress = persist(
      () => this.loadProgress(),
      () => this.isValid,
    );
    await this.progress;
    if (!this.isValid) return;
    this.checkAllUnlock(true);
    await this.initView();
    this.judgeOpenAllUnlock();
    this.updateAllUnlockBtn();
    this.scheduleOnce(loadAhead, 1);
  }

  private async loadProgress(): Promise<void> {
    await Progress.prepare();
    const hot = BMS.getKey('HotLevel');
    game.globals.hotLevelArr = (await stagesOn(0, 0)).filter(({ stageID }) => hot.includes(Number(stageID)));
  }

  /** Opens on the card page with the level played last, or on the first one of a category. */
  async initView(): Promise<void> {
    User.setTempData(TempData.CURRENT_MODE, themePlayed());
    const page = pageChosen();
    await this.showList(page, page ? undefined : placeIn);
  }

  private showParts(tools: Tools): void {
    for (const [name, isShown] of editionParts(tools)) this.show(name, isShown);
    this.write('version', Platform.getConfig().version);
    const isTraditional = LanguageManager.instance.lan === 'tc';
    this.show('pageGroup_tw', isTraditional);
    this.show('previousPageBtn', !isTraditional);
    this.show('nextPageBtn', !isTraditional);
    placeNumber(this.dict);
  }

  private bindButtons(): void {
    const bind = (name: string, action: () => void) => {
      const tap = LimitRepeat(0.3, () => action.call(this));
      this.addBtnOn(name, () => tap());
    };
    bind('allUnlockBtn', () => Popup.show(PopupConst.LimitTimePlay));
    bind('limitedLevelBtn', () => Popup.show(PopupConst.LimitedLevel));
    bind('setBtn', () => Popup.show(PopupConst.SET));
    bind('privacyBtn', () => Popup.show(PopupConst.PRIVACY_POLICY, TO_READ));
    bind('moreGameBtn', () => Platform.showMoreGame());
    bind('gameBoxBtn', () => Platform.showBoxPortalAd());
    bind('modeBtn', () => this.dict.modeBtn?.get(SidePanel)?.toggle());
    bind('jumpBtn', this.jumpBtn);
    bind('searchBtn', this.searchBtn);
    bind('developBtn', this.developBtn);
    this.addBtnOn('cheats', () => this.clickCheats());
    for (const end of ['', '_tw']) {
      this.addBtnOn(`previousPageBtn${end}`, () => this.paging?.previousPage());
      this.addBtnOn(`nextPageBtn${end}`, () => this.paging?.nextPage());
    }
    for (const [i, tab] of this.tabs.entries()) tab.on('start', () => this.chooseMode(i));
    const typed = (name: string, action: () => void) => {
      const field = this.dict[name]?.get(EditBox);
      if (field) field.onDone = (_, isSubmitted) => isSubmitted && action.call(this);
    };
    typed('searchEditBox', this.searchBtn);
    typed('jumpEditBox', this.jumpBtn);
    typed('developEditBox', this.developBtn);
    const page = this.dict.jumpEditBox?.get(EditBox);
    if (page) page.onChange = () => placeNumber(this.dict);
    const noAd = this.dict.noAdSwitch?.get(Toggle);
    if (noAd) {
      noAd.on = Platform.isNoAD;
      noAd.onChange = (isOn) => {
        Platform.setNoAd(isOn);
      };
    }
  }

  // --- the list -----------------------------------------------------------------------------------

  private get tabs() {
    return (this.dict.layout?.children ?? []).filter(({ name }) => /^[0-6]$/.test(name));
  }

  /** Shows a category from its start, also in place of what a search has found in it. */
  chooseMode(page: number): void {
    Audio.playEffect('tab');
    void this.showList(page);
  }

  /** `placeOf` tells which place of the list the card page has to show. */
  private async showList(page: number, placeOf = (_: readonly ThemeRow[]) => 0): Promise<void> {
    User.setTempData('currentChoosePage', page);
    for (const tab of this.tabs) {
      const isChosen = tab.name === String(page);
      tab.zIndex = isChosen ? 2 : 0;
      const selected = tab.child('selected');
      if (selected) selected.active = isChosen;
    }
    await this.read(
      () => stagesOn(themePlayed(), page),
      (rows) => {
        this.paging?.initView(rows);
        const cardPage = Math.floor(placeOf(rows) / CARDS) + 1;
        if (cardPage > 1) this.paging?.jumpPage(cardPage);
      },
    );
  }

  /** Uses a list once it is there, unless another was asked for since. */
  private async read(list: () => Promise<ThemeRow[]>, use: (rows: ThemeRow[]) => void): Promise<void> {
    const request = ++this.request;
    const isWanted = () => request === this.request && this.isValid;
    await this.progress;
    const rows = await persist(list, isWanted);
    if (rows && isWanted()) use(rows);
  }

  /** Names that contain what was typed, from the main theme; an empty field brings the category back. */
  async searchBtn(): Promise<void> {
    const text = this.fieldText('searchEditBox');
    if (!text) {
      User.setTempData(TempData.CURRENT_MODE, 0);
      await this.initView();
      return;
    }
    await this.read(
      () => stagesOn(0, 0),
      (rows) => {
        const found = rows.filter(({ title }) => isNamed(String(title), text));
        if (!found.length) {
          TipManager.show('没有匹配到关卡名称');
          return;
        }
        User.setTempData(TempData.CURRENT_MODE, 0);
        this.paging?.initView(found);
      },
    );
  }

  jumpBtn(): void {
    const text = this.fieldText('jumpEditBox');
    if (!isIntNum(text)) return;
    this.paging?.jumpPage(Number.parseInt(text, 10));
    const field = this.dict.jumpEditBox?.get(EditBox);
    if (field) field.text = '';
    placeNumber(this.dict);
  }

  developBtn(): void {
    const text = this.fieldText('developEditBox');
    if (isIntNum(text)) jumpToStage(Number(text), () => this.node.after(0.5, () => Scene.loadScene(SceneConst.GAME)));
  }

  private fieldText = (name: string): string => this.dict[name]?.get(EditBox)?.text.trim() ?? '';

  touchEnd(event: TouchEvent): void {
    const [x, y] = [event.x - event.startX, event.y - event.startY];
    if (Math.hypot(x, y) <= minLength || Math.abs(x) <= Math.abs(y)) return;
    game.channel.emit(x > 0 ? 'previousPage' : 'nextPage');
  }

  // --- all levels for a day -----------------------------------------------------------------------

  /** Finds out whether a period runs, and waits for its end. */
  checkAllUnlock(atStart = false): void {
    this.unschedule(this.periodEnds);
    this.show('allUnlockBtn', AllUnlock.isOffered && !isOpenEdition());
    if (!AllUnlock.isOffered) return;
    if (!AllUnlock.isStarted) {
      User.set(UserData.isUseSecondDayAddTime, false);
      return;
    }
    if (AllUnlock.left() <= 0) {
      this.periodEnds();
      return;
    }
    User.setTempData(TempData.isAllUnlock, true);
    this.updateAllUnlock(true);
    if (atStart && !User.get(UserData.isUseSecondDayAddTime)) Popup.show(PopupConst.LoginSecondDay);
  }

  private readonly periodEnds = (): void => {
    AllUnlock.end();
    Event.emit(EventConst.updateAllUnlock, false);
    this.updateAllUnlockBtn();
  };

  /** The cards take their new locks; page and category stay. */
  updateAllUnlock(isRunning: boolean): void {
    this.show('allUnlockBtn', !isRunning && AllUnlock.isOffered && !isOpenEdition());
    this.unschedule(this.periodEnds);
    if (isRunning) this.scheduleOnce(this.periodEnds, AllUnlock.left());
    if (this.paging?.pages) this.paging.updateView();
  }

  updateAllUnlockBtn(): void {
    const fill = this.dict.unlockFill?.get(Sprite);
    if (fill) fill.fill = { way: 'right', share: Math.min(AllUnlock.videos / 3, 1) };
  }

  /** Whoever comes back from a level is offered all of them. */
  judgeOpenAllUnlock(): void {
    if (User.getTempData('isBack') && AllUnlock.isOffered && !AllUnlock.isRunning) Popup.show(PopupConst.LimitTimePlay);
    User.setTempData('isBack', false);
  }

  // --- for developers -----------------------------------------------------------------------------

  clickCheats(): void {
    this.clickTimes++;
    game.host.log('info', `[${this.clickTimes}]`);
    if (this.clickTimes < CHEAT_TAPS) return;
    this.clickTimes = 0;
    Popup.show(PopupConst.CHEATS);
  }

  cheats(): void {
    this.showParts('all');
  }
}

/** While the player looks at the cards, what a level and the first popups are made of comes along. */
function loadAhead(): void {
  const { assets } = game.stage;
  void assets?.preload('shell', ['sign-home', 'panel-orange', 'key-large']);
  void assets?.preload('common');
}

/** Whether a name contains what was typed, as it is written or as it is shown. */
const isNamed = (title: string, text: string): boolean =>
  title.includes(text) || game.stage.convertText(title).includes(game.stage.convertText(text));

/** The text begins with a whole number. */
const isIntNum = (text: string): boolean => !Number.isNaN(Number.parseInt(text, 10));
