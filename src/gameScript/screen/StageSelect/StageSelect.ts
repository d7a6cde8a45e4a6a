/** The home screen: all stages as cards, six to a page, under seven category tabs. */

import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Button } from '../../../engine/parts/Button.ts';
import { EditBox } from '../../../engine/parts/EditBox.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { Toggle } from '../../../engine/parts/Toggle.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { Paging } from '../../../framework/component/Paging.ts';
import { AudioConst } from '../../../framework/constant/AudioConst.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { EPlatform, PrivacyPolicyType } from '../../../framework/constant/editionOptions.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import {
  Audio,
  BMS,
  ConfigUtils,
  Event,
  game,
  Platform,
  Popup,
  Scene,
  TipManager,
  User,
} from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { VIVOAD } from '../../../framework/utils/VIVOADUtils.ts';
import { XMAD } from '../../../framework/utils/XMADUtils.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { Progress } from '../../Progress.ts';
import { hasLimited, jumpToStage, stagesOn, themePlayed } from '../../stages.ts';
import { turnCards } from './turnCards.ts';

const CARDS = 6;
/** Shortest way of a swipe that turns the page. */
const minLength = 50;
const CHEAT_TAPS = 8;
const PANEL_WAY = 135;
/** Tools that the web edition and developers see. */
const SEARCH = ['testVersion', 'noAd', 'jumpBtn', 'searchBtn', 'jumpEditBox', 'searchEditBox'];
const JUMP = ['developEditBox', 'developBtn'];
const HOST_BUTTONS = ['moreGameBtn', 'gameBoxBtn', 'privacyBtn'];

export class StageSelect extends BaseUI {
  private choosePage = 0;
  private clickTimes = 0;
  private openModeList = false;
  private isAnim = false;
  /** Grows with every list asked for: the last one asked for is shown. */
  private request = 0;
  private paging: Paging | undefined;

  override onLoad(): void {
    super.onLoad();
    this.paging = this.dict.level?.get(Paging);
    if (this.paging) this.paging.onPage = (page, pages) => this.pageShown(page, pages);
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
    Audio.playMusic(undefined);
  }

  // --- start --------------------------------------------------------------------------------------

  async initMainData(): Promise<void> {
    Audio.playMusic(AudioConst.BGM_MAIN);
    this.showTools();
    const themes = await ConfigUtils.themes();
    User.setTempData(TempData.CURRENT_ALL_MODE, themes);
    await Progress.prepare(themes);
    User.setTempData(TempData.POWER_TYPE, 1);
    const hot = BMS.getKey('HotLevel');
    game.globals.hotLevelArr = (await stagesOn(0, 0)).filter(({ stageID }) => hot.includes(Number(stageID)));
    if (!this.isValid) return;
    this.checkAllUnlock(true);
    await this.initView();
    this.judgeOpenAllUnlock();
    this.updateAllUnlockBtn();
  }

  /** Opens on the card page with the level played last, or on the first one of a category. */
  async initView(): Promise<void> {
    User.setTempData(TempData.CURRENT_MODE, themePlayed());
    const page = User.getTempData('currentChoosePage') ?? 0;
    const played = User.getTempData(TempData.CURRENT_LEVEL) ?? 1;
    await this.showList(page, page ? 1 : Math.ceil(played / CARDS));
  }

  /** Buttons and texts that only some editions have. */
  private showTools(): void {
    const { version, flag, hasMoreGame, hasCustomerService, privacyPolicyType } = Platform.getConfig();
    const isWeb = Platform.is(EPlatform.WEB);
    const isDeveloper = Boolean(User.getTempData('cheats'));
    for (const name of SEARCH) this.show(name, isWeb || isDeveloper);
    for (const name of JUMP) this.show(name, isWeb);
    this.write('version', version);
    this.show('cheats', BMS.checkKey('GM'));
    this.show('modeBtn', BMS.checkKey('Sidebar'));
    this.show('privacyBtn', privacyPolicyType !== PrivacyPolicyType.NO);
    this.show('moreGameBtn', Boolean(hasMoreGame));
    this.show('gameBoxBtn', version.includes('voze'));
    this.show('customerService', Boolean(hasCustomerService));
    this.show('limitedLevelBtn', flag.includes('tt') && hasLimited());
    if (isWeb) for (const name of HOST_BUTTONS) this.show(name, false);
  }

  private bindButtons(): void {
    const bind = (name: string, action: () => void) => {
      const tap = LimitRepeat(0.3, () => action.call(this));
      this.addBtnOn(name, () => tap());
    };
    bind('allUnlockBtn', () => Popup.show(PopupConst.LimitTimePlay));
    bind('limitedLevelBtn', () => Popup.show(PopupConst.LimitedLevel));
    bind('setBtn', () => Popup.show(PopupConst.SET));
    bind('privacyBtn', () => Popup.show(PopupConst.PRIVACY_POLICY));
    bind('moreGameBtn', () => Platform.showMoreGame());
    bind('gameBoxBtn', () => Platform.showBoxPortalAd());
    bind('modeBtn', this.modeBtn);
    bind('jumpBtn', this.jumpBtn);
    bind('searchBtn', this.searchBtn);
    bind('developBtn', this.developBtn);
    this.addBtnOn('cheats', () => this.clickCheats());
    this.addBtnOn('previousPageBtn', () => this.paging?.previousPage());
    this.addBtnOn('nextPageBtn', () => this.paging?.nextPage());
    for (const [i, tab] of this.tabs.entries()) tab.on('start', () => this.chooseMode(i));
    const typed = (name: string, action: () => void) => {
      const field = this.dict[name]?.get(EditBox);
      if (field) field.onDone = (_, isSubmitted) => isSubmitted && action.call(this);
    };
    typed('searchEditBox', this.searchBtn);
    typed('jumpEditBox', this.jumpBtn);
    typed('developEditBox', this.developBtn);
    const noAd = this.dict.noAdSwitch?.get(Toggle);
    if (noAd) {
      noAd.on = Platform.isNoAD;
      noAd.onChange = (isOn) => {
        Platform.isNoAD = isOn;
      };
    }
  }

