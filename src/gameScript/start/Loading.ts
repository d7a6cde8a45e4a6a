/** The loading view: shows that something happens, asks for login or consent where needed, and leads to the first screen. */
import { Label } from '../../engine/parts/Label.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { instantiate } from '../../engine/scene/prefab.ts';
import { EventConst } from '../../framework/constant/EventConst.ts';
import { AgeTipType, LoginType, PrivacyPolicyType } from '../../framework/constant/editionOptions.ts';
import { PopupConst } from '../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../framework/constant/SceneConst.ts';
import { ConfigUtils, Event, game, Platform, Popup, Res, Scene } from '../../framework/services.ts';
import { isMarked, Mark, setMark } from '../../framework/utils/deviceMarks.ts';
import { appear } from '../../framework/utils/popupMotion.ts';
import { PrivacyPolicy } from '../popup/PrivacyPolicy/PrivacyPolicy.ts';
import { LoadingBar } from './LoadingBar.ts';

const POLL = 0.2;
/** Seconds after which title and people come to see what takes so long. */
const SOON = 0.15;
/** Seconds until the next try after something did not load. */
const RETRY = 3;
/** The first level is worth waiting for, but not longer than this. */
const LONGEST_PRELOAD = 5;

/** Stand in the registration line until the edition's own take their place. */
export const TEMPLATE = { number: '0000SR0000000', person: '某某公司' } as const;

const LEVEL = 'kelta_vok/prefab/level/kelta_vok_level';

export class Loading extends Component {
  age: Node | undefined;
  copyright: Node | undefined;
  title: Node | undefined;
  content: Node | undefined;
  logo: Node | undefined;
  bar: Node | undefined;
  scenery: Node | undefined;
  /** Pictures by the edition's `ageTipType` and `logoType`. */
  ageSpriteFrame: string[] = [];
  logoSpriteFrame: string[] = [];
  private loginNode: Node | undefined;
  private hasAsked = false;

  override onLoad(): void {
    const { ageTipType, hasCopyright, registerNumber, registerPerson, logoType, hasHealthy } = Platform.getConfig();
    show(this.age, ageTipType !== AgeTipType.NO, this.ageSpriteFrame[ageTipType]);
    show(this.logo, true, this.logoSpriteFrame[logoType]);
    show(this.title, hasHealthy === 1);
    show(this.content, hasHealthy === 1);
    show(this.copyright, hasCopyright === 1);
    const line = this.copyright?.get(Label);
    if (line) {
      line.text = line.text.replaceAll(TEMPLATE.number, registerNumber).replaceAll(TEMPLATE.person, registerPerson);
    }
    this.age?.on('end', () => this.clickAge());
    Event.on(EventConst.ENTER_MAIN, this.enterMain, this);
    game.channel.on('androidSignInSuc', this.androidSignInSuc, this);
    game.channel.on('androidSignInClose', this.openLogin, this);
    game.channel.emit('gamelog', 'brisel_splash_in');
    game.globals.in_time = seconds();
    this.scheduleOnce(() => void this.bringScenery(), SOON);
    this.progress(0.3);
  }

  override onDisable(): void {
    Event.offTarget(this);
    game.channel.offTarget(this);
    game.channel.emit('gamelog', 'brisel_splash_out');
    game.channel.emit('gamelog2', 'brisel_splash_cost_time', { time: seconds() - (game.globals.in_time ?? seconds()) });
  }

  /** All of it comes into sight together. */
  private async bringScenery(): Promise<void> {
    await game.stage.assets?.preload('shell', ['logo', 'hill']);
    const { scenery } = this;
    if (!this.isValid || !scenery) return;
    scenery.active = true;
    scenery.opacity = 0;
    scenery.tween().to(0.2, { opacity: 255 }).start();
  }

  /** The services are ready: login, consent, or straight on. */
  enterMain(): void {
    this.progress(0.6);
    const { loginType, privacyPolicyType, loadingDelay } = Platform.getConfig();
    const asksConsent =
      privacyPolicyType === PrivacyPolicyType.MINI_GAME || privacyPolicyType === PrivacyPolicyType.MINI_GAME_XM;
    if (loginType === LoginType.HW) {
      Platform.login().then(
        () => this.afterConsent(),
        () => this.openLogin(),
      );
    } else if (loginType === LoginType.HWAndriod) {
      if (isMarked(Mark.signedIn)) Platform.signIn();
      else this.openLogin();
    } else if (asksConsent && !isMarked(Mark.consented)) this.afterConsent();
    else if (!loadingDelay && game.globals.levelSub) this.preLoad();
    else this.waitForLevels(loadingDelay);
  }

  /** Makes the first level ready, so that the first tap on a card opens it at once; then the first screen. */
  preLoad(): void {
    this.progress(0.8);
    this.scheduleOnce(this.loadMainScene, LONGEST_PRELOAD);
    // the list of stages will ask for it
    ConfigUtils.themes().catch(() => {});
    ConfigUtils.getLevelIDByIndex(0, 1, (stageID) => {
      Res.load(`${LEVEL}${stageID}`).then(this.loadMainScene, this.loadMainScene);
    });
  }

  /** Asks for the first screen, again and again until it is there. */
  readonly loadMainScene = (): void => {
    if (this.hasAsked || !this.isValid) return;
    this.hasAsked = true;
    this.progress(1);
    game.channel.emit('gamelog', 'brisel_main_in');
    game.globals.in_time2 = seconds();
    const ask = () => {
      if (!Scene.isChanging) Scene.loadScene(SceneConst.StageSelect);
    };
    ask();
    this.schedule(ask, RETRY);
  };

  /** The app has signed the player in. */
  androidSignInSuc(): void {
    setMark(Mark.signedIn);
    if (this.loginNode) this.loginNode.active = false;
    this.loadMainScene();
  }

  clickAge(): void {
    Popup.show(PopupConst.AGE_TIP);
  }

  private waitForLevels(delay: number): void {
    this.scheduleOnce(() => this.preLoadWhenReady(), delay);
  }

  private preLoadWhenReady(): void {
    if (game.globals.levelSub) this.preLoad();
    else this.scheduleOnce(() => this.preLoadWhenReady(), POLL);
  }

  /** On to the first screen; a player who has not consented yet is asked first. */
  private afterConsent(): void {
    if (isMarked(Mark.consented)) this.loadMainScene();
    else this.add('prefab/popup/PrivacyPolicy', (popup) => popup.get(PrivacyPolicy)?.open(this.loadMainScene));
  }

  /** Whoever turns the app's sign-in away can come back to it from here. */
  private openLogin(): void {
    if (this.loginNode) return;
    this.add('prefab/popup/Login', (popup) => {
      this.loginNode = popup;
    });
  }

  /** Adds a popup under this view; the player cannot go on without it, so it is tried until it comes. */
  private add(path: string, done: (popup: Node) => void): void {
    Res.load(path)
      .then((prefab) => {
        if (!this.isValid) return;
        const popup = this.node.addChild(instantiate(prefab));
        appear(popup);
        done(popup);
      })
      .catch(() => this.scheduleOnce(() => this.add(path, done), RETRY));
  }

  private progress(share: number): void {
    this.bar?.get(LoadingBar)?.go(share);
  }
}

function show(node: Node | undefined, isShown: boolean, picture?: string): void {
  if (!node) return;
  node.active = isShown;
  const sprite = node.getBelow(Sprite);
  if (isShown && picture && sprite) sprite.source = picture;
}

const seconds = (): number => Math.floor(game.host.now() / 1000);
