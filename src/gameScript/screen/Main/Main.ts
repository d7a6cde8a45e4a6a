/** The theme menu: plays the main theme, opens the others, and leads to everything beside them. */
import { Button } from '../../../engine/parts/Button.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { AudioConst } from '../../../framework/constant/AudioConst.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { EPlatform } from '../../../framework/constant/editionOptions.ts';
import { PopupConst, type PopupName } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { TempData, type ThemeInfo, UserData } from '../../../framework/constant/UserConst.ts';
import { Audio, BMS, Event, game, Platform, Popup, Scene, User } from '../../../framework/services.ts';
import { OPPOAndroidAd } from '../../../framework/utils/OPPOAndroidAdUtils.ts';
import { persist } from '../../../framework/utils/persist.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { VIVOAD } from '../../../framework/utils/VIVOADUtils.ts';
import { XMAD } from '../../../framework/utils/XMADUtils.ts';
import { Progress } from '../../Progress.ts';
import { showPrivacy } from '../../popup/PrivacyPolicy/PrivacyPolicy.ts';
import { reportCode } from '../../report.ts';
import { themePlayed } from '../../stages.ts';
import { Themes } from '../../Themes.ts';
import { initPlatformUI } from './editionMenu.ts';
import { ThemeList } from './ThemeList.ts';

/**
 * The count is not tied to time: slow taps add up too, until the popup opens or the screen is made
 * anew.
 */
const CHEAT_TAPS = 8;
/** Videos after which endless stamina is earned. */
const INFINITE_VIDEOS = 3;
/** Place of the start button where nothing stands below it. */
const START_ALONE = -415;

/**
 * onLoad() binds the buttons before anything is loaded, so the start button works while the themes
 * are still on their way. initView() first applies the operator's switches, then waits for the
 * progress and fills in the themes. Until then the theme buttons have no data, and enterInfo()
 * ignores their taps.
 */
export class Main extends BaseUI {
  /** Pictures by the edition's `ageTipType` and `logoType`. */
  ageSpriteFrame: string[] = [];
  /**
   * Must be filled before onLoad() reads it. An index without an entry leaves the picture of the
   * prefab in place.
   */
  logoSpriteFrame: string[] = [];
  private clickTimes = 0;
  private secondModeData: ThemeInfo | undefined;
  private thirdModesData_single: ThemeInfo | undefined;

  override onLoad(): void {
    super.onLoad();
    this.bindButtons();
    const { ageTipType, logoType } = initPlatformUI(this.dict);
    this.picture('ageBtn', this.ageSpriteFrame[ageTipType]);
    this.picture('logo', this.logoSpriteFrame[logoType]);
    this.initView().catch((error) => game.host.log('error', `[themes] the menu did not come up: ${error}`));
    const now = Math.floor(game.host.now() / 1000);
    // Whole seconds since `in_time2`; without that mark the difference is taken as 0.
    game.channel.emit('gamelog2', 'brisel_main_in_time', { time: now - (game.globals.in_time2 ?? now) });
  }

  override onEnable(): void {
    Event.on(EventConst.UPDATE_INFINITE_POWER, this.updateInfinitePower, this);
    Event.on(EventConst.ENTER_ID, this.sucEnterByMode, this);
    game.channel.on('playClickAudio', () => Audio.playEffect('click'), this);
    if (Platform.is(EPlatform.XIAOMI_ANDROID)) XMAD.showBannerFeed();
    if (Platform.is(EPlatform.OPPO_ANDROID)) OPPOAndroidAd.showBannerFeed();
    if (Platform.is(EPlatform.VOZE)) VIVOAD.showCustomAd_1();
  }

  override onDisable(): void {
    super.onDisable();
    Platform.removeBannerFeed();
    Platform.hideBanner();
    Platform.hideCustomAd_1();
    Platform.hideCustomAd_2();
    Audio.stopMusic();
  }

  async initView(): Promise<void> {
    Audio.playMusic(AudioConst.BGM_MAIN);
    reportCode('page001');
    User.setTempData(TempData.POWER_TYPE, 1);
    this.write('version', Platform.getConfig().version);
    // Has to come before fillThemes(): this may show `thirdBtn`, and fillThemes() hides it again
    // when there are too few themes for a list.
    this.showSwitches();
    await persist(Progress.prepare, () => this.isValid);
    // The wait may outlast the screen, so it is checked again before the nodes are written to.
    if (this.isValid) this.fillThemes(User.getTempData(TempData.CURRENT_ALL_MODE) ?? []);
  }

  /** Shown exactly while endless stamina is not there. */
  updateInfinitePower(isInfinite: boolean): void {
    this.show('infinitePowerBtn', !isInfinite);
  }

  enterByMode(theme: number): void {
    Themes.enter(theme);
  }

  /** The theme was just paid for. */
  sucEnterByMode(theme: number): void {
    Themes.open(theme);
  }

