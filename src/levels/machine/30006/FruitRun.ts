import { ShrinkRopeFruitsCustomer } from '../../../common/machine/line/index.ts';

/** Where the line begins, there everything will run: a sign says so as long as it is drawn. */
export class FruitRun extends ShrinkRopeFruitsCustomer {
  /** Said when the rope was laid badly. */
  readonly refusals = ['spoilt'];

  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    const { goal } = this.dict;
    const [start] = this.line.drawPoints;
    if (!goal) return;
    goal.active = this.line.isDrawing && start !== undefined;
    const place = start && goal.parent?.toLocal(start);
    if (place) goal.setPosition(place.x, place.y);
  }
}
