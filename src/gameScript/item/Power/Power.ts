/** The counter of stamina: what is left, how long until the next point, or that it is endless at the moment. */
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { TempData } from '../../../framework/constant/UserConst.ts';
import { Event, Popup, User } from '../../../framework/services.ts';
import { clockText } from '../../clockText.ts';
import { Stamina } from '../../Stamina.ts';
import { Counter } from '../Key/Counter.ts';

export class Power extends Counter {
  /** Time until the next point; only while points come back. */
  labelTime: Node | undefined;
  /** In place of the count while stamina is endless. */
  infinite: Node | undefined;
  protected readonly most = 5;

  override onLoad(): void {
    super.onLoad();
    this.node.active = Stamina.isOn;
  }

  override onEnable(): void {
    super.onEnable();
    Event.on(EventConst.POWER_EFFECT, this.gained, this);
    Event.on(EventConst.POWER_UPDATE, this.spent, this);
    this.initView();
  }

  /** Finds out whether stamina is endless, and begins to count. */
  initView(): void {
    const left = Stamina.infiniteLeft();
    const isInfinite = left > 0;
    if (this.infinite) this.infinite.active = isInfinite;
    if (this.amount) this.amount.active = !isInfinite;
    if (isInfinite) {
      Event.emit(EventConst.UPDATE_INFINITE_POWER, true);
      this.scheduleOnce(this.endInfinite, left);
    }
    this.schedule(this.tick, 1);
    this.tick();
  }

  protected count(): number {
    return Stamina.look().count;
  }

  protected clickSelf(): void {
    if (this.infinite?.active) return;
    User.setTempData(TempData.POWER_TYPE, 1);
    Popup.show(PopupConst.POWER_SHORTAGE);
  }

  private readonly endInfinite = (): void => {
    Event.emit(EventConst.UPDATE_INFINITE_POWER, false);
    this.initView();
  };

  private readonly tick = (): void => {
    // It also begins while the counter is on the screen.
    if (this.infinite && this.infinite.active !== Stamina.infiniteLeft() > 0) {
      this.initView();
      return;
    }
    const { next } = Stamina.look();
    const isRecovering = next > 0 && !this.infinite?.active;
    if (this.labelTime) this.labelTime.active = isRecovering;
    const label = this.labelTime?.getBelow(Label);
    if (isRecovering && label) label.text = clockText(next);
    this.follow();
  };
}
