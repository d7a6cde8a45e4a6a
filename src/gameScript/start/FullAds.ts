/** Paces the interstitials: seconds between two of them, and after a win also levels between them. */
import { Component } from '../../engine/scene/Component.ts';
import { EventConst } from '../../framework/constant/EventConst.ts';
import { TempData, UserData } from '../../framework/constant/UserConst.ts';
import { BMS, Event, game, Platform, User } from '../../framework/services.ts';
import { dayOf } from '../../framework/utils/day.ts';

/** Seconds from the win to its interstitial. */
const AFTER_WIN = 0.5;

export class FullAds extends Component {
  /** Seconds since the start or since the last interstitial shown from here. */
  fullAdCounter = 0;

  override onLoad(): void {
    Event.on(EventConst.checkFullAd, this.checkFullAd, this);
    Event.on(EventConst.checkFullAd_result, this.checkFullAd_result, this);
    this.schedule(this.count, 1);
  }

  /** Asked for at any moment. */
  checkFullAd(): void {
    if (!this.isRested() || BMS.getKey('fullScreenAd') === 'no') return;
    this.show();
  }

  /** Asked for after a win. */
  checkFullAd_result(): void {
    if (!this.isRested() || !isOn(BMS.getKey('fullScreenAd'))) return;
    const level = User.getTempData(TempData.CURRENT_LEVEL) ?? 1;
    if (level < BMS.getKey('startWinFullScreenAd')) return;
    const { key, mark } = this.spacing(level);
    if (level % BMS.getKey(key) !== 0) return;
    game.host.log('info', mark);
    this.scheduleOnce(this.show, AFTER_WIN);
  }

  private readonly count = (): void => {
    this.fullAdCounter++;
    Platform.bannerAdCounter++;
  };

  private readonly show = (): void => {
    Platform.showInsert();
    this.fullAdCounter = 0;
  };

  private isRested(): boolean {
    const interval = BMS.getKey('AdIntervals');
    game.host.log('info', `== 插屏检测 cd间隔不展示插屏，cd计时: ${this.fullAdCounter}，cd间隔${interval}`);
    if (this.fullAdCounter >= interval) return true;
    game.host.log('info', '== 插屏cd中，无法触发');
    return false;
  }

  /** Which key says how many levels lie between two interstitials (0 shows none), and its mark in the log. */
  private spacing(level: number) {
    if (level >= BMS.getKey('startLevelWinFullScreenAds'))
      return { key: 'spaceLevelWinFullScreenAd', mark: '插屏1' } as const;
    const isFirstDay = dayOf(game.host.now()).date === User.get(UserData.FIRST_DAY_DATE);
    return isFirstDay
      ? ({ key: 'spaceWinFullScreenAd', mark: '插屏3' } as const)
      : ({ key: 'spaceWinFullScreenAdND', mark: '插屏2' } as const);
  }
}

/** A number other than 0, or a text other than "no". */
const isOn = (value: string | number | boolean): boolean =>
  typeof value !== 'boolean' && value !== 'no' && Boolean(value);
