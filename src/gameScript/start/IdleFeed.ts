/** The OPPO app shows an ad when nobody touches the screen: up for 30 seconds, away for one, until the next touch. */
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { BMS, game, Platform } from '../../framework/services.ts';
import { OPPOAndroidAd } from '../../framework/utils/OPPOAndroidAdUtils.ts';

const UP = 30;
const ROUND = 31;

export class IdleFeed extends Component {
  /** Lies over the screen and lets every touch through. */
  OPPOClickBtn: Node | undefined;

  /** Starts waiting, on the editions that have this ad and unless the operator holds it back. */
  startOppo(): void {
    if (!isOppo()) return;
    const isCheck = BMS.getKey('isCheck');
    game.host.log('info', `[isCheck-showSplash] ${isCheck}`);
    if (isCheck) return;
    this.wait();
    const { OPPOClickBtn } = this;
    if (!OPPOClickBtn) return;
    OPPOClickBtn.active = true;
    OPPOClickBtn.setSize(game.stage.width, game.stage.height);
    OPPOClickBtn.swallow = false;
    OPPOClickBtn.on('start', this.touched);
  }

  private readonly touched = (): void => {
    if (!isOppo()) return;
    game.host.log('info', 'oppo监听到玩家操作');
    this.wait();
  };

  private wait(): void {
    this.unscheduleAll();
    this.scheduleOnce(() => {
      game.host.log('info', '长时间没操作,自动弹出插屏');
      this.show();
    }, BMS.getKey('timeTC'));
  }

  private show(): void {
    OPPOAndroidAd.showInterstitialFeed();
    this.scheduleOnce(() => OPPOAndroidAd.removeInterstitialFeed(), UP);
    this.scheduleOnce(() => this.show(), ROUND);
  }
}

function isOppo(): boolean {
  const { flag, version } = Platform.getConfig();
  return flag.includes('oppo') || version.includes('oppo');
}
