/** The game screen: loads one level after another, keeps its clock, and leads on when it is won or lost. */
import { type LevelContract, LevelEvent } from '../../../common/contract.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { EPlatform } from '../../../framework/constant/editionOptions.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { ShuShuConst } from '../../../framework/constant/ShuShuConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { SLOW } from '../../../framework/manager/ResManager.ts';
import { Audio, BMS, Event, game, Platform, Popup, TipManager, User } from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { OPPOAndroidAd } from '../../../framework/utils/OPPOAndroidAdUtils.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { takeWayBack } from '../../../framework/utils/wayBack.ts';
import { NextLevel } from '../../NextLevel.ts';
import { payStamina, showBlockAd } from '../../openingCosts.ts';
import type { WinData } from '../../popup/Win/Win.ts';
import { levelInfo, reportEvent, reportLevel } from '../../report.ts';
import {
  isOpenEdition,
  jumpToStage,
  placeAfter,
  recordWin,
  selectAt,
  selectedRow,
  selectStage,
  stagePlayed,
  themePlayed,
} from '../../stages.ts';
import { BottomBar } from './BottomBar.ts';
import { Countdown } from './Countdown.ts';
import { DeveloperStrip } from './DeveloperStrip.ts';
import { toolsOf } from './itemTools.ts';
import { LevelHost } from './LevelHost.ts';
import { offerHelp } from './offerHelp.ts';
import { Photographer } from './Photographer.ts';
import { TaskStrip } from './TaskStrip.ts';

/** Seconds a wrong move may cost. */
const PENALTY = { small: 5, large: 10 };
/** Restarts after which the tip button asks for attention. */
const RESTARTS = 3;
/** Tile levels that offer more time beside their tools. */
const TOOLS_AND_TIME = [-24272, -24271, -24278];

/** Seconds in which a level that was there before, or was brought ahead, stands on the screen, as a rule. */
const REBUILDING = 0.3;

const FAILURE = '关卡没有加载出来，点右上角再试一次';

/** A popup lies over the level. */
const isCovered = (): boolean => Popup.names.length > 0;

export class Game extends BaseUI {
  private levels: LevelHost | undefined;
  private photographer: Photographer | undefined;
  private countdown: Countdown | undefined;
  private strip: TaskStrip | undefined;
  /** Grows with every load: an answer to an older one is dropped. */
  private request = 0;
  private restartTimes = 0;
  /** For developers: so many of whatever the level lets loose. */
  private clickAmount = 0;
  /** The level is won, and the win has not been shown yet. */
  private isWinning = false;
  /** The win of the level on the screen has been shown. */
  private isShown = false;
  /** The win is written down; what it has opened comes with it. */
  private recorded: Promise<ThemeRow | undefined> | undefined;
  /** The level on the screen can be played. */
  private hasBegun = false;
  /** It is new, and not paid for yet: one that does not load costs nothing. */
  private isUnpaid = false;
  private readonly next = new NextLevel();
  private giveWayBack = () => {};

  override onLoad(): void {
    super.onLoad();
    const { level, taskStrip } = this.dict;
    if (level) {
      this.levels = new LevelHost(level);
      this.photographer = new Photographer(this.levels);
    }
    this.strip = taskStrip?.get(TaskStrip);
    this.countdown = this.node.get(Countdown);
    if (this.countdown) {
      this.countdown.onEnd = () => this.timeIsUp();
      this.countdown.isHeld = () => isCovered() || !this.levels?.component?.isReady;
    }
    this.addBtnOn(
      'backBtn',
      LimitRepeat(0.5, () => this.clickBack()),
    );
    this.addBtnOn(
      'restartBtn',
      LimitRepeat(0.5, () => !this.isWinning && this.clickRestart()),
    );
    this.addBtnOn('hideUIBtn', () => this.hideUIBtn());
    this.addBtnOn('clickAmountNode', () => {
      game.channel.emit('clickAmountNode', ++this.clickAmount);
      TipManager.show(`×${this.clickAmount}`);
    });
    this.initView();
  }

  /** Under a popup or a video the level's time stands still, until it is decided. */
  override update(): void {
    const { level, component } = this.levels ?? {};
    const isAway = isCovered() || this.dict.BottomBar?.get(BottomBar)?.isWatching;
    if (level) level.standsStill = Boolean(isAway && component?.isReady && !component.isEnd);
    this.photographer?.update();
    if (component?.isReady) game.stage.stillUntil = 0;
    if (component?.isReady && !this.hasBegun) this.begin();
  }

