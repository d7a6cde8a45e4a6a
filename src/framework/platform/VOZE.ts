/** Adapter of the vivo quick game. */
import { type RewardCallback, RewardCode, type RewardResult } from './BasePlatform.ts';
import type { AdOptions, HostAd } from './hostApi.ts';
import { QuickGame } from './QuickGame.ts';

export class VOZE extends QuickGame {
  _boxPortalAd: HostAd | undefined;

  /**
   * Replaces the unit's key for this host; `showBoxPortalAd` spreads the same object into its own
   * options.
   */
  protected override unit(id = ''): AdOptions {
    return { posId: id };
  }

  /** The host finds a place for it. */
  protected override customStyle(): Record<string, number> {
    return {};
  }

  protected override turnAway(done?: RewardCallback, code?: RewardResult): void {
    // A missing unit is passed on silently; any other code, or none, shows the toast first.
    if (code !== RewardCode.noUnit) this.services.Tip.show('暂无广告');
    super.turnAway(done, code);
  }

  protected override videoBroke(): void {
    this.services.Tip.show('广告加载中，请稍等');
  }

  override showBoxPortalAd(): void {
    const ad = this.make('createBoxPortalAd', { ...this.unit(this._config?.boxID), image: '', marginTop: 200 });
    if (!ad) return;
    this._boxPortalAd = ad;
    // Bound to its own ad: a late notice from an earlier one leaves the current one alone, and a
    // second call for the same ad does nothing.
    const drop = () => {
      if (this._boxPortalAd !== ad) return;
      if (!ad.isDestroyed) ad.destroy();
      this._boxPortalAd = undefined;
    };
    const broke = (error: unknown) => {
      this.note('盒子九宫格广告加载失败', error);
      drop();
    };
    ad.onError(broke);
    ad.onClose(drop);
    // `show` may return nothing, which counts as success here. A rejection and the error notice
    // share `broke`, so both may be noted while the ad is dropped once.
    Promise.resolve(ad.show()).then(() => this.services.host.log('info', 'show success'), broke);
  }
}
