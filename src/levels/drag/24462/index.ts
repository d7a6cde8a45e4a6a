import { effect, PileLevel, type PileOptions, pause, show, swap, type XY } from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Where the belt runs: below the table to the left, and back along the lower edge. */
const LANES = { far: -206, near: -352, half: 420 };
/** Distance of two dishes, and units that they go in a second. */
const STEP = 70;
const SPEED = 44;
/** The belt is six pieces, which start one after the other, so many seconds apart. */
export const SEGMENTS = 6;
export const LENGTH = (2 * LANES.half) / 3;
const APART = 0.25;
/** Middle of a piece, in the order in which the belt runs through them. */
export const segment = (i: number): XY => (i < 3 ? [LENGTH * (1 - i), LANES.far] : [LENGTH * (i - 4), LANES.near]);
/** Share of the way back to the belt that is left after a second. */
const HOMING = 0.002;

/** What nobody has taken goes round and round; a dish that was put down beside its mat finds the belt again. */
export default class Level24462 extends PileLevel {
  override options: PileOptions = {
    deals: 'open',
    AllTime: 600,
    closing: [
      swap('grandma', 'glad'),
      show('dumplings', 0.3),
      pause(0.5),
      swap(['left', 'right', 'manager'], ['leftGlad', 'rightGlad', 'managerGlad']),
      effect('eat'),
    ],
  };
  /** How far the belt has run. */
  private way = 0;

  /** The kitchen does not wait for anybody: its time begins a second after the belt. */
  override onLevelReady(): void {
    super.onLevelReady();
    this.node.after(1, () => this.startTime());
  }

  override onLevelUpdate(dt: number): void {
    this.way += dt * SPEED;
    for (let i = 0; i < SEGMENTS; i++) {
      const run = this.dict[`belt${i + 1}`]?.child('run');
      const gone = Math.max(this.way - i * APART * SPEED, 0) % STEP;
      if (run) run.x = i < 3 ? -gone : gone;
    }
    for (const [i, dish] of this.pieces.entries()) {
      if (dish.data.place || dish === this.hands.holding) continue;
      const [x, y] = this.onBelt(i);
      // What lies on a piece that stands still waits with it, and then catches up.
      const start = Math.floor((i * STEP) / LENGTH) * APART * SPEED;
      if (this.way < start) {
        const [fromX, fromY] = this.onBelt(i, 0);
        dish.data.off = [fromX - x, fromY - y];
        dish.setPosition(fromX, fromY);
        continue;
      }
      const left = HOMING ** dt;
      const off = (dish.data.off as XY | undefined) ?? [0, 0];
      dish.data.off = [off[0] * left, off[1] * left];
      dish.setPosition(x + off[0] * left, y + off[1] * left);
    }
  }

  private onBelt(i: number, way = this.way): XY {
    const { far, near, half } = LANES;
    const gone = (i * STEP + way) % (4 * half);
    return gone < 2 * half ? [half - gone, far] : [gone - 3 * half, near];
  }

  protected override leave(dish: Node): void {
    const [x, y] = this.onBelt(this.pieces.indexOf(dish));
    dish.data.off = [dish.x - x, dish.y - y];
  }
}