  override onEnable(): void {
    this.giveWayBack = takeWayBack(() => {
      if (!isCovered()) this.clickBack();
    });
    if (Platform.is(EPlatform.OPPO_ANDROID)) OPPOAndroidAd.showBannerFeed();
    game.channel.on(LevelEvent.won, this.startSuc, this);
    game.channel.on(LevelEvent.winShown, this.suc, this);
    game.channel.on(LevelEvent.lost, this.clickRestart2, this);
    game.channel.on('jumpDevLevel', this.jumpDevLevel, this);
    game.channel.on(LevelEvent.reduceTime, this.reduceTime, this);
    game.channel.on(LevelEvent.failed, this.tellOfFailure, this);
    game.channel.on(LevelEvent.decided, this.decide, this);
    game.channel.on(LevelEvent.reduceTime10, () => this.countdown?.change(-PENALTY.large), this);
    Event.on(EventConst.CLICK_NEXT, this.clickNext, this);
    Event.on(EventConst.destroyInsert, () => Platform.destroyInsert(), this);
    Event.on(EventConst.enterNewMode, this.enterNewMode, this);
    Event.on(EventConst.extendTime, () => this.countdown?.begin(BMS.getKey('AddTime')), this);
    Event.on(EventConst.addTime, () => this.countdown?.change(BMS.getKey('AddTime')), this);
    Event.on(EventConst.StopTimer, () => this.countdown?.stopTimer(), this);
    Event.on(EventConst.restoreTime, () => this.countdown?.restoreTime(), this);
  }

  override onDisable(): void {
    this.giveWayBack();
    this.next.leave();
    if (Platform.is(EPlatform.OPPO_ANDROID)) {
      Platform.removeBannerFeed();
      Platform.hideBanner();
      Platform.hideNativeAds();
    }
    super.onDisable();
  }

  // --- from level to level ----------------------------------------------------------------------

  /** Loads the selected stage. A retry costs nothing and counts as the same try. */
  initView(isRetry = false): void {
    const request = ++this.request;
    if (isRetry || this.isShown) game.stage.stillUntil = game.stage.time + REBUILDING;
    this.countdown?.finish();
    this.strip?.reset();
    this.levels?.close();
    this.isShown = false;
    this.isWinning = false;
    this.recorded = undefined;
    this.hasBegun = false;
    User.setTempData(TempData.IS_WIN, false);
    // Until the level is there its place stands for it: nobody asks the last one, and what is paid meanwhile is kept.
    if (this.dict.level) User.setTempData('levelContent', this.dict.level);
    if (!isRetry) this.beginNew();
    this.node.after(SLOW.after, () => {
      if (request === this.request && !this.hasBegun) TipManager.show(SLOW.text);
    });
    this.load(isRetry, () => request === this.request && this.isValid).catch((error) => {
      game.host.log('warn', `[game] the level did not load: ${error}`);
      if (request === this.request && this.isValid) this.tellOfFailure();
    });
  }

  enterNewMode(): void {
    Event.emit(EventConst.UPDATE_IS_UNLOCK_TIP);
    this.initView();
  }

  /** Goes to a stage of any theme. */
  jumpDevLevel(stageID: number): void {
    jumpToStage(stageID, () => this.initView());
  }

  /** To the stage that follows in the list the player chose from. */
  async clickNext(): Promise<void> {
    const place = await stagePlayed();
    const hasNext = await selectAt(place, placeAfter(place, place.at));
    if (!this.isValid) return;
    if (hasNext) this.enterNewMode();
    else {
      // The level stays as it was won: nobody pays for it again.
      User.setTempData(TempData.IS_WIN, true);
      this.clickBack();
    }
    if (!isAbroad()) return;
    if (User.getTempData('isNeedInsert')) Event.emit(EventConst.checkFullAd);
    User.setTempData('isNeedInsert', true);
  }

  clickRestart(): void {
    this.initView(true);
  }

  /** The level was lost, or its time is over. A loss that comes after the level was passed changes nothing. */
  clickRestart2(): void {
    if (this.isShown) return;
    if (isOpenEdition()) Event.emit(EventConst.checkFullAd);
    reportLevel('Level_Lose');
    this.restartTimes++;
    if (this.restartTimes >= BMS.getKey('FriendHelp')) offerHelp();
    if (this.restartTimes >= RESTARTS) {
      Event.emit(EventConst.TIP_BTN_ANIM, true);
      this.restartTimes = 0;
    }
    this.clickRestart();
  }

  clickBack(): void {
    this.countdown?.stopTimer();
    if (!Popup.names.includes(PopupConst.Pause)) Popup.show(PopupConst.Pause);
  }

  hideUIBtn(): void {
    const { backBtn, BottomBar, hideUIBtn } = this.dict;
    const opacity = backBtn?.opacity ? 0 : 255;
    for (const node of [backBtn, BottomBar, hideUIBtn]) if (node) node.opacity = opacity;
  }

  // --- loading ----------------------------------------------------------------------------------

  /** What a new level tells before it is there. */
  private beginNew(): void {
    game.channel.emit('initTipView_newLevel');
    reportEvent(ShuShuConst.Level_Page);
    this.isUnpaid = true;
    showBlockAd();
    this.restartTimes = 0;
    this.clickAmount = 0;
  }

  private begin(): void {
    this.hasBegun = true;
    this.strip?.warn('');
    if (this.isUnpaid) payStamina();
    this.isUnpaid = false;
  }