  // --- the list -----------------------------------------------------------------------------------

  private get tabs() {
    return (this.dict.layout?.children ?? []).filter(({ name }) => /^[0-6]$/.test(name));
  }

  chooseMode(page: number): void {
    if (page === this.choosePage) return;
    Audio.playEffect('tab');
    this.showList(page, 1).catch((error) => game.host.log('error', `[stages] page ${page}: ${error}`));
  }

  private async showList(page: number, cardPage: number): Promise<void> {
    this.choosePage = page;
    User.setTempData('currentChoosePage', page);
    for (const tab of this.tabs) {
      const isChosen = tab.name === String(page);
      tab.zIndex = isChosen ? 2 : 0;
      const selected = tab.child('selected');
      if (selected) selected.active = isChosen;
    }
    const request = ++this.request;
    const rows = await stagesOn(themePlayed(), page);
    if (request !== this.request || !this.isValid) return;
    this.showRows(rows, cardPage);
  }

  private showRows(rows: readonly ThemeRow[], cardPage: number): void {
    this.paging?.initView(rows);
    if (cardPage > 1) this.paging?.jumpPage(cardPage);
  }

  private pageShown(page: number, pages: number): void {
    const { level, previousPageBtn, nextPageBtn } = this.dict;
    for (const [button, isEnd] of [
      [previousPageBtn, page <= 1],
      [nextPageBtn, page >= pages],
    ] as const) {
      const made = button?.get(Button);
      if (made) made.disabled = isEnd;
      const grey = button?.find('end');
      if (grey) grey.active = isEnd;
    }
    if (level) turnCards(level, page);
  }

  /** Names that contain what was typed; an empty field brings the category back. */
  async searchBtn(): Promise<void> {
    const text = this.fieldText('searchEditBox');
    User.setTempData(TempData.CURRENT_MODE, 0);
    if (!text) {
      await this.showList(this.choosePage, 1);
      return;
    }
    const request = ++this.request;
    const found = (await stagesOn(0, 0)).filter(({ title }) => String(title).includes(text));
    if (request !== this.request || !this.isValid) return;
    if (found.length) this.showRows(found, 1);
    else TipManager.show('没有匹配到关卡名称');
  }

  jumpBtn(): void {
    const text = this.fieldText('jumpEditBox');
    if (isIntNum(text)) this.paging?.jumpPage(Number.parseInt(text, 10));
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
    this.show('allUnlockBtn', AllUnlock.isOffered && !/uvd|voze/.test(Platform.getConfig().version));
    if (!AllUnlock.isOffered || !AllUnlock.isStarted) return;
    const left = AllUnlock.left();
    if (left <= 0) {
      AllUnlock.end();
      return;
    }
    User.setTempData(TempData.isAllUnlock, true);
    this.show('allUnlockBtn', false);
    if (!atStart) this.updateAllUnlock(true);
    this.scheduleOnce(this.periodEnds, left);
  }

  private readonly periodEnds = (): void => {
    AllUnlock.end();
    Event.emit(EventConst.updateAllUnlock, false);
    this.updateAllUnlockBtn();
  };

  /** The cards take their new locks; page and category stay. */
  updateAllUnlock(isRunning: boolean): void {
    this.show('allUnlockBtn', !isRunning && AllUnlock.isOffered);
    if (isRunning) {
      this.unschedule(this.periodEnds);
      this.scheduleOnce(this.periodEnds, AllUnlock.left());
    }
    this.paging?.updateView();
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
    for (const name of [...SEARCH, ...JUMP]) this.show(name, true);
  }

  /** Slides the panel at the right edge in or out. */
  modeBtn(): void {
    const { modeBtn, modeContent } = this.dict;
    if (this.isAnim || !modeBtn || !modeContent) return;
    this.isAnim = true;
    this.openModeList = !this.openModeList;
    const x = this.openModeList ? -PANEL_WAY : PANEL_WAY;
    modeBtn.angle = this.openModeList ? 180 : 0;
    modeContent.active = true;
    modeContent.tween().by(0.15, { x }).start();
    modeBtn
      .tween()
      .by(0.15, { x })
      .call(() => {
        this.isAnim = false;
        modeContent.active = this.openModeList;
      })
      .start();
  }
}

/** The text begins with a whole number. */
const isIntNum = (text: string): boolean => !Number.isNaN(Number.parseInt(text, 10));
