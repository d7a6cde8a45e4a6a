/** The buttons under a level: a key, a tip, the answer, the way past the level, more time, and the tools that the level brings. */
import { type ItemTool, LevelEvent, type TipService } from '../../../common/contract.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { Tween } from '../../../engine/scene/Tween.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { TempData, UserData } from '../../../framework/constant/UserConst.ts';
import { BMS, Event, game, Popup, TipManager, User } from '../../../framework/services.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { reportCode, reportLevel } from '../../report.ts';
import { canSkip, isOpenEdition } from '../../stages.ts';
import { VideoDesk } from '../../VideoDesk.ts';
import { levelOf } from './LevelHost.ts';
import { LevelTools } from './LevelTools.ts';

/** Stages whose answer would be the game itself. */
const WITHOUT_ANSWER = [-22705, -22706, -22704, -22703, -24272, -24271, -24278];
/** Keys that a skip costs. */
const SKIP_KEYS = 2;
/** What the sign on a button's corner says. */
type Price = 'nothing' | 'key' | 'video';

/** Seconds in which a second tap on the same button counts as the first. */
const ONE_TAP = 0.5;

export class BottomBar extends BaseUI {
  /** The tip of this level is paid. */
  isUnlockTip = false;
  isUnlockAnswer = false;
  /** Tips come one by one from the level, and each is paid anew. */
  isNewTip = false;
  /** The level on the screen is won: a video that ends now opens nothing over it. */
  private isOver = false;
  private pulse: Tween<Node> | undefined;
  private readonly videos = new VideoDesk();
  private tools: LevelTools | undefined;

  override onLoad(): void {
    super.onLoad();
    const { content } = this.dict;
    if (content) this.tools = new LevelTools(content, this.videos);
    this.bind('keyBtn', this.clickKey);
    this.bind('tipBtn', this.clickTip);
    this.bind('skipBtn', this.clickSkip);
    this.bind('answerBtn', this.answerBtn);
    this.bind('addTimeBtn', this.addTimeBtn);
    this.initView();
  }

  override onEnable(): void {
    Event.on(EventConst.KEY_UPDATE, this.initView, this);
    Event.on(EventConst.KEY_EFFECT, this.initView, this);
    Event.on(EventConst.UPDATE_IS_UNLOCK_TIP, this.updateIsUnlockTip, this);
    Event.on(EventConst.TIP_BTN_ANIM, this.tip_btn_anim, this);
    game.channel.on('clickTip', this.clickTip_suc, this);
    game.channel.on('hideAddTimeBtn', this.hideAddTimeBtn, this);
    game.channel.on('hideTipsAndAnswerBtn', this.hideTipsAndAnswerBtn, this);
    game.channel.on('recreateBtn', this.recreateBtn, this);
    game.channel.on('showButtonContent', this.showButtonContent, this);
    game.channel.on('initTipView', this.initTipView2, this);
    game.channel.on('initTipView_newLevel', this.initTipView, this);
    game.channel.on('newtips', this.newtips, this);
    for (const end of [LevelEvent.decided, LevelEvent.won, LevelEvent.winShown])
      game.channel.on(end, this.levelEnds, this);
  }

  /** The player watches a video that was asked for here. */
  get isWatching(): boolean {
    return this.videos.isBusy;
  }

  private levelEnds(how: 'won' | 'lost' = 'won'): void {
    if (how === 'won') this.isOver = true;
  }

  // --- what the bar shows -----------------------------------------------------------------------

  initView(): void {
    this.initTipView();
    this.initSkipView();
    this.write('timeAmount', `+${BMS.getKey('AddTime')}s`);
    this.show('skipBtn', canSkip());
  }

  initSkipView(): void {
    if (!isWon()) this.showPrice('skip', keys() < SKIP_KEYS ? 'video' : 'key');
  }

  initTipView(): void {
    // Tips cost nothing there.
    if (isOpenEdition()) this.isUnlockTip = true;
    if (User.getTempData('newtips')) this.isUnlockTip = false;
    this.show('unlock', this.isUnlockTip);
    this.show('lock', !this.isUnlockTip);
    this.showPrice('tip', this.isUnlockTip ? 'nothing' : priceOfTip());
    if (this.isUnlockAnswer) this.show('answerVideo', false);
    this.showAnswerBtn();
  }

  /** The answer was paid in the tip's popup. */
  initTipView2(): void {
    this.isUnlockAnswer = true;
    this.initTipView();
  }

  /** Another level comes: what was paid belongs to the last one. */
  updateIsUnlockTip(): void {
    this.isUnlockTip = isOpenEdition();
    this.isUnlockAnswer = false;
    this.initTipView();
    this.show('answerVideo', true);
    this.tip_btn_anim(false);
  }

  /** With 1 the level gives its tips one by one. */
  newtips(value: number): void {
    this.isNewTip = value === 1;
    this.initTipView();
  }

  /** True shows the button. */
  hideAddTimeBtn(isShown: boolean): void {
    this.show('addTimeBtn', isShown);
  }

  /** True shows both. */
  hideTipsAndAnswerBtn(isShown: boolean): void {
    this.show('tipBtn', isShown);
    this.show('answerBtn', isShown);
    this.tools?.setDense(false);
  }

  /** Takes the tools of the last level away. */
  showButtonContent(): void {
    this.isOver = false;
    this.tools?.clear();
  }

  /** Brings the tools of the level. */
  recreateBtn(items: readonly ItemTool[]): void {
    this.tools?.bring(items, (action) => this.guarded(action));
    this.initTipView();
  }

