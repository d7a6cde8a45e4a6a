/** The home screen: all stages as cards, six to a page, under seven category tabs. */
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { Paging } from '../../../framework/component/Paging.ts';
import { AudioConst } from '../../../framework/constant/AudioConst.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { EPlatform } from '../../../framework/constant/editionOptions.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import { Audio, BMS, Event, game, Platform, Popup, Scene, TipManager, User } from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { persist } from '../../../framework/utils/persist.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { VIVOAD } from '../../../framework/utils/VIVOADUtils.ts';
import { XMAD } from '../../../framework/utils/XMADUtils.ts';
import { NextLevel } from '../../NextLevel.ts';
import { Progress } from '../../Progress.ts';
import { showPrivacy } from '../../popup/PrivacyPolicy/PrivacyPolicy.ts';
import { reportCode } from '../../report.ts';
import { pageChosen, placeIn, stagesOn, themePlayed } from '../../stages.ts';
import { AddHomeBtn } from './AddHomeBtn.ts';
import { CollectBtn } from './CollectBtn.ts';
import { showParts, type Tools, toolsAtStart } from './editionParts.ts';
import { Finder, isNamed } from './Finder.ts';
import { greyEnds } from './pageBar.ts';
import { SidePanel } from './SidePanel.ts';
import { turnCards } from './turnCards.ts';
import { UnlockPeriod } from './UnlockPeriod.ts';

const CARDS = 6;
/** Shortest way of a swipe that turns the page. */
const minLength = 50;
const CHEAT_TAPS = 8;

export class StageSelect extends BaseUI {
  private clickTimes = 0;
  /** Theme whose stages are listed. */
  private theme = 0;
  /** Grows with every list asked for: the last one asked for is shown. */
  private request = 0;
  private paging: Paging | undefined;
  private period: UnlockPeriod | undefined;
  private readonly next = new NextLevel();
  /** What the player has unlocked; no card shows before it is there. */
  private progress: Promise<void> = Promise.resolve();

  override onLoad(): void {
    super.onLoad();
    this.paging = this.dict.level?.get(Paging);
    this.period = this.node.get(UnlockPeriod);
    if (this.period) this.period.paging = this.paging;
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
    Event.on(EventConst.CLICK_BACK, this.clickBack, this);
    Event.on(EventConst.hideWelfareBtn, () => this.show('welfareBtn', false), this);
    Event.on(EventConst.hideLimitWelfareBtn, () => this.show('limitWelfareBtn', false), this);
    game.channel.on('cheats', () => this.showTools('all'), this);
    if (Platform.is(EPlatform.XIAOMI_ANDROID)) XMAD.showBannerFeed();
    if (Platform.is(EPlatform.VOZE)) VIVOAD.showCustomAd_1();
  }

  override onDisable(): void {
    super.onDisable();
    this.next.leave();
    if (Platform.is(EPlatform.XIAOMI_ANDROID)) XMAD.removeBannerFeed();
    Platform.hideCustomAd();
    Platform.hideCustomAd_1();
    Platform.hideCustomAd_2();
    Audio.stopMusic();
  }

  // --- start --------------------------------------------------------------------------------------

  async initMainData(): Promise<void> {
    Audio.playMusic(AudioConst.BGM_MAIN);
    this.showTools(toolsAtStart());
    User.setTempData(TempData.POWER_TYPE, 1);
    this.progress = persist(
      () => this.loadProgress(),
      () => this.isValid,
    );
    await this.progress;
    if (!this.isValid) return;
    this.period?.checkAllUnlock(true);
    await this.initView();
    this.period?.judgeOpenAllUnlock();
    this.period?.updateAllUnlockBtn();
    this.scheduleOnce(() => void this.loadAhead(), 1);
  }

  private async loadProgress(): Promise<void> {
    await Progress.prepare();
    const hot = BMS.getKey('HotLevel');
    const rows = await stagesOn(0, 0);
    game.globals.hotLevelArr = rows.filter(({ stageID }) => hot.includes(Number(stageID)));
    // a new run goes on where the last one has ended
    if (!User.getTempData(TempData.CURRENT_LEVEL))
      User.setTempData(TempData.CURRENT_LEVEL, Math.max(Progress.nextIn(0, rows), 0) + 1);
  }

  /** Opens on the card page with the level played last, or on the first one of a category. */
  async initView(): Promise<void> {
    const page = pageChosen();
    await this.showList(themePlayed(), page, page ? undefined : placeIn);
  }

  /** While the player looks at the cards, what levels are made of comes along, the one to be played next, and the popups. */
  private async loadAhead(): Promise<void> {
    const { stage, loadPrefab } = game;
    const { assets } = stage;
    const rows = await stagesOn(0, 0);
    // whoever taps a card will hear of it when it does not come
    await loadPrefab(`prefab/scene/${SceneConst.GAME}`).catch(() => {});
    await Promise.all([assets?.preload('shell', ['sign-home']), assets?.preload('common')]);
    if (this.isValid) await this.next.bring(rows[Progress.nextIn(0, rows)]);
    await assets?.preload('shell', ['panel-orange', 'key-large']);
  }