  /** It stands there until the level comes after all, or the player tries again. */
  private tellOfFailure(): void {
    TipManager.show(FAILURE);
    this.strip?.warn(FAILURE);
  }

  private async load(isRetry: boolean, isWanted: () => boolean): Promise<void> {
    const row = await selectedRow();
    if (!isWanted()) return;
    if (!row) throw new Error('no such stage');
    const stageID = Number(row.stageID);
    selectStage(themePlayed(), row, levelInfo().lv);
    this.strip?.setNumber(levelInfo().lv);
    this.photographer?.begin();
    if (User.getTempData('cheats')) this.dict.cheats?.get(DeveloperStrip)?.tell(stageID);
    await this.levels?.open(stageID, {
      prepare: (level) => {
        User.setTempData('levelContent', level);
        const now = game.host.now();
        User.setTempData('levelTime', now);
        if (!isRetry) User.setTempData('levelTime2', now);
      },
      apply: (level, component) => this.apply(row, level, component),
    });
  }

  /** Task, clock and buttons as the level's row has them. */
  private apply(row: ThemeRow, level: Node, component: LevelContract | undefined): void {
    const hasClock = !Platform.getConfig().version.includes('voze');
    const seconds = hasClock ? Number(row.countDown) || 0 : 0;
    const sellsTime = hasClock && Boolean(Number(row.countBtn));
    game.channel.emit('showButtonContent');
    this.strip?.setTask(row.desc);
    level.after(0, () => Platform.startRecordCap());
    game.globals.levelScreenshot?.levelShown(this.dict.BottomBar);
    reportLevel('Level_page');
    this.countdown?.begin(seconds);
    if (!seconds && component?.dealDeductTime) component.dealDeductTime = () => {};
    const tools = toolsOf(row.item);
    game.channel.emit('hideAddTimeBtn', sellsTime && (!tools.length || TOOLS_AND_TIME.includes(Number(row.stageID))));
    game.channel.emit('hideTipsAndAnswerBtn', !tools.length);
    if (tools.length) game.channel.emit('recreateBtn', tools);
    const newtips = Number(row.newtips) ? 1 : 0;
    User.setTempData('newtips', newtips);
    game.channel.emit('newtips', newtips);
  }

  // --- the level's end --------------------------------------------------------------------------

  private timeIsUp(): void {
    this.levels?.component?.showFailMsg?.();
    Audio.playEffect('lose');
    Popup.show(PopupConst.TimeEnd, undefined, false);
    reportEvent(ShuShuConst.Level_Lose);
  }

  private reduceTime(seconds = PENALTY.small): void {
    if (BMS.checkKey('gameMinTime')) this.countdown?.change(-seconds);
  }

  /** A win counts from here on, whatever is still to be seen: no clock, no tap on restart and no way out takes it away. */
  private decide(how: 'won' | 'lost'): void {
    this.countdown?.finish();
    this.isWinning = how === 'won';
    if (!this.isWinning) return;
    User.setTempData(TempData.IS_WIN, true);
    this.record();
  }

  /** Once for each level. */
  private record(): void {
    if (this.recorded) return;
    this.recorded = stagePlayed().then(recordWin);
    this.recorded.catch((error) => game.host.log('error', `[game] the win was not written down: ${error}`));
  }

  /** The level is won, and still shows it in its own way. */
  private startSuc(): void {
    User.setTempData(TempData.IS_WIN, true);
    this.countdown?.finish();
    this.photographer?.shoot();
  }

  /** The win may be shown: once for each level, also when the player has skipped it. */
  private suc(): void {
    if (this.isShown) return;
    this.isShown = true;
    this.isWinning = false;
    this.countdown?.finish();
    reportEvent(ShuShuConst.Level_Win, { gametime: secondsSince(User.getTempData('levelTime')) });
    reportEvent(ShuShuConst.Level_Time, { gametime: secondsSince(User.getTempData('levelTime2')) });
    Platform.stopRecordCap();
    this.record();
    this.recorded?.then(
      (row) => this.next.bring(row),
      () => {},
    );
    if (!isAbroad()) Event.emit(isOpenEdition() ? EventConst.checkFullAd_result : EventConst.checkFullAd);
    Event.emit(EventConst.StopTimer);
    // What still lies over the level, a pause or a tip, would lie over the next one.
    Popup.hideAll();
    const replay = () => this.clickRestart();
    Popup.show(PopupConst.WIN, { replay } satisfies WinData, false);
    const { mode, lv } = levelInfo();
    if (mode === 0 && !User.get(UserData.IS_COMMENT) && BMS.getKey('evaluatelv').includes(lv))
      this.node.after(0.4, () => Popup.show(PopupConst.COMMENT));
    User.setTempData(TempData.IS_WIN, false);
  }
}

const secondsSince = (moment = game.host.now()): number => Math.round((game.host.now() - moment) / 1000);

const isAbroad = (): boolean => Platform.is(EPlatform.ANDROID_GOOGLE) || Platform.is(EPlatform.IOS_HAIWAI);