  /** True lets the tip button pulse until the tip is paid. */
  tip_btn_anim(value: boolean): void {
    const { tipBtn } = this.dict;
    if (!tipBtn || (value && this.pulse && !this.isUnlockTip)) return;
    this.pulse?.stop();
    this.pulse = undefined;
    tipBtn.scale = 1;
    if (!value || this.isUnlockTip) return;
    const beat = tipBtn.tween().to(0.2, { scale: 1.05 }).to(0.2, { scale: 0.95 });
    this.pulse = tipBtn.tween().repeat(beat).start();
  }

  // --- what the buttons do ----------------------------------------------------------------------

  clickKey(): void {
    reportCode('btn016');
    const watched = () => {
      reportCode('rewarde_btn002');
      User.set(UserData.KEY, keys() + 1);
      Event.emit(EventConst.KEY_EFFECT);
    };
    this.videos.ask({ watched, always: true });
  }

  clickTip(): void {
    const comesFromLevel = Boolean(User.getTempData('newtips'));
    if (comesFromLevel && !hasLevelTip()) {
      TipManager.show('暂无提示');
      return;
    }
    Event.emit(EventConst.StopTimer);
    if (this.isUnlockTip || isOpenEdition()) this.openTip(0, this.isUnlockAnswer);
    else if (this.dict.tipVideo?.active) this.payTipByVideo();
    else this.payTipByKey();
  }

  /** The level opens its tip by itself. */
  clickTip_suc(): void {
    Event.emit(EventConst.StopTimer);
    this.tipPaid('page006');
    this.openTip(0);
  }

  answerBtn(): void {
    if (this.isUnlockAnswer) {
      Event.emit(EventConst.StopTimer);
      this.openTip(1);
    } else if (this.isUnlockTip) {
      Event.emit(EventConst.StopTimer);
      const watched = () => {
        this.initTipView2();
        this.openTip(1);
      };
      this.videos.ask({ scene: 'answer', watched, refused: resume });
    } else TipManager.show('请先查看提示后才能查看答案');
  }

  clickSkip(): void {
    reportCode('btn019');
    if (!this.dict.skipVideo?.active) {
      Popup.show(PopupConst.SKIP);
      return;
    }
    const watched = () => {
      reportLevel('Level_Skip');
      reportCode('rewarde_btn004');
      game.channel.emit(LevelEvent.winShown);
    };
    this.videos.ask({ watched });
  }

  addTimeBtn(): void {
    Event.emit(EventConst.StopTimer);
    const watched = () => {
      Event.emit(EventConst.addTime);
      resume();
    };
    this.videos.ask({ scene: 'addtime', watched, refused: resume });
  }

  private payTipByVideo(): void {
    reportCode('btn017');
    const watched = () => {
      reportCode('rewarde_btn003');
      this.tipPaid('page006');
      this.openTip(0, this.isUnlockAnswer);
    };
    this.videos.ask({ scene: 'tips', watched, refused: resume });
  }

  /** The first tip is a present. */
  private payTipByKey(): void {
    reportCode('btn018');
    if (priceOfTip() === 'key') User.set(UserData.KEY, keys() - 1);
    User.set(UserData.hasUseKey, 1);
    Event.emit(EventConst.KEY_UPDATE);
    this.tipPaid('page005');
    this.openTip(0);
  }

  private tipPaid(page: string): void {
    this.isUnlockTip = true;
    this.tip_btn_anim(false);
    this.initTipView();
    reportCode(page);
  }

  /** 0 = tip, 1 = answer. */
  private openTip(type: 0 | 1, isAnswerPaid?: boolean): void {
    if (this.isOver || (type === 0 && Popup.names.includes(PopupConst.TIP))) return;
    User.setTempData('tipsType', type);
    Popup.show(PopupConst.TIP, isAnswerPaid, false);
  }

  // --- small things -----------------------------------------------------------------------------

  private bind(name: string, action: () => void): void {
    this.addBtnOn(
      name,
      this.guarded(() => action.call(this)),
    );
  }

  /** A won level takes no payment, one video runs at a time, and a double tap is one. */
  private guarded(action: () => void): () => void {
    return LimitRepeat(ONE_TAP, () => {
      if (!isWon() && !this.videos.isBusy) action();
    });
  }

  private showPrice(button: 'tip' | 'skip', price: Price): void {
    this.show(`${button}Video`, price === 'video');
    this.show(`${button}Key`, price === 'key');
  }

  private showAnswerBtn(): void {
    const stage = User.getTempData(TempData.CURRENT_LEVEL_ID) ?? 0;
    this.show('answerBtn', !this.isNewTip && !WITHOUT_ANSWER.includes(stage));
  }
}

const level = () => levelOf(User.getTempData('levelContent'));
const keys = (): number => User.get(UserData.KEY) ?? 0;
/** Of a tip that is not paid yet: whoever has a key pays with it. */
function priceOfTip(): Price {
  if (isOpenEdition() || !User.get(UserData.hasUseKey)) return 'nothing';
  return keys() ? 'key' : 'video';
}
const isWon = (): boolean => Boolean(User.getTempData(TempData.IS_WIN));
const resume = (): void => Event.emit(EventConst.restoreTime);

/** Asked before the player pays. */
function hasLevelTip(): boolean {
  const helper: TipService | undefined = game.globals.ZcTipsHelper;
  if (helper?.hasTips() === false) return false;
  // Circles are seen as soon as the level is asked. Of texts, the helper also counts those that were withdrawn.
  return Boolean(helper?.greens?.length || level()?.func_getTips?.());
}