  private showTools(tools: Tools): void {
    showParts(this.dict, tools);
    this.write('version', Platform.getConfig().version);
  }

  private bindButtons(): void {
    const bind = (name: string, action: () => void) => {
      const tap = LimitRepeat(0.3, () => action.call(this));
      this.addBtnOn(name, () => tap());
    };
    const opens = (name: string, popup: Parameters<typeof Popup.show>[0], btn?: string) =>
      bind(name, () => {
        if (btn) game.channel.emit('gamelog_Thinking', 'Click_Btn', { btn });
        Popup.show(popup);
      });
    opens('allUnlockBtn', PopupConst.LimitTimePlay);
    opens('limitedLevelBtn', PopupConst.LimitedLevel);
    opens('setBtn', PopupConst.SET);
    opens('welfareBtn', PopupConst.Welfare, 'nextday');
    opens('limitWelfareBtn', PopupConst.LimitWelfare, 'sidebar');
    bind('privacyBtn', showPrivacy);
    bind('moreGameBtn', () => Platform.showMoreGame());
    bind('gameBoxBtn', () => Platform.showBoxPortalAd());
    bind('addDesktop', () => this.dict.addDesktop?.get(AddHomeBtn)?.btnClick_addHome());
    bind('addCollect', () => this.dict.addCollect?.get(CollectBtn)?.btnClick_collect());
    bind('modeBtn', () => this.dict.modeBtn?.get(SidePanel)?.toggle());
    const finder = new Finder(this.dict, {
      byName: (text) => void this.search(text),
      turnTo: (page) => this.paging?.jumpPage(page),
    });
    bind('searchBtn', () => finder.search());
    bind('jumpBtn', () => finder.jump());
    bind('developBtn', () => finder.develop());
    this.addBtnOn('cheats', () => this.clickCheats());
    for (const end of ['', '_tw']) {
      this.addBtnOn(`previousPageBtn${end}`, () => this.paging?.previousPage());
      this.addBtnOn(`nextPageBtn${end}`, () => this.paging?.nextPage());
    }
    for (const [i, tab] of this.tabs.entries()) tab.on('start', () => this.chooseMode(i));
  }

  // --- the list -----------------------------------------------------------------------------------

  private get tabs() {
    return (this.dict.layout?.children ?? []).filter(({ name }) => /^[0-6]$/.test(name));
  }

  /** Shows a category of all levels from its start, also in place of a search or of another theme. */
  chooseMode(page: number): void {
    Audio.playEffect('tab');
    void this.showList(0, page);
  }

  /** `placeOf` tells which place of the list the card page has to show. */
  private async showList(theme: number, page: number, placeOf = (_: readonly ThemeRow[]) => 0): Promise<void> {
    User.setTempData('currentChoosePage', page);
    for (const tab of this.tabs) {
      const isChosen = theme === 0 && tab.name === String(page);
      tab.zIndex = isChosen ? 2 : 0;
      const selected = tab.child('selected');
      if (selected) selected.active = isChosen;
    }
    await this.read(
      () => stagesOn(theme, page),
      (rows) => {
        this.fill(theme, rows);
        const cardPage = Math.floor(placeOf(rows) / CARDS) + 1;
        if (cardPage > 1) this.paging?.jumpPage(cardPage);
      },
    );
  }

  /** The cards learn from their list which theme they belong to. */
  private fill(theme: number, rows: readonly ThemeRow[]): void {
    this.theme = theme;
    if (this.dict.level) this.dict.level.data.theme = theme;
    this.paging?.initView(rows);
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
  private async search(text: string): Promise<void> {
    if (!text) {
      await this.showList(0, pageChosen(), this.theme === 0 && !pageChosen() ? placeIn : undefined);
      return;
    }
    await this.read(
      () => stagesOn(0, 0),
      (rows) => {
        const found = rows.filter((row) => isNamed(row, text));
        if (found.length) this.fill(0, found);
        else TipManager.show('没有匹配到关卡名称');
      },
    );
  }

  touchEnd(event: TouchEvent): void {
    const [x, y] = [event.x - event.startX, event.y - event.startY];
    if (Math.hypot(x, y) <= minLength || Math.abs(x) <= Math.abs(y)) return;
    game.channel.emit(x > 0 ? 'previousPage' : 'nextPage');
  }

  /** To the theme menu. */
  clickBack(): void {
    if (Scene.isBusy) return;
    reportCode('btn008');
    Scene.loadScene(SceneConst.MAIN);
  }

  // --- for developers -----------------------------------------------------------------------------

  clickCheats(): void {
    this.clickTimes++;
    game.host.log('info', `[${this.clickTimes}]`);
    if (this.clickTimes < CHEAT_TAPS) return;
    this.clickTimes = 0;
    Popup.show(PopupConst.CHEATS);
  }
}
