import { ShrinkRopeFruitsCustomer } from '../../../common/machine/line/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';

/** How much larger she is until there is work for her. */
const ARRIVES = 1.4;

/** Where the line begins, there everything will run: a sign says so as long as it is drawn. */
export class FruitRun extends ShrinkRopeFruitsCustomer {
  /** Said when the rope was laid badly. */
  readonly refusals = ['spoilt'];

  private home: Point | undefined;

  /** She comes back to her corner, and covers neither fruit nor bill. */
  protected override deal(): void {
    super.deal();
    const { role } = this.dict;
    this.home ??= role?.position;
    // In the last round there is fruit where she waits: she lies lower.
    const aside = this.round === 2 ? 1 : 0;
    if (role && this.home) role.setPosition(this.home.x + aside * 56, this.home.y - aside * 112);
  }

  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    const { goal, hand, role } = this.dict;
    const boat = role?.child('boat');
    // Before the first line she is what one sees.
    if (boat) boat.scale += ((hand?.active ? ARRIVES : 1) - boat.scale) * Math.min(dt * 6, 1);
    const [start] = this.line.drawPoints;
    if (!goal) return;
    goal.active = this.line.isDrawing && start !== undefined;
    const place = start && goal.parent?.toLocal(start);
    if (place) goal.setPosition(place.x, place.y);
  }
}