  private bindButtons(): void {
    const bind = (name: string, action: () => void) => {
      // Each button gets a limit of its own, so a tap on one does not hold up another. The call
      // passes `this` along because methods such as clickStart are handed over unbound.
      const tap = LimitRepeat(0.3, () => action.call(this));
      this.addBtnOn(name, () => tap());
    };
    const opens = (name: string, popup: PopupName) => bind(name, () => Popup.show(popup));
    bind('startBtn', this.clickStart);
    bind('setBtn', () => {
      reportCode('btn004');
      Popup.show(PopupConst.SET);
    });
    opens('infinitePowerBtn', PopupConst.INFINITE_POWER);
    opens('ageBtn', PopupConst.AGE_TIP);
    bind('privacyBtn', showPrivacy);
    bind('moreModeBtn', () => Popup.show(PopupConst.MoreMode, undefined, false));
    bind('hotModeBtn', () => Scene.loadScene(SceneConst.MODE_SELECT));
    bind('levelSelectBtn', () => Themes.open(themePlayed()));
    bind('moreGameBtn', () => Platform.showMoreGame());
    bind('appointBtn', () => Platform.follow(() => {}));
    bind('followBtn', () => Platform.follow(() => {}));
    bind('createBtn', this.clickCreateBtn);
    bind('secondBtn', () => this.enterInfo(this.secondModeData));
    bind('thirdBtn_single', () => this.enterInfo(this.thirdModesData_single));
    bind('6Btn', () => this.dict.moreModeBg?.get(ThemeList)?.toggle());
    // Bound without the repeat limit, which would swallow quick taps that have to be counted here.
    this.addBtnOn('cheats', () => this.clickCheats());
  }

  /** Plays on where the player has come to in the main theme. */
  clickStart(): void {
    // A second tap while a scene is changing would otherwise report and start the game twice.
    if (Scene.isBusy) return;
    reportCode('btn001');
    Themes.play(0).catch((error) => game.host.log('warn', `[themes] the game did not start: ${error}`));
  }

  /** The operator may ask for a video first. */
  clickCreateBtn(): void {
    if (BMS.checkKey('ugcad') && !User.get(UserData.isUnlockUgc)) Popup.show(PopupConst.UNLOCK_UGC);
    else Scene.loadScene(SceneConst.UGC);
  }

  clickCheats(): void {
    this.clickTimes++;
    if (this.clickTimes < CHEAT_TAPS) return;
    // The eighth tap opens the popup and starts the count again, so it takes eight more to open it
    // next time.
    this.clickTimes = 0;
    Popup.show(PopupConst.CHEATS);
  }

  // --- the themes ---------------------------------------------------------------------------------

  /** One behind the heading, four buttons, and a list for all others. */
  private fillThemes(all: readonly ThemeInfo[]): void {
    // Ids up to 1 get no button here. The first of the rest goes to `secondBtn`, the others to the
    // buttons and the list. With ids 1 to 8 and four buttons, 2 goes to `secondBtn`, 3 to 6 to the
    // buttons, and 7 and 8 to the list.
    const [second, ...others] = all.filter(({ id }) => Number(id) > 1);
    this.secondModeData = second;
    // The first child is not one of the theme buttons and is left alone.
    const buttons = this.dict.allBtn?.children.slice(1) ?? [];
    buttons.forEach((button, i) => {
      const info = others[i];
      // A button without a theme is hidden, so a short list leaves no empty ones.
      button.active = info !== undefined;
      if (!info) return;
      this.write(button.name, info.themeName);
      const made = button.get(Button);
      if (made) made.onClick = () => this.tapTheme(info);
    });
    const further = others.slice(buttons.length);
    const [single] = further;
    // A single leftover theme gets a direct button instead of a list with one entry.
    this.thirdModesData_single = further.length === 1 ? single : undefined;
    this.show('thirdBtn_single', further.length === 1);
    if (single) this.write('thirdBtn_single', single.themeName);
    // This hides and does not show: with two or more left, `thirdBtn` stays as showSwitches() or
    // the prefab has set it.
    if (further.length < 2) this.show('thirdBtn', false);
    // The list hands back a bare theme number, which is wrapped so that both ways in share
    // tapTheme().
    const enter = (theme: number) => this.tapTheme({ theme });
    this.dict.moreModeBg?.get(ThemeList)?.fill(further, enter);
  }

  private tapTheme(info: Pick<ThemeInfo, 'theme'>): void {
    // The sound is played by the listener set in onEnable(). Buttons bound through bind() call
    // enterInfo() directly and do not send this.
    game.channel.emit('playClickAudio');
    this.enterInfo(info);
  }

  private enterInfo(info: Pick<ThemeInfo, 'theme'> | undefined): void {
    // Happens when a button is tapped before the themes are there, or when no theme fell to it.
    if (!info) return;
    reportCode(`modebtn_${info.theme}`);
    this.enterByMode(Number(info.theme));
  }

  // --- what the operator has switched on ----------------------------------------------------------

  private showSwitches(): void {
    this.show('cheats', BMS.checkKey('GM'));
    this.show('createBtn', BMS.checkKey('ugc'));
    // No stored count is taken as 0. From the third video on the button stays hidden, even with
    // the switch on.
    const isEarned = (User.get(UserData.INF_POWER_VIDEO_TIMES) ?? 0) >= INFINITE_VIDEOS;
    this.show('infinitePowerBtn', BMS.checkKey('WuxianTiLi') && !isEarned);
    for (const name of ['testVersion', 'noAd']) this.show(name, Platform.is(EPlatform.WEB));
    // On other platforms the two theme buttons and the start button's place stay as the prefab has
    // them.
    if (!Platform.is(EPlatform.XIAOMI_ANDROID)) return;
    const hasThemes = BMS.checkKey('PatternsState');
    this.show('secondBtn', hasThemes);
    this.show('thirdBtn', hasThemes);
    // With both theme buttons hidden, the start button's group moves to the place meant for
    // standing alone.
    if (!hasThemes && this.dict.startRoot) this.dict.startRoot.y = START_ALONE;
  }

  private picture(name: string, source: string | undefined): void {
    const sprite = this.dict[name]?.getBelow(Sprite);
    // Without a source the present picture stays, so a type with no entry does not blank the node.
    if (sprite && source) sprite.source = source;
  }
}
